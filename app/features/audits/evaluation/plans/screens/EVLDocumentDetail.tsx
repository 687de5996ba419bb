import { ButtonBar } from '@/components/buttons/ButtonBar';
import { SheetSubject } from '@/components/criteria/SheetSubject';
import { useReply } from '@/components/hooks/useReply';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { DocumentFolder } from '../DocumentFolder';
import { getEVLFileDetail } from '../requests';

/** The documents that the evaluated branch has to supply, by folder. */
export default function EVLDocumentDetail() {
  const { plan, update, evaluate } = useParams<'EVLDocumentDetail'>();
  const { idKeHoach, tenDonVi } = plan;
  const documents = useReply(getEVLFileDetail(idKeHoach));
  return (
    <FeatureScreen title={Strings.screens.evaluation.document} about={tenDonVi}>
      <AppFlatList
        data={documents.reply?.folders}
        listHeader={<SheetSubject of={tenDonVi} />}
        renderItem={({ item }) => (
          <DocumentFolder idKeHoach={idKeHoach} folder={item} of={documents} update={update} />
        )}
        keyExtractor={({ idThuMuc }) => String(idThuMuc)}
        of={documents}
        emptyText="Không có tiêu chí nào"
      />
      {evaluate && (
        <ButtonBar
          buttons={[
            {
              label: 'Cập nhật điểm',
              onPress: () => navigate('EVLDetail', { idKeHoach, tenDonVi, mode: 'update' }),
            },
          ]}
        />
      )}
    </FeatureScreen>
  );
}
