/*
 * Lets the user put together a report choice in a filter sheet. One request brings the kinds,
 * branches, customers and laboratories on offer. The sheet hands a draft to the fields, and each
 * of them changes its own part of it. Choosing a kind goes through withKind, which also drops
 * filters that kind doesn't take, and takes decides which fields are drawn. On applying, the
 * parent gets the draft with the full entry of its kind.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { ChoiceField } from '@/components/select/ChoiceField';

import { PeriodChoice } from './PeriodChoice';
import { type ReportChoice, takes, withKind } from './reports';
import { getDS_Config } from './requests';
import type { Choice } from './types';

interface Props {
  visible: boolean;
  onClose: () => void;
  /**
   * Its kind may hold little more than an ID, so chips are matched by ID and not by object.
   */
  value: ReportChoice;
  onApply: (choice: ReportChoice) => void;
}

/**
 * Shared by the customer and laboratory fields, whose entries both have ID and TenDanhMuc.
 * Branches have maChiNhanh and tenChiNhanh instead, and so bring their own functions.
 */
const entry = { idOf: ({ ID }: Choice) => ID, textOf: ({ TenDanhMuc }: Choice) => TenDanhMuc };

/** Which report is to be built; its kind decides what else can be chosen. */
export function ReportFilter({ onApply, ...props }: Props) {
  // The result is also passed to the chips and the fields as read, since they all depend on this
  // one request.
  const read = useFetch(getDS_Config(), { reloads: false });
  const offered = read.data?.results;
  // Empty until the response is there. Both the chips and the lookup on applying use this list, so
  // an ID offered as a chip can be found again.
  const kinds = offered?.ds_BaoCao ?? [];
  return (
    <FilterSheet<ReportChoice>
      {...props}
      title="Lập báo cáo"
      // A saved report has only the ID of its kind, so the full entry is looked up.
      onApply={choice => onApply({ ...choice, kind: kinds.find(({ ID }) => ID === choice.kind?.ID) })}
      validate={({ kind }) => (kind ? undefined : 'Vui lòng chọn loại báo cáo')}
    >
      {(draft, change) => (
        <>
          <ChoiceChips
            label="Loại báo cáo"
            entries={kinds.map(({ ID: id, TenDanhMuc: name }) => ({ id, name }))}
            read={read}
            isChosen={id => id === draft.kind?.ID}
            onPress={id =>
              change(
                withKind(
                  draft,
                  kinds.find(({ ID }) => ID === id)!,
                ),
              )
            }
          />
          <PeriodChoice
            month={draft.month}
            year={draft.year}
            onMonth={month => change({ month })}
            onYear={year => change({ year })}
          />
          {takes.branch(draft.kind) && (
            <ChoiceField
              idOf={({ maChiNhanh }) => maChiNhanh}
              textOf={({ tenChiNhanh }) => tenChiNhanh}
              label="Chi nhánh"
              placeholder="Tất cả"
              items={offered?.ds_ChiNhanh}
              read={read}
              value={draft.branch}
              onChange={branch => change({ branch })}
              onClear={() => change({ branch: undefined })}
            />
          )}
          {takes.customer(draft.kind) && (
            <ChoiceField
              {...entry}
              label="Khách hàng đặc biệt"
              placeholder="Tất cả"
              items={offered?.ds_KhachHang_DacBiet}
              read={read}
              value={draft.customer}
              onChange={customer => change({ customer })}
              onClear={() => change({ customer: undefined })}
            />
          )}
          {takes.room(draft.kind) && (
            <ChoiceField
              {...entry}
              label="Phòng lab"
              placeholder="Tất cả"
              items={offered?.ds_RoomLab}
              read={read}
              value={draft.room}
              onChange={room => change({ room })}
              onClear={() => change({ room: undefined })}
            />
          )}
        </>
      )}
    </FilterSheet>
  );
}
