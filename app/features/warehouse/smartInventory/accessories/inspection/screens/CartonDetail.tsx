import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';

import { PackedCarton } from '../../cartons/PackedCarton';
import { packing } from '../packing';
import { getListAttachmentInCarton } from '../requests';

export default function CartonDetail() {
  const carton = useFetch(getListAttachmentInCarton(useParams<'CartonDetail'>()));
  return (
    <PackedCarton
      title="Chi tiết carton"
      dataSource={carton}
      contentsOf={({ result, listItemDetail }) => ({ carton: result, items: listItemDetail })}
      linesOf={({ listGiamDinhChiTiet }) => listGiamDinhChiTiet}
      packing={packing}
    />
  );
}
