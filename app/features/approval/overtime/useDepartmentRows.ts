import { useState } from 'react';

import { useLoad } from '@/components/hooks/useLoad';
import { useReloadListener } from '@/components/hooks/useReloadListener';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';

import { asWritten, type OTDepartmentDraft, type OTForm } from './form';
import {
  addDepartment,
  deleteDepartment,
  getOTDepartments,
  loadOTDepartments,
  updateDepartment,
} from './requests';
import type { OTDepartment, PhongBanItem } from './types';

/**
 * The department rows of a form, and the one that is open in the dialog. `storedIn` is the ID of the saved
 * request that has these rows: each change is then saved immediately. Without it, the rows are saved with the
 * form.
 */
export function useDepartmentRows(
  form: OTForm,
  change: (changed: (held: OTForm) => Partial<OTForm>) => void,
  storedIn: number | undefined,
) {
  const [row, setRow] = useState<OTDepartmentDraft>();
  const [openings, setOpenings] = useState(0);
  const [departmentsOf, setDepartmentsOf] = useState<Record<number, PhongBanItem[]>>({});
  const { donViID = 0, departments } = form;
  const written = storedIn === undefined ? undefined : asWritten(storedIn, form);

  const open = (opened: OTDepartmentDraft) => {
    setRow(opened);
    setOpenings(openings + 1);
  };
  const close = () => setRow(undefined);
  const read = useLoad(
    row && !departmentsOf[donViID]
      ? loadOTDepartments(donViID, list => setDepartmentsOf(held => ({ ...held, [donViID]: list })))
      : undefined,
    { reloads: false },
  );

  // A change that failed may have been saved anyway, so the rows are reloaded.
  const reload = () =>
    dispatch(getOTDepartments(storedIn!, reply => change(() => ({ departments: reply.departments }))));
  // The reload covers the form, as its response would remove a row that is added meanwhile. So there is none after
  // each return from another app.
  useReloadListener(({ away }) => {
    if (away === Infinity) reload();
  }, storedIn !== undefined);

  const changeRows = (next: (rows: OTDepartment[]) => OTDepartment[]) => {
    close();
    change(held => ({ departments: next(held.departments) }));
  };

  /** Returns the action that saves the row, or nothing if the row is saved with the form. */
  const save = (next: OTDepartment, known: readonly OTDepartment[]) => {
    const old = departments.find(({ phongBanID }) => phongBanID === row?.phongBanID);
    // If the user taps twice while the dialog is closing, the row has already been added.
    const isIt = ({ phongBanID }: PhongBanItem) => [old?.phongBanID, next.phongBanID].includes(phongBanID);
    const put = () =>
      changeRows(rows => (rows.some(isIt) ? rows.map(held => (isIt(held) ? next : held)) : [...rows, next]));
    if (!written) return void put();

    const done = (text: string) => () => {
      put();
      AppGlobals.showToast({ type: 'success', text1: text });
    };
    const { addDepartmentSuccess, updateDepartmentSuccess } = Strings.screens.Approval;
    if (!old) return addDepartment(written, next, done(addDepartmentSuccess));
    if (old.phongBanID === next.phongBanID)
      return updateDepartment(written, next, known, done(updateDepartmentSuccess));
    // Adds first, then deletes: a failure in between leaves a visible extra department, and loses none.
    return addDepartment(written, next, () => {
      close();
      dispatch(deleteDepartment(written, old.phongBanID, done(updateDepartmentSuccess)));
    });
  };

  const remove = async ({ phongBanID }: PhongBanItem) => {
    const text = 'Xác nhận xoá phòng ban không làm thêm giờ?';
    if (!(await dialogs.ask('Xoá phòng ban', text, ['Xoá', 'Huỷ']))) return;
    const drop = () => changeRows(rows => rows.filter(held => held.phongBanID !== phongBanID));
    if (!written) return drop();
    dispatch(deleteDepartment(written, phongBanID, drop));
  };

  const isTaken = ({ phongBanID }: PhongBanItem) =>
    phongBanID !== row?.phongBanID && departments.some(held => held.phongBanID === phongBanID);
  return {
    row,
    /** Key of the dialog: if it is reopened while still closing, it must not keep the previous input. */
    openings,
    /** Departments to choose from; `undefined` until loaded. */
    choices: departmentsOf[donViID]?.filter(department => !isTaken(department)),
    read,
    open,
    close,
    save,
    remove,
  };
}
