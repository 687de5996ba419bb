import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { PeriodSheet } from '@/components/dates/PeriodSheet';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { SlideUpModal } from '@/components/layers/SlideUpModal';
import { DataPlaceholder } from '@/components/placeholders/EmptyState';
import { FigureStrip } from '@/components/rows/FigureStrip';
import { FetchedForm } from '@/components/screens/FetchedForm';
import { SelectField } from '@/components/select/SelectField';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { dispatch, dispatchForOutcome } from '@/store/dispatch';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import {
  add_lanxuat_v2,
  delete_ChiTiet_LanXuat,
  delete_LanXuat,
  getDanhSachLanXuat,
  getKiemTraLanXuat_For_Delete,
} from './requests';
import { ShipmentPOPicker } from './ShipmentPOPicker';
import { newShipment, totalOf, validateRemoval, validateShipments, withStored } from './shipments';
import type { PreFinalPlan, Shipment, ShipmentRound, shipmentRound } from './types';

interface RoundsProps {
  plan: PreFinalPlan;
  /** Number of the shipment whose inspections are on the screen. */
  current: number;
  /** Receives the shipment to show after saving. */
  onSaved: (shipment: Shipment) => void;
}

interface Props extends RoundsProps {
  visible: boolean;
  onClose: () => void;
}

const warn = (reason: string) => void dialogs.tell('Cảnh báo', reason, 'warning');
const say = (reason: string) => void dialogs.tell('Thông báo', reason, 'warning');

/** Spreads the pieces of a PO over its shipments. */
export const ShipmentRoundsModal = ({ visible, onClose, ...rounds }: Props) => (
  <SlideUpModal
    modalVisible={visible}
    title="Tạo lần xuất"
    onExitModal={onClose}
    childComponent={<ShipmentRounds {...rounds} />}
  />
);

function ShipmentRounds({ plan, current, onSaved }: RoundsProps) {
  const { maChiNhanh, maHang_ID, po, soLuong_KeHoach: most } = plan;
  const order = { maChiNhanh, maHang_ID, po };
  const [picking, setPicking] = useState<ShipmentRound>();
  const [dating, setDating] = useState<ShipmentRound>();
  const ask = useLoadOnDemand();

  const form = useForm<{ rounds: ShipmentRound[] }>(
    { rounds: [] },
    {
      about: Object.values(order),
      validate: ({ rounds }) => validateShipments(rounds, most),
      tell: say,
      send: ({ rounds }, _, known) =>
        add_lanxuat_v2(
          order,
          current,
          rounds,
          known.map(version => version.rounds),
          ({ results }) => {
            void dialogs.tell('Thông báo', 'Cập nhật thành công!', 'success');
            onSaved({
              lanXuat: results.iLanXuat,
              soLuong_Xuat: results.iSoLuong_Xuat,
              ngayXuatHang: results.daNgayXuatHang,
            });
          },
        ),
    },
  );
  const { value, change, sending, submit } = form;
  const stored = useFetch(getDanhSachLanXuat(order), { reloads: false });
  /** Numbers of the shipments whose delete request got no response. */
  const [deleted, setDeleted] = useState<number[]>([]);
  const takeIn = useEffectEvent((results: (typeof shipmentRound)[]) => {
    const known = form.baseVersions.map(version => version.rounds);
    form.setSaved(({ rounds }) => ({ rounds: withStored(rounds, results, known) }));
    // The reloaded list may show that an unconfirmed save has succeeded.
    form.fillUntouched({});
    const gone = deleted.filter(number => !results.some(({ lanXuat }) => lanXuat === number));
    for (const byLanXuat of gone) dispatch(delete_ChiTiet_LanXuat({ ...order, byLanXuat }));
    setDeleted([]);
  });
  const told = stored.data?.results;
  useEffect(() => {
    if (told) takeIn(told);
  }, [told]);
  const { rounds } = value;
  const total = totalOf(rounds);

  const replace = (next: ShipmentRound) =>
    change(held => ({ rounds: held.rounds.map(round => (round.seq === next.seq ? next : round)) }));
  const drop = ({ seq }: ShipmentRound) =>
    change(held => ({ rounds: held.rounds.filter(round => round.seq !== seq) }));
  const add = () => {
    if (total >= most) return warn('Số lượng xuất đã hết');
    const added = newShipment(order);
    change(held => ({ rounds: [...held.rounds, added] }));
    setPicking(added);
  };

  /** Calls `goOn` unless the shipment has been inspected. */
  const unlessInspected = ({ lanXuat }: ShipmentRound, refusal: string, goOn: () => void) =>
    void ask(
      getKiemTraLanXuat_For_Delete(
        { ...order, byLanXuat: lanXuat, byLoai: plan.loai_KiemTra },
        ({ results }) => (results.length ? say(refusal) : goOn()),
      ),
    );
  const remove = (round: ShipmentRound) => {
    const refusal = validateRemoval(round, current);
    if (refusal) return warn(refusal);
    if (!round.lanXuat) return drop(round);
    unlessInspected(round, 'Lần xuất này đã phát sinh dữ liệu nhập, Không được xóa', async () => {
      if (!(await dialogs.ask('Thông báo', 'Bạn có chắc muốn xóa lần xuất này', ['Đồng ý', 'Hủy']))) return;
      const of = { ...order, byLanXuat: round.lanXuat };
      const end = await dispatchForOutcome(delete_LanXuat(of));
      // The next reload shows whether the shipment is deleted, and its lines have to be deleted too.
      if (end === 'unconfirmed') setDeleted(held => [...held, round.lanXuat]);
      if (end !== 'done') return;
      // Reloads at once: the shipment is deleted, even if deleting its lines fails.
      stored.reload();
      dispatch(delete_ChiTiet_LanXuat(of));
    });
  };

  return (
    <>
      <FigureStrip
        figures={[
          { label: 'Số lượng xuất', value: formatNumber(most) },
          {
            label: 'Tổng',
            value: stored.data && formatNumber(total),
            color: total > most ? AppColors.danger : undefined,
          },
        ]}
      />
      <FetchedForm dataSource={stored} contentContainerStyle={commonStyles.form}>
        {rounds.map(round => (
          <ShipmentCard
            key={round.seq}
            round={round}
            onPick={() => setPicking(round)}
            onDate={() =>
              unlessInspected(round, 'Lần xuất này đã phát sinh dữ liệu nhập, không đổi được ngày xuất', () =>
                setDating(round),
              )
            }
            onRemove={() => remove(round)}
          />
        ))}
        {!rounds.length && stored.state === 'loaded' && <DataPlaceholder dataSource={stored} />}
        {stored.data && <AppButton label="+ Thêm dòng" colorSet="secondary" onPress={add} />}
      </FetchedForm>
      {stored.data && (
        <ButtonBar
          buttons={[{ label: Strings.common.buttonSave, disabled: sending, onPress: () => submit() }]}
        />
      )}
      <PeriodSheet
        kind="day"
        visible={dating !== undefined}
        title="Ngày xuất"
        value={dayjs(dating?.ngayXuatHang || undefined)}
        onChange={day => dating && replace({ ...dating, ngayXuatHang: day.format('YYYY-MM-DD'), isEdit: 1 })}
        onClose={() => setDating(undefined)}
      />
      <SlideUpModal
        modalVisible={picking !== undefined}
        title="Chọn PO xuất hàng"
        onExitModal={() => setPicking(undefined)}
        childComponent={
          picking && (
            <ShipmentPOPicker
              round={picking}
              onSave={next => {
                setPicking(undefined);
                replace(next);
              }}
            />
          )
        }
      />
    </>
  );
}

type CardProps = { round: ShipmentRound } & Record<'onPick' | 'onDate' | 'onRemove', () => void>;

function ShipmentCard({ round, onPick, onDate, onRemove }: CardProps) {
  const name = round.lanXuat ? `Lần xuất ${round.lanXuat}` : 'Lần xuất mới';
  return (
    <View style={styles.card} role="group" aria-label={name}>
      <View style={commonStyles.row}>
        <Text style={[AppTexts.heading, commonStyles.flex]}>{name}</Text>
        <Text style={AppTexts.heading}>{formatNumber(round.soLuong)}</Text>
        <RemoveButton label={`Xóa ${name}`} onPress={onRemove} />
      </View>
      <SelectField label="#PO" value={round.pO_No || 'Chưa chọn'} onPress={onPick} />
      <SelectField
        label="Ngày xuất"
        value={formatDate(round.ngayXuatHang, 'DD/MM/YYYY') || 'Chưa chọn'}
        onPress={onDate}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...commonStyles.card,
    gap: scaleSize(8),
    padding: scaleSize(10),
  },
});
