/*
 * Shows one past update of a card: its rows of text, then a box for the photo of either side. The
 * rows come straight from the `update` prop, while the photos are fetched separately, so the text
 * is there before they arrive. Tapping a photo puts it into `shown`, which feeds the viewer
 * beneath the scroll view.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { unknownText, useFetch } from '@/components/hooks/useFetch';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { isAllOmitted } from '@/services/response/isAllOmitted';
import { scaleSize } from '@/theme';

import { CardPhotoBox } from './CardPhotoBox';
import { CardRows } from './CardRows';
import { onGetHistoryDetail } from './requests';
import type { CardSide, CccdHistoryEntry } from './types';

/** Shows a saved update of a card. */
export function PastUpdate({ update }: { update: CccdHistoryEntry }) {
  const [shown, setShown] = useState<FileMedia | null>(null);
  // Pulling down the page calls this fetch's `reload`; the card rows don't depend on it.
  const photos = useFetch(onGetHistoryDetail(update));
  // A side missing from a loaded reply says "Không có ảnh" if the other side came. While nothing
  // is loaded, or when `isAllOmitted` holds for the reply, `unknownText` chooses the words.
  const box = (side: CardSide, title: string) => {
    const data = photos.data?.[side];
    // Missing or empty data stays falsy here, so the box never gets a bare prefix as its image.
    const image = data && `data:image/jpeg;base64,${data}`;
    return (
      <CardPhotoBox
        title={title}
        text={photos.state === 'loaded' && !isAllOmitted(photos.data) ? 'Không có ảnh' : unknownText(photos)}
        image={image}
        statusAction={side}
        onShow={() => setShown({ uri: image! })}
      />
    );
  };
  return (
    <>
      <ScrollView contentContainerStyle={styles.page} refreshControl={pullToRefresh(photos.reload)}>
        <CardRows card={update} />
        {box('mat_truoc', 'Ảnh mặt trước')}
        {box('mat_sau', 'Ảnh mặt sau')}
      </ScrollView>
      <MediaViewer fileMedia={shown} onClose={setShown} />
    </>
  );
}

const styles = StyleSheet.create({ page: { padding: scaleSize(14), rowGap: scaleSize(14) } });
