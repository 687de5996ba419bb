import { useParams } from '@/navigation/useParams';
import dayjs from '@/utils/dates';

import { PartCatalogue } from '../PartCatalogue';
import { postAddNewPhuTung } from '../requests';

export default function CreateCapPhuTungV2() {
  const { repair, machine } = useParams<'CreateCapPhuTungV2'>();
  const today = dayjs();
  return (
    <PartCatalogue
      about={repair.id_SuaChua}
      machine={machine}
      query={{ ...repair, nam: today.year(), thang: today.month() + 1 }}
      issue={(part, soLuong_ThucTe, onIssued) =>
        postAddNewPhuTung({ ...repair, listSuaChua_PhuTung: [{ ...part, soLuong_ThucTe }] }, onIssued)
      }
    />
  );
}
