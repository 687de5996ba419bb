import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { PdfFile } from '@/components/files/PdfFile';
import { useFetch } from '@/components/hooks/useFetch';
import { SlideUpModal } from '@/components/layers/SlideUpModal';
import { useTurning } from '@/components/media/useTurning';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { dispatch } from '@/store/dispatch';
import { AppColors, commonStyles } from '@/theme';
import { isNullOrEmpty } from '@/utils/common';

import { bringDocument, keepDocument, type ShownDocument } from './actions';

interface Props {
  /** An address, one on the digital office's server, or a file on the phone. Pages are turned into a PDF. */
  file: string | null | undefined;
  isShow: boolean;
  onExitModal: () => void;
}

/** Shows one document over the whole screen, which turns with the phone, and lets the user keep or send a copy of it. */
export function VPSDocumentModal({ file, isShow, onExitModal }: Props) {
  // Still there while the layer slides away from a file that is no longer named.
  const [shown, setShown] = useState('');
  if (!isNullOrEmpty(file) && file !== shown) setShown(file);
  const held = useFetch<ShownDocument>(answer => (shown ? bringDocument(shown, answer) : undefined), {
    reloads: false,
  });
  useTurning(isShow);
  const retry = useEffectEvent(() => {
    if (held.state === 'failed') held.reload();
  });
  useEffect(() => {
    if (isShow) retry();
  }, [isShow]);
  const document = held.data;
  return (
    <SlideUpModal
      modalVisible={isShow}
      title="Xem tài liệu"
      onExitModal={onExitModal}
      childComponent={
        <View style={styles.page}>
          {document ? (
            <>
              <PdfFile file={document} reload={held.reload} style={commonStyles.flex} />
              <FloatingButton
                label="Tải về"
                icon="download-outline"
                color={AppColors.orangeMVA}
                onPress={() => dispatch(keepDocument(document))}
              />
            </>
          ) : held.state === 'loading' ? (
            <ActivityIndicator size="large" color={AppColors.primary} style={commonStyles.flex} />
          ) : (
            <FetchedScroll dataSource={held}>{() => null}</FetchedScroll>
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: AppColors.white, flex: 1 } });
