import { type MenuRow, MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';
import { AppColors } from '@/theme';

import { isQCInEndLine, showQCDetailsItem, showQCReport } from '../../permissions';

/** The inspection of the sewing lines and its reports. */
export default function QCInEndLine() {
  const { welcome, quality } = Strings.screens;
  const report = (iconName: string, label: string, screen: App.RouteName): MenuRow => ({
    iconName,
    label,
    screen,
    visible: showQCReport,
  });
  const rows: MenuRow[] = [
    {
      label: quality.line.title,
      iconSet: 'fa5',
      iconName: 'award',
      screen: 'QCEndLine',
      visible: isQCInEndLine,
    },
    {
      label: quality.locationReport,
      iconName: 'location-outline',
      screen: 'QCLocation',
      visible: isQCInEndLine,
    },
    report('leaf', quality.reportQuality, 'QCDashboard'),
    report('pie-chart', quality.qcByHour, 'QCReportHour'),
    report('pie-chart', quality.qcTrafficLightByMocGio, 'QCReportTrafficLightByMocGio'),
    report('pie-chart', quality.qcTrafficLightByMonth, 'QCReportTrafficLightByMonth'),
    report('analytics', quality.thongKeThongSo, 'QCMeasureStatistic'),
    report('pie-chart', quality.reportThongSo, 'QCMeasureReport'),
    { ...report('', quality.reportEmployee, 'QCEmployee'), iconSet: 'fa5', iconName: 'chart-line' },
    report('analytics', quality.theoDoiLoi, 'QCFollowError'),
    {
      label: quality.detailsItem,
      iconName: 'information-circle',
      screen: 'QCDetailsItem',
      visible: showQCDetailsItem,
    },
    { label: quality.stopLine.title, iconName: 'hand-left', iconColor: AppColors.red },
  ];
  return <MenuScreen title={welcome.functions.quality} rows={rows} iconRight={false} />;
}
