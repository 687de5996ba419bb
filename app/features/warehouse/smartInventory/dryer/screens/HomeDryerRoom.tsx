import { MenuScreen } from '@/components/screens/MenuScreen';

export default function HomeDryerRoom() {
  return <MenuScreen title=" Phòng sấy" menu="HomeDryerRoom" />;
}
