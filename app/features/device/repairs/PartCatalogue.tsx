import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { SheetSubject } from '@/components/criteria/SheetSubject';
import type { Answer } from '@/components/documents/replyNotice';
import { useForm } from '@/components/hooks/useForm';
import { useSearch } from '@/components/hooks/useSearch';
import { Icon } from '@/components/icons/Icon';
import { StepField } from '@/components/inputs/StepField';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import type { AppAction } from '@/store/createReducer';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { getListPhuTungCreate } from '../lists';
import { rowStyles } from '../rowStyles';
import { DeviceSlice } from '../slice';
import type { MachineName, SparePartItem } from '../types';

interface Props {
  /** The repair's id. */
  about: number;
  /** The one they are for. */
  machine: MachineName | undefined;
  /** Asked for besides the search. */
  query?: object;
  issue: (part: SparePartItem, quantity: number, onIssued: (answer: Answer) => void) => AppAction;
}

const none = { part: undefined as SparePartItem | undefined, quantity: 1 };

const listed = ({ kyHieu }: SparePartItem) => kyHieu;

const rowThat = (choose: (part: SparePartItem) => void) =>
  function renderPart({ item: part }: { item: SparePartItem }) {
    return (
      <InfoListItem
        leftIcon={<Icon name="cog-outline" size={scaleSize(24)} color={AppColors.navyBlue} />}
        title={part.kyHieu}
        description={part.tenTaiSan}
        topRight={part.donViTinh}
        onPress={() => choose(part)}
        style={rowStyles.record}
      />
    );
  };

/** The store's spare parts, issued to a repair one after another. */
export function PartCatalogue({ about, machine, query, issue }: Props) {
  const { listPhuTung } = useAppSelector(state => state.DeviceReducer);
  const { search, props } = useSearch('type');
  const form = useForm(none, {
    about,
    refuse: ({ quantity }) => (quantity >= 1 ? undefined : 'Vui lòng nhập số lượng phụ tùng'),
    send: ({ part: sent, quantity }) =>
      sent &&
      issue(sent, quantity, ({ code, message }) => {
        // Another one may have been chosen meanwhile.
        form.load(held => (held.part === sent ? none : held));
        AppGlobals.showToast({ type: 'success', text1: phrase`${message}: ${code}` });
      }),
  });
  const { part } = form.value;
  const [choose] = useState(() => {
    // Chosen again after a lost answer, a part is still the one that was sent: it isn't issued twice.
    const known = new Map(part && [[part.kyHieu, part]]);
    return (chosen: SparePartItem) => {
      const same = known.get(chosen.kyHieu) ?? chosen;
      known.set(chosen.kyHieu, same);
      form.load({ ...none, part: same });
    };
  });
  const renderPart = useMemo(() => rowThat(choose), [choose]);
  return (
    <PagedListScreen
      slice={DeviceSlice}
      title="Cấp phụ tùng sửa chữa"
      search={{ ...props, placeHolder: Strings.common.buttonSearch }}
      filters={<SheetSubject of={machine && phrase`${machine.tenTaiSan} ${machine.soMay}`} />}
      query={{ ...query, search }}
      held={listPhuTung}
      ask={getListPhuTungCreate}
      idOf={listed}
      renderItem={renderPart}
    >
      <BottomSheet
        visible={part !== undefined}
        onClose={() => form.load(none)}
        title="Nhập số lượng cấp phụ tùng"
        form={form}
      >
        {part && (
          <View style={styles.chosen}>
            <View style={styles.name}>
              <Text style={AppTexts.heading}>{part.kyHieu}</Text>
              <Text style={AppTexts.note}>{phrase`${part.tenTaiSan} · ${part.donViTinh}`}</Text>
            </View>
            <StepField
              name={part.tenTaiSan}
              label="Số lượng"
              least={1}
              value={form.value.quantity}
              onChange={quantity => form.change({ quantity })}
            />
          </View>
        )}
        <AppButton label="Xác nhận thêm" role="do" disabled={form.sending} onPress={() => form.submit()} />
      </BottomSheet>
    </PagedListScreen>
  );
}

const styles = StyleSheet.create({
  chosen: { alignItems: 'center', flexDirection: 'row', marginBottom: scaleSize(14) },
  name: { flex: 1 },
});
