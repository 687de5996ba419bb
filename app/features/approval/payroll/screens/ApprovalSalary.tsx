import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import { type Decision, DecisionBar } from '@/components/documents/DecisionBar';
import { useFetch } from '@/components/hooks/useFetch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { Icon } from '@/components/icons/Icon';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useSliceStatus } from '@/components/screens/SliceStatusOverlay';
import { ChoiceField } from '@/components/select/ChoiceField';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { AppColors, commonStyles, scaleSize } from '@/theme';
import dayjs from '@/utils/dates';
import { formatNumberWithoutDecimal, sumOf } from '@/utils/numbers';

import { canUpdateApproval2Salary } from '../../permissions';
import { APPROVED, CANCELLED, idsToDecide, monthToSettle, withDecision } from '../payrolls';
import { getListSalaryBranch, getListSalaryPayroll, updatePayrollStatus } from '../requests';
import { PayrollSlice } from '../slice';
import type { PayrollItem, SalaryBranch } from '../types';

const columns: Column<PayrollItem>[] = [
  { title: 'BỘ PHẬN', width: 55, text: ({ tenPhongban }) => tenPhongban },
  {
    title: 'TỔNG TN',
    width: 33,
    text: ({ tongThuNhap }) => formatNumberWithoutDecimal(tongThuNhap),
    align: 'right',
  },
  {
    title: '',
    width: 12,
    text: ({ trangThai }) => (trangThai === APPROVED ? 'Đã phê duyệt' : ''),
    element: ({ trangThai }) =>
      trangThai === APPROVED && (
        <Text role="img" aria-label="Đã phê duyệt">
          <Icon name="checkmark-outline" size={20} color={AppColors.secondary2} />
        </Text>
      ),
    align: 'center',
  },
];

const none: PayrollItem[] = [];
const idOf = ({ maBangLuong_ID }: PayrollItem) => maBangLuong_ID;

export default function ApprovalSalary() {
  const { requesting } = useSliceStatus(PayrollSlice);
  const branches = useFetch(getListSalaryBranch(), { reloads: false });
  const [{ month }, setChoice] = useTodayDefaults(() => ({ month: monthToSettle(dayjs()) }));
  const [branch, setBranch] = useState<SalaryBranch>();
  // `useFetch` never returns the payrolls of the previous branch or month, so they can't be approved by
  // mistake.
  const asked = branch && { donViID: branch.donViID, thang: month.month() + 1, nam: month.year() };
  const shown = useFetch(asked && getListSalaryPayroll(asked));
  const payrolls = shown.data ?? none;

  const decide = (trangThai: number, nothing: string, done: string): Decision<PayrollItem[]>['send'] => {
    return rows => {
      const ids = idsToDecide(rows, trangThai);
      if (!ids.length) return PayrollSlice.actions.showApprovalSalaryError('APS_00', nothing);
      return updatePayrollStatus(rows, asked!, trangThai, () => {
        shown.change(held => withDecision(held, ids, trangThai));
        const { salarySuccessTitle, salarySuccessMessage } = Strings.screens.Approval;
        void dialogs.tell(salarySuccessTitle, salarySuccessMessage.replace('{trangThai}', done), 'success');
      });
    };
  };
  const total = sumOf(payrolls, ({ tongThuNhap }) => tongThuNhap);
  return (
    <FeatureScreen slice={PayrollSlice} title={Strings.screens.Approval.approvalSalary}>
      <View style={commonStyles.row}>
        <PeriodField
          required
          kind="month"
          label=""
          value={month}
          onChange={chosen => setChoice({ month: chosen })}
          style={styles.month}
        />
        <ChoiceField
          required
          label=""
          placeholder="Chọn chi nhánh"
          items={branches.data}
          read={branches}
          value={branch}
          idOf={({ donViID }) => donViID}
          textOf={({ tenDonVi }) => tenDonVi}
          onChange={chosen => (chosen.donViID === branch?.donViID ? shown.reload() : setBranch(chosen))}
          repeats
          style={commonStyles.flex}
        />
      </View>
      <DataTable
        columns={columns}
        rows={payrolls}
        idOf={idOf}
        total={payrolls.length ? ['TỔNG', formatNumberWithoutDecimal(total)] : undefined}
        headColor={AppColors.section}
        headTextColor={AppColors.primary}
        textSize={13}
        dataSource={shown}
        toChoose="Chọn chi nhánh để xem bảng lương"
        onRefresh={shown.reload}
      />
      {canUpdateApproval2Salary() && branch?.capNhat && payrolls.length > 0 && (
        <DecisionBar
          record={payrolls}
          busy={requesting}
          decisions={[
            {
              label: 'Huỷ duyệt',
              role: 'refuse',
              send: decide(CANCELLED, 'Tất cả các bảng lương đã huỷ duyệt', 'Huỷ phê duyệt'),
            },
            {
              label: 'Phê duyệt',
              send: decide(APPROVED, 'Tất cả các bảng lương đã phê duyệt', 'Phê duyệt'),
            },
          ]}
        />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ month: { minWidth: scaleSize(116) } });
