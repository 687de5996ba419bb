import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useReply } from '@/components/hooks/useReply';
import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { scaleSize } from '@/theme';
import { formatDate, parseDate } from '@/utils/dates';

import { CardPhotoBox } from './CardPhotoBox';
import { CardRows } from './CardRows';
import { onGetHistoryDetail } from './requests';
import type { CardSide, PastUpdate as Update } from './types';

/** As it stood on the card, or as the back end writes days. */
const formatDay = (date: string) => formatDate(parseDate(date, 'DDMMYYYY') ?? date, 'DD/MM/YYYY');

/** What was stored of a card, to look at. */
export function PastUpdate({ update }: { update: Update }) {
  const [shown, setShown] = useState<FileMedia | null>(null);
  const detail = useReply(onGetHistoryDetail(update));
  return (
    <>
      <ReplyScroll of={detail}>
        {card => {
          const box = (side: CardSide, title: string) => {
            const image = card[side] ? `data:image/jpeg;base64,${card[side]}` : undefined;
            return (
              <CardPhotoBox
                title={title}
                text="Không có ảnh"
                image={image}
                statusAction={side}
                onShow={() => setShown({ uri: image!, type: 'base64' })}
              />
            );
          };
          return (
            <View style={styles.page}>
              <CardRows card={card} formatCardDate={formatDay} />
              {box('mat_truoc', 'Ảnh mặt trước')}
              {box('mat_sau', 'Ảnh mặt sau')}
            </View>
          );
        }}
      </ReplyScroll>
      <MediaViewer fileMedia={shown} onClose={setShown} />
    </>
  );
}

const styles = StyleSheet.create({ page: { padding: scaleSize(14), rowGap: scaleSize(14) } });
