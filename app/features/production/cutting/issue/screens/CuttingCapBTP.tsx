/*
 * Lets the user pick a day, branch, sewing line and product, then shows `ProductIssue` for them.
 * Each choice depends on the earlier ones: lines are filtered by branch, products are fetched for
 * the line and day, and the form appears once both line and product are set. Changes go through
 * `dropFirst`, which asks before unsaved quantities are lost. The form's key consists of line and
 * product, so picking another of either starts it afresh.
 */
import { use, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { confirmDiscard } from '@/components/unsaved/confirmDiscard';
import { unfinishedRecord } from '@/components/unsaved/draftSlots';
import { UnsavedTrackerContext } from '@/components/unsaved/unsavedTracker';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { useUser } from '@/store/hooks';
import { type Day, parseDate, sameDay } from '@/utils/dates';

import { lineName, ProductIssue } from '../ProductIssue';
import { loadBranchAndLines, loadProducts } from '../requests';
import type { DanChuyenItem, ToMayItem } from '../types';

/**
 * Replaced as a whole on each pick, with the later fields left out: a new branch drops the line
 * and product, and a new line drops the product.
 */
interface Choice {
  maChiNhanh?: string;
  line?: ToMayItem;
  product?: DanChuyenItem;
}

export default function CuttingCapBTP() {
  const { maChiNhanh: own } = useUser();
  const places = useFetch(loadBranchAndLines(), { reloads: false });
  const [day, setDay] = useDay();
  // Keeps the day of the first render. `setDay` doesn't touch it, so `isDayChosen` below becomes
  // true once `day` is a different object.
  const [defaultDay] = useState(day);
  const [choice, setChoice] = useState<Choice>({});
  const { line, product } = choice;
  const branches = places.data?.listChiNhanh;
  // The head office isn't a branch: users who work there start with the first branch.
  const known = branches?.find(({ maChiNhanh }) => maChiNhanh === own) ?? branches?.[0];
  // A picked branch comes first, then the user's own, then the first of the list. It is undefined
  // until the branches have loaded, and the field then falls back on `own`.
  const maChiNhanh = choice.maChiNhanh ?? known?.maChiNhanh;
  // Nothing is requested until a line is chosen. The day is part of the request, so another day
  // gives another list of products.
  const products = useFetch(line && loadProducts(line.maBoPhan, day.format('DD/MM/YYYY')), {
    reloads: false,
  });

  // Asks before unsaved quantities are discarded, as they belong to the previous day, line and product.
  const holder = use(UnsavedTrackerContext);
  // Without a tracker around the screen, nothing counts as unsaved.
  const dropFirst = (go: () => void) => confirmDiscard(holder?.holds() ?? false, go);
  const choose = (next: Choice) => dropFirst(() => setChoice(next));
  /** Unfinished records that the user wants to leave for later: there is no second question during this visit. */
  const putOff = useRef<string[]>([]);
  // Runs after the user has agreed to drop the current quantities. If an unfinished record of the
  // chosen line and product belongs to another day, it offers to go back to that day before the
  // product is shown.
  const chooseProduct = (next: DanChuyenItem) =>
    dropFirst(async () => {
      // The record is looked up by its first two parts, line and product; its third part is the
      // day it was entered for.
      const record = unfinishedRecord('CuttingCapBTP', [line?.maBoPhan, next.id_DanChuyen]);
      const unfinished = parseDate(record?.[2], 'DD/MM/YYYY');
      // The key includes the day, so putting off one day's record doesn't silence the question
      // about another day's.
      const key = String(record);
      // Asks only if the record has a readable day, that day isn't the one on screen, and the user
      // hasn't put it off already. A record of the day on screen needs no question, as the day
      // doesn't have to change.
      if (unfinished && !sameDay(unfinished, day) && !putOff.current.includes(key)) {
        const question = `Số lượng bạn nhập cho ngày ${record?.[2]} chưa được lưu. Mở lại ngày đó?`;
        if (await dialogs.ask('Chưa lưu', question, ['Mở lại', 'Để sau'])) setDay(unfinished);
        else putOff.current.push(key);
      }
      // Comes after the answer, so the product is set once the day is settled. Storing
      // `maChiNhanh` also pins a branch that was only a default until now.
      setChoice({ maChiNhanh, line, product: next });
    });
  // Picking the same day again returns before the question, and so keeps the product and the
  // quantities entered.
  const chooseDay = (next: Day) => {
    if (sameDay(next, day)) return;
    dropFirst(() => {
      setDay(next);
      // Clears the product, as a line can sew other products on another day.
      setChoice({ maChiNhanh, line });
    });
  };
  return (
    <FeatureScreen title={Strings.screens.CuttingCapBTP.title}>
      <View style={styles.pair}>
        <PeriodField
          required
          kind="day"
          label="Ngày cấp"
          value={day}
          onChange={chooseDay}
          stacked
          style={styles.half}
        />
        <ChoiceField
          required
          stacked
          style={styles.half}
          label="Chi nhánh"
          items={branches}
          read={places}
          chosenId={maChiNhanh ?? own}
          idOf={branch => branch.maChiNhanh}
          textOf={({ tenChiNhanh }) => tenChiNhanh}
          onChange={branch => choose({ maChiNhanh: branch.maChiNhanh })}
        />
      </View>
      <View style={styles.pair}>
        <ChoiceField
          required
          stacked
          style={styles.half}
          label="Tổ may"
          items={places.data?.listToMay.filter(other => (other.maChiNhanh ?? maChiNhanh) === maChiNhanh)}
          read={places}
          value={line}
          idOf={({ maBoPhan }) => maBoPhan}
          textOf={lineName}
          onChange={next => choose({ maChiNhanh, line: next })}
        />
        {line && (
          <ChoiceField
            required
            stacked
            style={styles.half}
            label="Mã hàng"
            items={products.data}
            read={products}
            value={product}
            idOf={({ id_DanChuyen }) => id_DanChuyen}
            textOf={({ maHang }) => maHang}
            onChange={chooseProduct}
          />
        )}
      </View>
      {line && product ? (
        <ProductIssue
          key={`${line.maBoPhan} ${product.id_DanChuyen}`}
          line={line}
          product={product}
          day={day}
          isDayChosen={day !== defaultDay}
        />
      ) : (
        <EmptyState text={`Chọn ${line ? 'mã hàng' : 'tổ may'} để cấp bán thành phẩm`} />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ pair: { flexDirection: 'row' }, half: { flex: 1 } });
