/*
 * Lists a machine's second-version maintenances page by page and lets the user open, delete or
 * plan one. The rows come from `listBaoDuongNew` in the device state, which `usePagedList`
 * combines with the request that loads them. Planning runs in steps: a floating action sets
 * `level`, that opens the day sheet, and the chosen day goes to `plan`, which asks for
 * confirmation before it posts. Deleting and planning both finish by calling `reloadShown` instead
 * of editing the list here.
 */
import { useMemo, useState } from 'react';
import { Text } from 'react-native';

import { FloatingActions } from '@/components/buttons/FloatingButton';
import { PeriodSheet } from '@/components/dates/PeriodSheet';
import { codeFirst, showServerMessage } from '@/components/documents/showServerMessage';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { usePagedList } from '@/components/lists/usePagedList';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { useSliceStatus } from '@/components/screens/SliceStatusOverlay';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { reloadShown } from '@/store/shown';
import { AppColors, AppTexts } from '@/theme';
import dayjs, { type Day, formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { getListMantainVersionSecond } from '../lists';
import { rowStyles } from '../rowStyles';
import { DeviceSlice } from '../slice';
import type { DeviceItem, MachineName } from '../types';
import { deleteMantainDetailVersionSecond, postCreateMantainDetailVersionSecond } from './requests';
import type { MaintenanceItem } from './types';

/**
 * The position in the array gives the level: index 0 becomes `id_CapBD` 1 with the label "Cấp 1",
 * index 2 becomes 3. Inserting a colour at the front would therefore shift the colours of the
 * levels after it and add a level 4.
 */
const levels = [AppColors.deepAccent, AppColors.mangoTango, AppColors.deepPink].map((color, index) => ({
  id_CapBD: index + 1,
  label: `Cấp ${index + 1}`,
  color,
}));

/**
 * Returns a new render function on each call, so the caller has to memoize the result to keep the
 * list's `renderItem` stable.
 */
const rowThat = (machine: MachineName | undefined, remove: (id_BaoDuong_CT: number) => void) =>
  function renderMaintenance({ item: held }: { item: MaintenanceItem }) {
    const { id_BaoDuong_CT, id_CapBD, ketThucBD } = held;
    const day = formatDate(held.ngayBaoDuong, 'DD/MM/YYYY');
    return (
      <InfoListItem
        title={held.capBD}
        renderDescription={() => (
          <Text style={AppTexts.aside}>
            Kế hoạch: {day}
            {ketThucBD !== undefined && `\nThực hiện: ${formatDate(ketThucBD, 'DD/MM/YYYY')}`}
          </Text>
        )}
        topRight={`Phụ tùng: ${formatNumber(held.soLuongYC)}`}
        bottomRight={held.hoTen_NhanVienBD}
        onPress={() => navigate('MantainDetailV2', { id_BaoDuong_CT, id_CapBD, machine })}
        remove={{ label: `Xóa kế hoạch ${day}`, onPress: () => remove(id_BaoDuong_CT) }}
        style={rowStyles.record}
      />
    );
  };

/**
 * List keys are strings, while the id is a number.
 */
const idOf = ({ id_BaoDuong_CT }: MaintenanceItem) => String(id_BaoDuong_CT);

interface Props {
  id_TaiSan: number;
  /** Undefined until the machine is loaded. */
  machine: DeviceItem | undefined;
}

/** Maintenances of a machine in the second version, with a button to plan new ones. */
export function MaintenancesPage({ id_TaiSan, machine }: Props) {
  const { requesting } = useSliceStatus(DeviceSlice);
  const held = useAppSelector(state => state.DeviceReducer.listBaoDuongNew);
  // The slice's `requesting` flag is merged into the held data, so the list gets its rows and its
  // loading state as one object.
  const list = usePagedList({ ...held, requesting }, getListMantainVersionSecond, { id_TaiSan });
  const [level, setLevel] = useState<(typeof levels)[number]>();
  // The outer arrow is the lazy initializer and the inner one is the stored value; without the
  // outer one, React would call the function on mount and open the dialog. As it is never
  // replaced, the rows are rebuilt only when `machine` changes.
  const [remove] = useState(() => async (id_BaoDuong_CT: number) => {
    if (await dialogs.ask('Cảnh báo', 'Bạn muốn xóa bảo đưỡng này?', ['Xóa', 'Hủy']))
      dispatch(deleteMantainDetailVersionSecond(id_BaoDuong_CT, reloadShown));
  });
  const renderMaintenance = useMemo(() => rowThat(machine, id => void remove(id)), [machine, remove]);
  const plan = async (day: Day) => {
    // `level` and `day` belong to the render in which the day was chosen, so clearing `level` when
    // the sheet closes doesn't alter a plan that still waits for its confirmation.
    if (!level) return;
    const { id_CapBD, label } = level;
    const choice = `${label}: ${day.format('DD/MM/YYYY')}`;
    if (!(await dialogs.ask('Chọn ngày bảo dưỡng', choice, ['Chọn ngày', 'Bỏ qua'], 'info'))) return;
    dispatch(
      postCreateMantainDetailVersionSecond(
        id_TaiSan,
        { id_CapBD, ngayBaoDuong: day.valueOf() },
        async answer => {
          // Awaited, so the reload starts only after the message has been dealt with.
          await showServerMessage(codeFirst(answer));
          reloadShown();
        },
      ),
    );
  };
  return (
    <>
      <AppFlatList
        {...list}
        renderItem={renderMaintenance}
        keyExtractor={idOf}
        renderItemSeparator={Divider}
      />
      {machine && (
        <FloatingActions
          label="Thêm bảo dưỡng"
          actions={levels.map(choice => ({
            label: choice.label,
            color: choice.color,
            icon: 'cog',
            onPress: () => setLevel(choice),
          }))}
        />
      )}
      <PeriodSheet
        kind="day"
        visible={level !== undefined}
        title="Chọn ngày bảo dưỡng"
        value={dayjs()}
        onClose={() => setLevel(undefined)}
        onChange={day => void plan(day)}
      />
    </>
  );
}
