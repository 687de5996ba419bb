import type { Decision } from '@/components/documents/DecisionBar';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { codeFirst } from '@/components/documents/replyNotice';
import { useSearch } from '@/components/hooks/useSearch';
import { emptySign } from '@/components/lists/parts';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';

import { isCalled } from '../../imports/rules';
import { canSmartInventory } from '../../permissions';
import { TheKhoCuonRow } from '../../rows/RollRow';
import { texts } from '../../texts';
import type { TheKhoCuonItem } from '../../types';
import { getDataCreateImportInternal, postDataCreateImportInternal } from '../actions';
import { ImportInternalSlice } from '../slice';

const renderRoll = ({ item }: { item: TheKhoCuonItem }) => (
  <TheKhoCuonRow
    {...item}
    soLuong_Ton={item.soLuong_Xuat}
    onPress={() => navigate('TheKhoCuon', { id_TheKhoCuon: item.id_TheKhoCuon })}
  />
);

/** The rolls another warehouse has issued for a note: all of them come in at once, also those a search hides. */
export default function TransferredRolls() {
  const params = useParams<'ImportInternalCreate'>();
  const { listPhieuXuat_TheKhoCuon, issuedFor } = useAppSelector(state => state.ImportInternalReducer);
  const rolls = issuedFor === params.id_PhieuNhapKho ? listPhieuXuat_TheKhoCuon : undefined;
  const { search, props } = useSearch('type');
  const shown = rolls?.filter(roll => isCalled(roll, search));
  const takeIn: Decision<TheKhoCuonItem[]> = {
    label: 'Xác nhận nhập chuyển nội bộ',
    disabled: () => !canSmartInventory(),
    question: {
      title: 'Xác nhận',
      text: 'Bạn muốn nhập tất cả cây cuộn',
      yes: 'Xác nhận',
      no: 'Huỷ bỏ',
    },
    send: (listTheKhoCuon, onSuccess) =>
      postDataCreateImportInternal({ ...params, listTheKhoCuon }, reply => onSuccess(codeFirst(reply))),
    leaves: true,
  };
  return (
    <DocumentScreen
      slice={ImportInternalSlice}
      title={texts.createImport}
      search={{ ...props, placeHolder: Strings.common.buttonSearch }}
      record={rolls}
      load={getDataCreateImportInternal(params)}
      heading={(shown?.length === 0 && emptySign(Strings.common.emptyList)) || undefined}
      lines={shown}
      renderLine={renderRoll}
      decisions={[takeIn]}
    />
  );
}
