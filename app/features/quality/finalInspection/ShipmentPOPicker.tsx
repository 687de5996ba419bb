import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { PeriodField } from '@/components/dates/PeriodField';
import type { Period } from '@/components/dates/PeriodSheet';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { NumberField } from '@/components/inputs/NumberField';
import { DataPlaceholder } from '@/components/placeholders/EmptyState';
import { meansDecimals } from '@/components/quantities/decimals';
import { CheckRow } from '@/components/rows/CheckRow';
import { FetchedForm } from '@/components/screens/FetchedForm';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { getDanhSachThongTin_PO } from './requests';
import { isTooMuch, linesOf, NOTHING_LEFT, type PickedLine, validateLines, withLines } from './shipments';
import type { ShipmentPOLine, ShipmentRound } from './types';

interface Props {
  round: ShipmentRound;
  onSave: (round: ShipmentRound) => void;
}

const tell = (refusal: string) => void dialogs.tell('Cảnh báo', refusal, 'warning');
const leavesIn = ({ ngay_XuatHang }: ShipmentPOLine, period?: Period) =>
  !period ||
  !(dayjs(ngay_XuatHang).isBefore(period.from, 'day') || dayjs(ngay_XuatHang).isAfter(period.to, 'day'));

/** Which lines of the PO go with a shipment, and how many pieces of each. */
export function ShipmentPOPicker({ round, onSave }: Props) {
  const { maChiNhanh, maHang_ID, po, lanXuat: byLanXuat } = round;
  const [period, setPeriod] = useState<Period>();
  const { value, change, fillUntouched, submit } = useForm<{ lines: PickedLine[] }>(
    { lines: [] },
    {
      about: [maChiNhanh, maHang_ID, po, round.seq],
      validate: ({ lines }) => validateLines(lines),
      tell,
      send: async ({ lines }) => {
        const picked = lines.filter(({ isSelected }) => isSelected);
        if (await meansDecimals(picked.map(({ typed }) => typed))) onSave(withLines(round, lines));
      },
    },
  );
  const offered = useFetch<{ results: ShipmentPOLine[] }>(
    answer =>
      getDanhSachThongTin_PO({ maChiNhanh, maHang_ID, po, byLanXuat, tuNgay: '', denNgay: '' }, reply => {
        answer(reply);
        fillUntouched({ lines: linesOf(round, reply.results) });
      }),
    { reloads: false },
  );
  const edit = (line: PickedLine, next: Partial<PickedLine>) =>
    change(({ lines }) => ({ lines: lines.map(held => (held === line ? { ...held, ...next } : held)) }));
  const shown = value.lines.filter(line => leavesIn(line, period));
  return (
    <>
      <FetchedForm dataSource={offered} contentContainerStyle={commonStyles.form}>
        <PeriodField
          kind="range"
          label="Ngày xuất"
          placeholder={Strings.common.all}
          value={period}
          onChange={setPeriod}
          onClear={() => setPeriod(undefined)}
        />
        {shown.map(line => (
          <View key={line.iD_ThongTinPO} style={[styles.line, line.isSelected && styles.picked]}>
            <View style={commonStyles.flex}>
              <CheckRow
                title={line.pO_No}
                checked={line.isSelected}
                onChange={isSelected =>
                  isSelected && line.soLuong <= 0 ? tell(NOTHING_LEFT) : edit(line, { isSelected })
                }
              />
              <Text style={AppTexts.note}>
                {phrase`${formatDate(line.ngay_XuatHang, 'DD/MM/YYYY')} · ${line.dichDen}`}
              </Text>
              <Text style={AppTexts.note}>List xuất: {formatNumber(line.soLuong1)}</Text>
            </View>
            <NumberField
              inLine
              label={phrase`Số lượng ${line.pO_No}`}
              value={line.typed}
              wrong={isTooMuch(line)}
              onChange={typed => edit(line, { typed })}
            />
          </View>
        ))}
        {!shown.length && offered.state === 'loaded' && <DataPlaceholder dataSource={offered} />}
      </FetchedForm>
      {offered.data && (
        <ButtonBar buttons={[{ label: Strings.common.buttonSave, onPress: () => submit() }]} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    ...commonStyles.card,
    alignItems: 'center',
    flexDirection: 'row',
    gap: scaleSize(10),
    padding: scaleSize(10),
  },
  picked: { backgroundColor: AppColors.lightBlue1 },
});
