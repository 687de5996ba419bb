import { useCallback, useState } from 'react';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { useSearch } from '@/components/hooks/useSearch';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { reloadShown } from '@/store/shown';
import { AppColors } from '@/theme';

import { PartyRow } from '../PartyRow';
import { canUpdateCustomerCategory, ifAllowed } from '../permissions';
import { deleteCustomerCategory, getListCustomerCategory } from '../requests';
import { CustomerSlice } from '../slice';
import type { CustomerCategoryItem } from '../types';

const idOf = ({ id_Khach }: CustomerCategoryItem) => id_Khach;

async function remove({ id_Khach }: CustomerCategoryItem) {
  if (await dialogs.ask('Cảnh báo', 'Sau khi xóa sẽ không khôi phục được', ['Xóa', 'Hủy bỏ']))
    dispatch(deleteCustomerCategory(id_Khach, reloadShown));
}

/** The parties that visit the company; each leads to its invitations. */
export default function CustomerCategory() {
  const { listCustomerCategory } = useAppSelector(state => state.CustomerReducer);
  const { search, props } = useSearch('submit');
  const [chosen, setChosen] = useState<CustomerCategoryItem>();
  const [choosing, setChoosing] = useState(false);
  const renderParty = useCallback(
    ({ item }: { item: CustomerCategoryItem }) => (
      <PartyRow
        party={item}
        onMore={() => {
          setChosen(item);
          setChoosing(true);
        }}
      />
    ),
    [],
  );
  return (
    <PagedListScreen
      slice={CustomerSlice}
      title="Danh sách khách"
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      query={{ search }}
      held={listCustomerCategory}
      ask={getListCustomerCategory}
      idOf={idOf}
      renderItem={renderParty}
    >
      <FloatingButton
        label="Thêm mới khách"
        onPress={() => ifAllowed(canUpdateCustomerCategory(), () => navigate('CustomerCategoryCreate'))}
      />
      <ChoiceSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        title={chosen?.tenDonVi}
        entries={[
          {
            icon: 'create-outline',
            text: 'Cập nhật',
            onPress: () => chosen && navigate('CustomerCategoryUpdate', chosen),
          },
          {
            icon: 'trash-outline',
            text: 'Xóa',
            color: AppColors.danger,
            onPress: () => chosen && void remove(chosen),
          },
        ]}
      />
    </PagedListScreen>
  );
}
