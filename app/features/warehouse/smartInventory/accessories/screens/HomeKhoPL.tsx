import { MenuScreen } from '@/components/screens/MenuScreen';

export default function HomeKhoPL() {
  return <MenuScreen title="Kho phụ liệu" menu="HomeKhoPL" />;
}
