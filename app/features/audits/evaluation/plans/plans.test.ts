/*
 * Checks the rules of the plans area without rendering a screen: the buttons for documents, the
 * rights per group, the filter for faults, and the matching of lists to the fields of a new plan.
 * The features are started once beforehand, as the rights are read from the app's store. The test
 * of rights puts its codes into that store itself.
 */
import { startFeatures } from '@/features';
import { AppStore } from '@/store/AppStore';
import dayjs from '@/utils/dates';

import { auditPlan } from '../../auditPlans/types';
import { EvaluationSlice } from '../slice';
import { ALL, isShown } from './caps';
import { choicesOf, planAbout } from './choices';
import { documentButtons } from './documents';
import { rightsOf } from './groups';

beforeAll(startFeatures);

test.each<[days: number, plan: number, result: number, buttons: string[]]>([
  [0, 4, 0, ['Cập nhật HS', 'Trình duyệt HS']],
  [-1, 4, 0, []],
  [1, 4, 1, ['Cập nhật HS', 'Đánh giá HS', 'Phê duyệt KQ']],
  [-1, 4, 1, ['Đánh giá HS', 'Phê duyệt KQ']],
  [-1, 7, 4, ['Huỷ PD KQ']],
  [1, 1, 0, []],
])(
  'documents of a plan that begins in %i days, states %i and %i',
  (days, trangThaiKeHoach, result, labels) => {
    // Counted from the start of today, so 0 means today and -1 yesterday, at whatever hour the
    // test runs.
    const plan = {
      ...auditPlan,
      trangThaiKeHoach,
      trangThaiThucTe: result,
      ngayBatDau: dayjs().startOf('day').add(days, 'day').toISOString(),
    };
    // One flag sets both rights, so the second call shows that no button is offered without them.
    const labelsFor = (update: boolean) =>
      documentButtons(plan, { update, approve: update }).map(({ label }) => label);
    expect([labelsFor(true), labelsFor(false)]).toEqual([labels, []]);
  },
);

test('allows nothing in a group without a right to it, and no approvals for the labour union', () => {
  const hold = (...permissions: string[]) =>
    AppStore.dispatch(EvaluationSlice.actions.updateEvaluationState({ permissions }));
  // None of these gives a right to a group: '404ID' only shows the social area, '4061ID' is for
  // faults, and '0405ID' merely contains a valid code, which would pass if codes were compared in
  // part.
  hold('404ID', '4061ID', '0405ID');
  expect([1, 3, 5, 6, 7].map(rightsOf).filter(({ update, approve }) => update || approve)).toEqual([]);
  // This single code covers groups 1, 5 and 6, but not 3, which asks for other codes; 7 isn't a
  // group at all.
  hold('4050ID');
  const social = { update: true, approve: true, unapproved: false, whole: true };
  const none = { update: false, approve: false, unapproved: false, whole: true };
  expect([1, 3, 5, 6, 7].map(rightsOf)).toEqual([
    ...[social, none, social],
    { ...social, approve: false, unapproved: true },
    none,
  ]);
});

test('filters faults by who found them and who has to fix them', () => {
  const caps = [
    { idDonViDG: 59, loaiDanhGia: 0 },
    { idDonViDG: 58, loaiDanhGia: 1 },
  ];
  // Returns the positions of the faults shown; `flatMap` drops the empty arrays but keeps position
  // 0.
  const places = (auditor: number, kind: number) =>
    caps.flatMap((cap, index) => (isShown(cap, auditor, kind) ? index : []));
  // Unit 59 has only a fault of kind 0, so auditor 2 together with kind 1 finds nothing.
  expect([places(ALL, ALL), places(1, ALL), places(2, ALL), places(2, 1), places(ALL, 0)]).toEqual([
    ...[[0, 1], [1], [0], [], [0]],
  ]);
});

test('whatever the lists for a new plan are called, they are known by the ids of their rows', () => {
  // The branch row has an `id` besides its `donViID`. It must still count as a branch, which works
  // because `donViID` is asked for before `id`. The folders have an `id` too, but are left out by
  // name. An empty list has no row to be known by, so its field gets no items.
  const reply = {
    thuMuc_TaiLieu: [{ idThuMuc: 1, tenThuMuc: 'Hợp đồng', id: 1 }],
    ds_CN: [{ id: 9, donViID: 'L01', tenDonVi: 'Bình Minh' }],
    ds_DG: [{ donViDGID: 58, tenDonViDG: 'TNXH' }],
    ds_Loai: [{ id: 0, tenLoai: 'Nội bộ' }],
    ds_Vendor: [],
  };
  const choices = choicesOf({
    data: reply,
    state: 'loaded',
    reload: () => {},
    change: () => {},
    requestKey: '',
  });
  expect(choices.map(({ items }) => items?.map(({ name }) => name))).toEqual([
    ...[['Bình Minh'], [], [], ['TNXH'], [], ['Nội bộ']],
  ]);
  // Takes the first option of each field. The kind with ID 0 has to survive as a real value, while
  // the vendor, for whom there is no option, becomes null.
  const chosen = Object.fromEntries(choices.map(({ key, items }) => [key, items?.[0]?.id]));
  expect(planAbout(chosen)).toMatchObject({ donViID: 'L01', vendorID: null, donViDG_ID: 58, loaiDanhGia: 0 });
});
