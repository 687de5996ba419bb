import { StyleSheet, View } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { type Loadable, useLoad } from '@/components/hooks/useLoad';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { ChoiceField } from '@/components/select/ChoiceField';
import { useAppSelector, useUser } from '@/store/hooks';
import { scaleSize } from '@/theme';
import { firstError } from '@/utils/validation';

import { isQCLineAll } from '../permissions';
import { END_LINE, kinds } from '../types';
import { namedStations } from './config';
import { getDSCumInEndLine, getDSMaHang, getSizeAndColor } from './requests';
import type * as T from './types';

/** What is chosen so far, with the item's own record. */
export interface LineDraft extends Partial<T.QCLineConfig> {
  item?: T.MaHangItem;
  /** Colours and sizes of the item, once loaded. */
  offered?: T.SizesAndColors;
}

interface Props {
  visible: boolean;
  onClose: () => void;
  config: LineDraft;
  /** Load state of units and lines. */
  places: Loadable;
  onChoose: (config: T.QCLineConfig, item: T.MaHangItem | undefined) => void;
}

const refusalOf = ({ phongBanID, maHang, qcType, color, size, offered }: LineDraft) =>
  firstError([
    [!phongBanID, 'Chưa chọn tổ may'],
    [!maHang, 'Chưa chọn mã hàng'],
    [qcType === undefined, 'Chưa chọn loại kiểm'],
    [!offered, 'Chưa tải được màu và cỡ của mã hàng'],
    [!color && offered?.colors.length !== 0, 'Chưa chọn màu'],
    [!size && offered?.sizes.length !== 0, 'Chưa chọn cỡ'],
  ]);

/** Where the next garments come from, and what they are. */
export const LineConfigSheet = ({ config, places, onChoose, ...sheet }: Props) => (
  <FilterSheet<LineDraft>
    title="Hàng đang kiểm"
    value={{ qcType: END_LINE, ...config }}
    dependents={{
      donViID: ['phongBanID'],
      phongBanID: ['maHang', 'item'],
      maHang: ['color', 'size', 'offered'],
    }}
    validate={refusalOf}
    onApply={({ donViID, phongBanID, maHang, qcType, cumKCS, item, ...typed }) => {
      // Results always need size and colour; both are empty if the item has none.
      const [size, color] = [typed.size, typed.color].map(name => name?.trim() ?? '');
      onChoose({ donViID, phongBanID, maHang, qcType, cumKCS, size, color } as T.QCLineConfig, item);
    }}
    {...sheet}
  >
    {(draft, change) => <Fields draft={draft} change={change} places={places} />}
  </FilterSheet>
);

interface FieldsProps extends Pick<Props, 'places'> {
  draft: LineDraft;
  change: (fields: LineDraft) => void;
}

function Fields({ draft, change, places }: FieldsProps) {
  const { phongBanID, maHang: danChuyenID, qcType } = draft;
  const stations = useFetch(getDSCumInEndLine());
  const offered = useLoad(
    phongBanID && danChuyenID
      ? getSizeAndColor({ phongBanID, danChuyenID }, reply => change({ offered: reply }))
      : undefined,
  );
  return (
    <View style={styles.fields}>
      <LineFields draft={draft} change={change} places={places} />
      <ChoiceChips
        label="Loại kiểm"
        entries={kinds}
        isChosen={id => id === qcType}
        onPress={id => change({ qcType: id })}
      />
      <ChoiceChips
        label="Vị trí kiểm"
        read={stations}
        entries={namedStations(stations.data)}
        isChosen={id => id === draft.cumKCS}
        onPress={id => change({ cumKCS: id === draft.cumKCS ? undefined : id })}
      />
      <KindField
        label="Màu"
        read={offered}
        offered={draft.offered?.colors}
        value={draft.color}
        onChange={color => change({ color })}
      />
      <KindField
        label="Cỡ"
        offered={draft.offered?.sizes}
        value={draft.size}
        onChange={size => change({ size })}
      />
    </View>
  );
}

interface KindProps {
  label: string;
  read?: Loadable;
  offered: readonly string[] | undefined;
  value: string | undefined;
  onChange: (name: string) => void;
}

/** A colour or size: chosen, or typed where the back end offers none. */
const KindField = ({ label, read, offered, value, onChange }: KindProps) =>
  offered?.length === 0 ? (
    // Selected on focus, as the next size replaces the last one many times a day.
    <AppTextInput label={label} inputProps={{ value, onChangeText: onChange, selectTextOnFocus: true }} />
  ) : (
    <ChoiceChips
      label={label}
      read={read}
      entries={(offered ?? []).map(name => ({ id: name, name }))}
      isChosen={name => name === value}
      onPress={onChange}
    />
  );

/** The unit, its line, and what that sews. Most inspectors check the lines of their own unit only. */
function LineFields({ draft, change, places }: FieldsProps) {
  const { dsDonVi, dsPhongBan, dsToMay } = useAppSelector(state => state.QCLineReducer);
  const user = useUser();
  const all = isQCLineAll();
  const unit = dsDonVi.find(({ donViID }) => donViID === draft.donViID);
  const lines = all ? dsPhongBan.filter(({ maDonVi }) => maDonVi === unit?.maDonVi) : dsToMay;
  const items = useFetch(draft.phongBanID ? getDSMaHang(draft.phongBanID) : undefined);
  return (
    <View style={styles.fields}>
      {all && (
        <ChoiceField
          required
          label="Đơn vị"
          items={dsDonVi}
          read={places}
          value={unit}
          idOf={({ donViID }) => donViID}
          textOf={({ tenTat }) => tenTat}
          onChange={({ donViID }) => change({ donViID })}
        />
      )}
      <ChoiceField
        required
        label="Tổ may"
        items={lines}
        read={places}
        value={lines.find(({ phongBanID }) => phongBanID === draft.phongBanID)}
        idOf={({ phongBanID }) => phongBanID}
        textOf={({ tenBoPhan }) => tenBoPhan}
        onChange={({ phongBanID }) => change({ donViID: all ? draft.donViID : user.donviID, phongBanID })}
      />
      <ChoiceField
        required
        label="Mã hàng"
        items={items.data}
        read={items}
        value={items.data?.find(({ id }) => id === draft.maHang) ?? draft.item}
        idOf={({ id }) => id}
        textOf={({ maHang }) => maHang}
        onChange={item => change({ maHang: item.id, item })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: scaleSize(12) },
});
