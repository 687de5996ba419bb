import { useEffect } from 'react';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { type MenuRow, MenuScreen } from '@/components/screens/MenuScreen';
import { AppImages } from '@/config/AppImages';
import { EnvConfig } from '@/config/EnvConfig';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { dispatch, useAppSelector } from '@/store/hooks';

import { billRights, holdsOne } from '../../bills/rights';
import type { BillType } from '../../bills/types';
import { canShowApprovalRewardDSSX, canShowApprovalSalary, canViewOvertime } from '../../permissions';
import { getPermissionApprovalStart } from '../actions';
import { HomeApprovalSlice } from '../slice';

const showSupport = () => dialogs.tell('Liên hệ hỗ trợ', EnvConfig.SUPPORT_CONTACT, 'warning');

export default function HomeApproval() {
  const { permission } = useAppSelector(state => state.HomeApprovalReducer);
  useEffect(() => {
    dispatch(getPermissionApprovalStart());
  }, []);

  const texts = Strings.screens.Approval;
  const bills = (type: BillType, title: string): MenuRow => ({
    label: title,
    screen: 'ListBill',
    params: { title, type },
    visible: () => holdsOne(permission, billRights[type].see),
  });
  return (
    <MenuScreen
      slice={HomeApprovalSlice}
      title={Strings.screens.welcome.functions.browse}
      right={<ButtonAction iconName="information-circle-outline" iconSize={24} onPress={showSupport} />}
      rows={[
        { ...bills('PXVT', texts.billSupply), iconName: 'file-tray-stacked' },
        { ...bills('PXTP', texts.billProduct), imageAssets: AppImages.iconProduct },
        { label: texts.deviceTransfer, imageAssets: AppImages.iconDevice, screen: 'DeviceTransfer' },
        { label: 'Phiếu xuất thiết bị', imageAssets: AppImages.iconTruck, screen: 'DeviceExportBill' },
        {
          label: texts.approvalSalary,
          iconName: 'cash-outline',
          screen: 'ApprovalSalary',
          visible: canShowApprovalSalary,
        },
        {
          label: texts.approvalRewardCBC,
          iconName: 'medical-outline',
          screen: 'ApprovalDSSX',
          visible: canShowApprovalRewardDSSX,
        },
        { label: texts.overtime, iconName: 'time-outline', screen: 'OTList', visible: canViewOvertime },
        { label: texts.paymentOrder, iconName: 'reload-circle-sharp', screen: 'PaymentOrder' },
        { label: texts.businessPlan, iconName: 'reload-circle-sharp', screen: 'BusinessPlan' },
        { label: texts.approvalPXD_TB, imageAssets: AppImages.iconInventory, screen: 'PXD_ExportBill' },
        {
          label: 'Cập nhật thông số mã hàng',
          imageAssets: AppImages.kho_setting,
          screen: 'ThongSo_MaHang',
        },
        { label: 'Khen thưởng tự động', imageAssets: AppImages.reward_icon, screen: 'KhenThuongTuDong' },
        { label: 'Phiếu xuất ra cổng', imageAssets: AppImages.iconSmartGuard, screen: 'Cat_PhieuRaCong' },
      ]}
    />
  );
}
