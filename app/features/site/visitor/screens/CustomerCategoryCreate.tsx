import { PartyForm } from '../PartyForm';
import { postCreateCustomerCategory } from '../requests';

export default function CustomerCategoryCreate() {
  return (
    <PartyForm
      title="Thêm mới khách"
      label="Thêm mới"
      send={(texts, onSuccess) => postCreateCustomerCategory(texts, onSuccess)}
    />
  );
}
