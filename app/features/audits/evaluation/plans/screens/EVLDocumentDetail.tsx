/*
 * Lists the document folders of one plan and, if the route allows it, leads on to the scores. One
 * fetch serves the whole screen: the list and each folder get the same `dataSource`.
 */
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { CriteriaSubject } from '@/components/criteria/CriteriaSubject';
import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { DocumentFolder } from '../DocumentFolder';
import { getEVLFileDetail } from '../requests';

/** The documents that the evaluated branch has to supply, by folder. */
export default function EVLDocumentDetail() {
  // The flags are independent here: `update` is handed to the folders, while `evaluate` only adds
  // the button at the bottom.
  const { plan, update, evaluate } = useParams<'EVLDocumentDetail'>();
  const { idKeHoach, tenDonVi } = plan;
  // `data` is undefined until the first answer, so the list has to cope with missing folders.
  const documents = useFetch(getEVLFileDetail(idKeHoach));
  return (
    <FeatureScreen title={Strings.screens.evaluation.document} about={tenDonVi}>
      <AppFlatList
        data={documents.data?.folders}
        listHeader={<CriteriaSubject of={tenDonVi} />}
        renderItem={({ item }) => (
          <DocumentFolder idKeHoach={idKeHoach} folder={item} dataSource={documents} update={update} />
        )}
        keyExtractor={({ idThuMuc }) => String(idThuMuc)}
        dataSource={documents}
        emptyText="Không có tiêu chí nào"
      />
      {evaluate && (
        <ButtonBar
          buttons={[
            {
              label: 'Cập nhật điểm',
              // The mode 'update' makes `EVLDetail` editable; the plan's id and unit are passed on
              // for its sheet.
              onPress: () => navigate('EVLDetail', { idKeHoach, tenDonVi, mode: 'update' }),
            },
          ]}
        />
      )}
    </FeatureScreen>
  );
}
