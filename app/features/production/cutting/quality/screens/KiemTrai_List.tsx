import { CheckList } from '../CheckList';
import { spreadCheck } from '../kinds';

export default function KiemTrai_List() {
  return <CheckList kind={spreadCheck} />;
}
