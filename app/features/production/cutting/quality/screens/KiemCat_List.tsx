import { CheckList } from '../CheckList';
import { cutCheck } from '../kinds';

export default function KiemCat_List() {
  return <CheckList kind={cutCheck} />;
}
