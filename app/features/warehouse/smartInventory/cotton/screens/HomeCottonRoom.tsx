import { MenuScreen } from '@/components/screens/MenuScreen';

export default function HomeCottonRoom() {
  return <MenuScreen title="Kho thành phẩm bông" menu="HomeCottonRoom" />;
}
