import { type Direction, type LyDoItem, type NewPassage, TYPE_INOUT } from './types';

/** What is entered at the gate. */
export interface PassageForm {
  status?: Direction;
  gate?: { qrCode: string; name: string; scannedAt: string };
  reason?: LyDoItem;
  /** The typed reason, for "Khác" alone. */
  other: string;
}

export const isOther = ({ name }: LyDoItem) => name.toUpperCase() === 'KHÁC';

/** The back end's reasons; it leaves it to the app to offer another one. */
export const withOther = (reasons: readonly LyDoItem[]): LyDoItem[] => [
  ...reasons,
  { id: 1000, name: 'Khác' },
];

/** The chosen reason among those that are offered by now: it can have been chosen before they came. */
export const chosenOf = (reasons: readonly LyDoItem[], chosen: LyDoItem | undefined) =>
  chosen &&
  (reasons.find(({ id, name }) => id === chosen.id && name === chosen.name) ??
    reasons.findLast(({ name }) => name === chosen.name));

/** Why it can't be recorded yet. */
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
