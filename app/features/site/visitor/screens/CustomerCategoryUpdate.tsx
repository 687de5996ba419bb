import { useParams } from '@/navigation/useParams';

import { PartyForm } from '../PartyForm';
import { putUpdateCustomerCategory } from '../requests';

export default function CustomerCategoryUpdate() {
  const { id_Khach, tenDonVi, tenVietTat, soDienThoai, email } = useParams<'CustomerCategoryUpdate'>();
  return (
    <PartyForm
      title="Cập nhật khách"
      label="Cập nhật"
      texts={{ tenDonVi, tenVietTat, soDienThoai, email }}
      send={(texts, onSuccess, known) => putUpdateCustomerCategory(id_Khach, texts, known, onSuccess)}
    />
  );
}
