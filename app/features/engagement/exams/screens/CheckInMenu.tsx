import { MenuScreen } from '@/components/screens/MenuScreen';
import { EnvConfig } from '@/config/EnvConfig';
import { Strings } from '@/i18n';

export default function CheckInMenu() {
  const { title, thuBaiThi } = Strings.screens.check_in;
  return (
    <MenuScreen
      title={title}
      rows={[
        { label: thuBaiThi, imageLink: EnvConfig.CHECK_IN_ICONS.exams, screen: 'CollectTest' },
        { label: 'Điểm danh đảng viên', imageLink: EnvConfig.CHECK_IN_ICONS.party, screen: 'DangVien' },
      ]}
    />
  );
}
