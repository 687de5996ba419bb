import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AddButton } from '@/components/buttons/headerButtons';
import { IconButton } from '@/components/buttons/IconButton';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { renderCards } from '@/components/lists/renderCards';
import { ChoiceField } from '@/components/select/ChoiceField';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { useAppSelector, useUser } from '@/store/hooks';
import { commonStyles } from '@/theme';
import { asText } from '@/utils/common';

import { canAdminIdea, canRateIdea, canViewIdeaPending } from '../../permissions';
import type { DonViItem } from '../../types';
import { ALL_UNITS, useUnits } from '../../units';
import { IdeaRow } from '../IdeaRow';
import { getListIdeas } from '../requests';
import { chipsOf } from '../rules';
import { IdeasSlice } from '../slice';
import type { IdeaItem } from '../types';

const MOVED = `Hiện tại chức năng này đã được khóa lại, để tạo ý tưởng hãy vào phần "MẠNG XÃ HỘI" 
=> Chọn: Bạn đang nghĩ gì? 
=> Chọn loại là "Ý tưởng vàng"

 Tại đây sẽ thêm tất cả hình ảnh video sao cho dễ hiểu nhất có thể.`;

const OWN = 'me';
const idOf = ({ id_Ytuong }: IdeaItem) => id_Ytuong;
const renderIdea = ({ item }: { item: IdeaItem }) => <IdeaRow idea={item} />;

/** The company's ideas: one's own at first. */
export default function IdeasList() {
  const { data } = useAppSelector(state => state.IdeasReducer);
  const user = useUser();
  const [type, setType] = useState(OWN);
  const [unit, setUnit] = useState<DonViItem>();
  const { units, read } = useUnits(canAdminIdea());
  useEffect(() => void dialogs.tell('THÔNG BÁO', MOVED), []);

  const isAll = unit?.maDonVi === ALL_UNITS.maDonVi;
  const search = (chosen: DonViItem) => {
    setUnit(chosen);
    setType(chosen.maDonVi === ALL_UNITS.maDonVi ? 'all' : 'chi_nhanh');
  };
  const showOwn = () => {
    setUnit(undefined);
    setType(OWN);
  };
  const add = () => {
    // Shows the user's own ideas, where the new one will appear.
    showOwn();
    navigate('IdeasAdd');
  };
  const seesPending = canAdminIdea() || canViewIdeaPending() || canRateIdea();
  return (
    <PagedListScreen
      slice={IdeasSlice}
      title="Ý tưởng"
      search={{ navRight: <AddButton onPress={add} label="Thêm ý tưởng" /> }}
      filters={
        <View style={commonStyles.row}>
          {canAdminIdea() && (
            <ChoiceField
              label="Đơn vị"
              items={units && [ALL_UNITS, ...units]}
              read={read}
              value={unit}
              idOf={({ maDonVi }) => maDonVi}
              textOf={({ tenDonVi }) => tenDonVi}
              onChange={search}
              onClear={showOwn}
              renderField={(_, open) => <IconButton icon="search" label="Chọn đơn vị" onPress={open} />}
            />
          )}
          <View style={styles.chips}>
            <ChoiceChips
              label="Lọc ý tưởng"
              entries={chipsOf({ unit, own: user.tenDonVi, seesPending })}
              isChosen={id => id === type}
              onPress={setType}
              inLine
            />
          </View>
        </View>
      }
      query={{ type, maChiNhanh: isAll ? '' : asText(unit?.maDonVi ?? user.maChiNhanh) }}
      held={data}
      ask={getListIdeas}
      idOf={idOf}
      renderItem={renderIdea}
      renderList={renderCards}
      emptyText="Chưa có ý tưởng nào"
    />
  );
}

const styles = StyleSheet.create({ chips: { flex: 1 } });
