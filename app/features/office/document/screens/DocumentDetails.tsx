import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { RecordRows } from '@/components/documents/RecordRows';
import { FileRow } from '@/components/files/FileRow';
import { useFetch } from '@/components/hooks/useFetch';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { distinctKeys } from '@/components/lists/rowKeys';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dispatch } from '@/store/dispatch';
import { AppMetrics, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { setReadDocument, showFileInDetail } from '../actions';
import { getDocumentDetail } from '../requests';
import { DocumentDetailSlice } from '../slice';
import type { DocumentAttachment } from '../types';

function Attachments({ files }: { files: readonly DocumentAttachment[] }) {
  const download = useLoadOnDemand();
  const keyOf = distinctKeys(files, ({ id }) => String(id));
  return (
    <>
      <Text style={styles.heading}>{Strings.screens.documentDetails.taiLieu}</Text>
      {files.map((file, index) => (
        <FileRow
          key={keyOf(file, index)}
          file={{ name: file.tenTaiLieu }}
          button={Strings.screens.document.download}
          onPress={() => void download(showFileInDetail(file.id, file.tenTaiLieu))}
        />
      ))}
    </>
  );
}

function DocumentDetailView() {
  const { id } = useParams<'DocumentDetails'>().data;
  const shown = useFetch(getDocumentDetail(id));
  const { data, files = [] } = shown.data ?? {};
  useEffect(() => void dispatch(setReadDocument(id)), [id]);

  const texts = Strings.screens.documentDetails;
  return (
    <FetchedScroll dataSource={{ ...shown, data: data }}>
      {detail => (
        <>
          <RecordRows
            rows={[
              { label: texts.soCongVan, value: detail.soVB },
              { label: texts.ngayCongVan, value: formatDate(detail.ngayVB, 'DD/MM/YYYY') },
              { label: texts.loaiVanBan, value: detail.loaiVanBan },
              { label: texts.nhomVanBan, value: detail.nhomVanBan },
              { label: texts.noiBanHanh, value: detail.noiBanHanh1 },
              { label: texts.nguoiChuTri, value: detail.nguoiXuLy },
              { label: texts.doKhan, value: detail.doKhan },
            ]}
          />
          <View style={styles.texts}>
            <Text style={styles.heading}>{texts.trichYeu}:</Text>
            <Text style={AppTexts.body} selectable>
              {detail.trichYeu}
            </Text>
            {files.length > 0 && <Attachments files={files} />}
          </View>
        </>
      )}
    </FetchedScroll>
  );
}

export default function DocumentDetailScreen() {
  return (
    <FeatureScreen slice={DocumentDetailSlice} title={Strings.screens.document.details}>
      <DocumentDetailView />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  texts: { paddingHorizontal: scaleSize(12) },
  heading: { ...AppTexts.strong, marginTop: AppMetrics.padding / 2 },
});
