import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { SelectField } from '@/components/select/SelectField';
import { dialogs } from '@/notices/dialogs';
import { commonStyles, scaleSize } from '@/theme';

import { type Entries, joined, toSend } from './pieces';
import { PieceTable } from './PieceTable';
import { getRoomDetail, updateLocation } from './requests';
import { RoomPlan } from './RoomPlan';
import { placeName } from './shelves';
import type { Cell, DryerLocationGroup } from './types';

interface Props {
  batch: DryerLocationGroup;
  id_ViTri: number;
  onClose: () => void;
  onMoved: () => void;
}

interface Move {
  entries: Entries;
  target?: Cell;
}

/** Moves pieces of a batch to another place of its room, chosen on the plan. */
export function MoveSheet({ batch: { detail, items }, id_ViTri, onClose, onMoved }: Props) {
  const plan = useFetch(getRoomDetail(detail.id_PhongSay), { reloads: false });
  const [choosing, setChoosing] = useState(false);
  const pieces = joined(items.filter(({ soLuongNhap }) => soLuongNhap > 0));
  const send = ({ entries }: Move) => toSend(pieces, entries, 'Vui lòng nhập số lượng cần chuyển vị trí');
  const form = useForm<Move>(
    { entries: {} },
    {
      about: ['move', detail.id_LoSay],
      validate: move => send(move).refusal ?? (move.target ? undefined : 'Vui lòng chọn vị trí chuyển đến'),
      tell: refusal => void dialogs.tell('Lỗi', refusal, 'error'),
      send: move =>
        move.target &&
        updateLocation(
          {
            id_LoSay: detail.id_LoSay,
            id_ViTriMoi: move.target.id_ViTri,
            items: send(move).lines.map(({ tenMau_SanPham, tenCo_SanPham, nhap }) => ({
              tenMau_SanPham,
              tenCo_SanPham: tenCo_SanPham ?? null,
              soLuongChuyen: nhap,
            })),
          },
          () => {
            onClose();
            onMoved();
            void dialogs.tell('Thông báo', 'Chuyển vị trí thành công!', 'success');
          },
        ),
    },
  );
  const choose = (target: Cell) => {
    if (target.id_ViTri === id_ViTri) {
      return void dialogs.tell('Lỗi', 'Hàng đang ở vị trí này, chọn vị trí khác', 'error');
    }
    form.change({ target });
    setChoosing(false);
  };
  return (
    <BottomSheet visible onClose={onClose} title={`Chuyển vị trí ${detail.maHang}`} form={form}>
      <PieceTable
        heads={['MÀU / CỠ', 'SL', 'CHUYỂN']}
        pieces={pieces}
        entries={form.value.entries}
        onChange={edit => form.change(({ entries }) => ({ entries: edit(entries) }))}
      />
      <SelectField
        label="Chuyển đến"
        value={form.value.target ? placeName(form.value.target) : 'Chọn vị trí'}
        onPress={() => setChoosing(true)}
        style={styles.target}
      />
      <AppButton label="Chuyển" role="do" disabled={form.sending} onPress={() => form.submit()} />
      <BottomSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        title="Chuyển đến vị trí"
        scrolls={false}
        height={75}
      >
        <View style={commonStyles.flex}>
          <RoomPlan
            cells={plan.data}
            view="places"
            onPress={choose}
            onRefresh={plan.reload}
            dataSource={plan}
          />
        </View>
      </BottomSheet>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  target: { marginHorizontal: 0, marginVertical: scaleSize(14) },
});
