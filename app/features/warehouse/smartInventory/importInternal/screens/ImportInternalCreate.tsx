import type { Decision } from '@/components/documents/DecisionBar';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { codeFirst } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { isCalled } from '../../imports/rules';
import { canSmartInventory } from '../../permissions';
import { TheKhoCuonRow } from '../../rows/RollRow';
import { texts } from '../../texts';
import { getDataCreateImportInternal, postDataCreateImportInternal, type SentRoll } from '../requests';
import { ImportInternalSlice } from '../slice';

const renderRoll = ({ item }: { item: SentRoll }) => (
  <TheKhoCuonRow
    {...item}
    soLuong_Ton={item.soLuong_Xuat}
    onPress={() => navigate('TheKhoCuon', { id_TheKhoCuon: item.id_TheKhoCuon })}
  />
);

/** Rolls that another warehouse has issued for a note. All are taken in, including those a search hides. */
export default function ImportInternalCreate() {
  const params = useParams<'ImportInternalCreate'>();
  const issued = useFetch(getDataCreateImportInternal(params));
  const { search, props } = useSearch('type');
  const shown = issued.data?.result.filter(roll => isCalled(roll, search));
  const takeIn: Decision<{ result: SentRoll[] }> = {
    label: 'Xác nhận nhập chuyển nội bộ',
    disabled: ({ result }) => !result.length || !canSmartInventory(),
    question: {
      title: 'Xác nhận',
      text: 'Bạn muốn nhập tất cả cây cuộn',
      yes: 'Xác nhận',
      no: 'Huỷ bỏ',
    },
    send: (rolls, { tell }) => postDataCreateImportInternal(rolls, params, reply => tell(codeFirst(reply))),
    leaves: true,
  };
  return (
    <DocumentScreen
      slice={ImportInternalSlice}
      title={texts.createImport}
      about={issued.data?.result[0]?.maHang}
      search={{ ...props, placeHolder: Strings.common.buttonSearch }}
      dataSource={issued}
      lines={shown}
      emptyText={Strings.common.emptyList}
      renderLine={renderRoll}
      decisions={[takeIn]}
    />
  );
}
