/*
 * Lets the signed-in user view and enter marks for the presenters of one plan. `useCriteriaForm`
 * loads the rows and holds what is entered, and `CriteriaScreen` shows them. Marking starts with
 * `begin`, which first checks that the plan accepts marks; saving validates the rows, asks for
 * confirmation and sends them together.
 */
import { ButtonAction } from '@/components/buttons/headerButtons';
import { CriteriaScreen } from '@/components/criteria/CriteriaScreen';
import { useCriteriaForm } from '@/components/criteria/useCriteriaForm';
import { confirmDiscard } from '@/components/unsaved/confirmDiscard';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { useUser } from '@/store/hooks';
import { AppColors } from '@/theme';
import { asText } from '@/utils/common';

import { GradingRow } from '../GradingRow';
import { MarkLegend } from '../MarkLegend';
import { forgottenText, type GradedLine, gradedLines, validateMark } from '../marks';
import { getDetailByUserEmpGrading, onResponseEmpGrading } from '../requests';
import { EmpGradingSlice } from '../slice';
import type { EmpGradingNhanSuItem } from '../types';

const toast = (type: 'info' | 'success', text1: string) =>
  AppGlobals.showToast({ type, text1, position: 'bottom' });

const idOf = ({ idEmpGrading_NhanSu }: GradedLine) => idEmpGrading_NhanSu;

/** A member of the panel marks everybody who presents, and sends all marks at once. */
export default function EmpGradingDetail() {
  const { idEmpGrading } = useParams<'EmpGradingDetail'>();
  const { maNS } = useUser();
  const sheet = useCriteriaForm({
    kind: 'grading',
    id: idEmpGrading,
    // Asks with the user's own `maNS`, so the sheet shows that person's marks and not those of a
    // colleague.
    read: () => getDetailByUserEmpGrading(idEmpGrading, asText(maNS)),
    rowsOf: ({ results }) => gradedLines(results),
    idOf,
  });
  const begin = ({ results: [first] }: { results: EmpGradingNhanSuItem[] }) => {
    // Only the first line carries `acceptResponse`, so the others aren't checked. With no lines
    // `first` is `undefined`, which counts as locked too.
    if (!first?.acceptResponse) return toast('info', 'Bảng chấm điểm đang khóa, thử ấn nút tải lại dữ liệu');
    toast('success', 'Đã có thể chấm điểm');
    sheet.begin();
  };
  // The work is in a callback, so nothing entered is dropped before `confirmDiscard` calls it.
  const reload = () =>
    confirmDiscard(
      sheet.isChanged,
      () => {
        // Cancels before reloading, so that the reload doesn't start while marks are still being
        // entered.
        sheet.cancel();
        sheet.dataSource.reload();
      },
      sheet.unconfirmed !== undefined,
    );
  return (
    <CriteriaScreen
      slice={EmpGradingSlice}
      title="Xem và chấm điểm"
      about={sheet.rows.map(({ hoTen }) => hoTen).join(', ')}
      right={<ButtonAction iconName="refresh" label="Tải lại dữ liệu" onPress={reload} />}
      sheet={sheet}
      renderRow={GradingRow}
      footer={sheet.rows.length > 0 && <MarkLegend />}
      saves={[
        {
          label: 'Lưu',
          fill: AppColors.green,
          unchanged: true,
          validateRow: validateMark,
          // Looks at all rows together, whereas `validateMark` above checks them one at a time.
          validate: ({ rows }) => forgottenText(rows),
          ask: () => dialogs.ask('CẢNH BÁO', 'Bạn có chắc muốn lưu kết quả này', ['OK', 'CANCEL']),
          send: ({ rows }, stored) => onResponseEmpGrading(idEmpGrading, rows, () => stored()),
        },
      ]}
      tellSaved={() => toast('success', 'TRẢ LỜI THÀNH CÔNG')}
      decisions={[{ label: 'Chấm điểm', open: begin }]}
    />
  );
}
