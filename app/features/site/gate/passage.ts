import { type Direction, type LyDoItem, type NewPassage, TYPE_INOUT } from './types';

/** What is entered at the gate. */
export interface PassageForm {
  status?: Direction;
  gate?: { qrCode: string; name: string; scannedAt: string };
  reason?: LyDoItem;
  /** The typed reason; used only if "Khác" (other) is chosen. */
  other: string;
}

export const isOther = ({ name }: LyDoItem) => name.toUpperCase() === 'KHÁC';

/** Adds "Khác" (other), which isn't in the back end's list. */
export const withOther = (reasons: readonly LyDoItem[]): LyDoItem[] => [
  ...reasons,
  { id: 1000, name: 'Khác' },
];

/**
 * The chosen reason as found in the current list: it may have been chosen before the back end's list was
 * loaded.
 */
export const chosenOf = (reasons: readonly LyDoItem[], chosen: LyDoItem | undefined) =>
  chosen &&
  (reasons.find(({ id, name }) => id === chosen.id && name === chosen.name) ??
    reasons.findLast(({ name }) => name === chosen.name));

/** Error message if the passage can't be recorded yet. */
export function refusalOf({ status, reason, other }: PassageForm): string | undefined {
  if (status !== TYPE_INOUT.OUT) return undefined;
  if (!reason) return 'Bạn chưa chọn lý do ra ngoài';
  return isOther(reason) && !other.trim() ? 'Bạn chưa nhập lý do khác' : undefined;
}

export function passageOf({ status, gate, reason, other }: PassageForm): NewPassage | undefined {
  if (!status || !gate) return undefined;
  const { qrCode } = gate;
  if (status === TYPE_INOUT.IN || !reason) return { qrCode, lyDo: '', status };
  return { qrCode, lyDo: isOther(reason) ? `Khác: ${other}` : reason.name.trim(), status };
}
