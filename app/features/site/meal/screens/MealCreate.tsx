/*
 * Loads a kitchen's day into a form, lets the cook edit its menus and sends the whole day back.
 * `MealCreate` owns the loading, validation and saving, while `MealForm` shows the menus as cards
 * and edits one at a time in a sheet. Edits stay in the form until Save, but deleting a stored
 * menu goes to the server at once. Menus are told apart by `localID`, since new ones have no ID of
 * their own yet.
 */
import { useState } from 'react';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { IconButton } from '@/components/buttons/IconButton';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { DateTimeField } from '@/components/dates/DateTimeField';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { dispatch } from '@/store/dispatch';
import { commonStyles } from '@/theme';
import dayjs from '@/utils/dates';
import { collectErrors } from '@/utils/validation';

import { draftOf, isBlank, lacksName, type MealDraft, type MenuDraft, newMenu, NO_NAME } from '../draft';
import { MenuCard } from '../MenuCard';
import { MenuSheet } from '../MenuSheet';
import { createMeal, deleteMenu, getMenuOfDay } from '../requests';
import { texts } from '../texts';
import type { MealDayDetail, ThucDonItem } from '../types';

/** The kitchen writes what it cooks on a day. */
export default function MealCreate() {
  const { date, donViID } = useParams<'MealCreate'>();
  const ngay = dayjs(date).format('DD/MM/YYYY');
  const leave = useCloseScreen();
  // The form appears only once the day is loaded: saving an empty form would overwrite the day.
  const day = useFetch<MealDayDetail | null>(
    answer =>
      getMenuOfDay(donViID, ngay, reply => {
        // Fills the form before passing the reply on, so the values are there when the form
        // appears. `form` is declared further down, which works because this runs only when the
        // reply arrives. A null reply, for a day with nothing planned, gives an empty draft.
        form.fillUntouched(draftOf(reply ?? undefined, date));
        answer(reply);
      }),
    { reloads: false },
  );
  // Created with the screen, not once the day is loaded: a form that opens later would need `about` to get its
  // draft restored.
  const form = useForm<MealDraft>(() => draftOf(undefined, date), {
    // A past deadline is an error only for a day that isn't stored yet; an existing day can still
    // be corrected after its deadline. The menus fail if there are none or if one lacks a name,
    // each with its own message.
    validate: ({ thoiGianChot, menus }) =>
      collectErrors({
        thoiGianChot: [!day.data && thoiGianChot.isBefore(dayjs()), 'Hạn đăng ký đã qua'],
        menus: [!menus.length || menus.some(lacksName), menus.length ? NO_NAME : 'Thêm ít nhất một thực đơn'],
      }),
    // `known` lets `createMeal` tell the cook's changes from those of colleagues when it merges
    // the draft into the day as it is by then.
    send: (draft, _, known) => createMeal(donViID, date, draft, known, leave),
  });
  return (
    <FeatureScreen title={`${texts.create} ${ngay}`}>
      {day.state === 'loaded' ? (
        <MealForm form={form} stored={day.data?.menus ?? []} />
      ) : (
        <LoadingOrRetry dataSource={day} failed="Chưa tải được thực đơn" />
      )}
    </FeatureScreen>
  );
}

interface Props {
  form: ReturnType<typeof useForm<MealDraft>>;
  stored: ThucDonItem[];
}

function MealForm({ form, stored }: Props) {
  // Save is blocked while sending, and for a day with stored menus that has neither edits nor an
  // unconfirmed save. With no stored menus it stays enabled, so that pressing it can show what is
  // missing.
  const { value, change, setSaved, errors, sending, submit, unsaved, unconfirmed } = form;
  // Holds the `localID`, not the menu, so the sheet gets the current version from the form after
  // each edit.
  const [opened, setOpened] = useState<string>();
  const { menus } = value;

  // Returns an updater rather than a new draft, so it fits both `change` and `setSaved` and works
  // on the draft held at that moment.
  const without = (localID: string) => (held: MealDraft) => ({
    menus: held.menus.filter(menu => menu.localID !== localID),
  });
  // Takes the menu first, then the sheet's update, then the draft. Only the fields that `next`
  // returns are replaced, and other menus pass through as they are. The sheet's `onChange` sends
  // this through `change`, its `onStored` through `setSaved`.
  const edit = (localID: string) => (next: (held: MenuDraft) => Partial<MenuDraft>) => (held: MealDraft) => ({
    menus: held.menus.map(menu => (menu.localID === localID ? { ...menu, ...next(menu) } : menu)),
  });
  const remove = async ({ localID, thucDonID, tenThucDon }: MenuDraft) => {
    // A new menu whose save got no response may be saved by now.
    const sent = unconfirmed && stored.find(menu => menu.tenThucDon === tenThucDon);
    // A new menu has ID 0, so the ID of its stored namesake is used, if there is one.
    const id = thucDonID || sent?.thucDonID;
    // Without any ID there is nothing to delete on the server: the menu just leaves the form, with
    // no question asked.
    if (!id) return change(without(localID));
    if (await dialogs.ask('Xác nhận', 'Bạn muốn xóa thực đơn này không?', ['OK', 'CANCEL']))
      dispatch(deleteMenu(id, () => setSaved(without(localID))));
  };
  const add = () => {
    // Created outside the updater, as its `localID` is also needed to open the sheet.
    const menu = newMenu();
    change(held => ({ menus: [...held.menus, menu] }));
    setOpened(menu.localID);
  };
  // Undefined if no sheet is open or the opened menu has left the draft.
  const menu = menus.find(({ localID }) => localID === opened);
  const close = () => {
    // Adding a menu and closing the sheet without input leaves no empty card behind. This has to
    // use `menu` before `opened` is cleared.
    if (menu && isBlank(menu)) change(without(menu.localID));
    setOpened(undefined);
  };
  return (
    <>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <FormItem error={errors.thoiGianChot}>
          <DateTimeField
            required
            label="Hạn đăng ký"
            value={value.thoiGianChot}
            onChange={thoiGianChot => change({ thoiGianChot })}
          />
        </FormItem>
        <AppTextInput
          label="Ghi chú"
          grows
          inputProps={{ value: value.ghiChu, onChangeText: ghiChu => change({ ghiChu }) }}
        />
        {menus.map(held => (
          <MenuCard
            key={held.localID}
            name={held.tenThucDon}
            note={held.ghiChu}
            price={Number(held.donGia)}
            dishes={held.foods.map(({ tenMonAn }) => tenMonAn)}
            picture={held.hinhAnh?.uri ?? held.hinhAnhThucDon}
            aside={
              <>
                <IconButton
                  icon="pencil"
                  label={`Sửa ${held.tenThucDon}`}
                  onPress={() => setOpened(held.localID)}
                />
                <RemoveButton label={`Xóa ${held.tenThucDon}`} onPress={() => void remove(held)} />
              </>
            }
          />
        ))}
        <FormItem error={errors.menus}>
          <AppButton label="Thêm thực đơn" role="other" onPress={add} />
        </FormItem>
      </FormScrollView>
      <ButtonBar
        buttons={[
          {
            label: Strings.common.buttonSave,
            disabled: sending || (stored.length > 0 && !unsaved && !unconfirmed),
            onPress: () => submit(),
          },
        ]}
      />
      <MenuSheet
        menu={menu}
        onChange={next => opened && change(edit(opened)(next))}
        onStored={next => opened && setSaved(edit(opened)(next))}
        onClose={close}
      />
    </>
  );
}
