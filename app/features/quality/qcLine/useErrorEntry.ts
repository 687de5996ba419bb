import { useForm } from '@/components/hooks/useForm';
import { confirmDiscard } from '@/components/unsaved/confirmDiscard';
import { AppGlobals } from '@/notices/AppGlobals';
import type { PickedFile } from '@/platform/filePicker';
import { randomID } from '@/utils/ids';

import type { Position } from '../staffReports/types';
import { type Causes, noCauses } from './causes';
import { garmentsOf } from './config';
import { linesToSend } from './results';
import type { ChosenError, MaHangItem, QCLineConfig } from './types';
import type { Results } from './useResults';

/** A garment with errors, until the back end has stored it. */
export interface ErrorEntry {
  /** Empty while no garment is being recorded. */
  id: string;
  qrCode: string;
  image?: PickedFile;
  /** Whether the scanner took the photo, so that it belongs to the label and not to the defect. */
  showsLabel: boolean;
  chosen: ChosenError[];
  causes: Causes;
  machine?: Position;
  note: string;
}

const nothing: ErrorEntry = {
  id: '',
  qrCode: '',
  image: undefined,
  showsLabel: false,
  chosen: [],
  causes: noCauses,
  machine: undefined,
  note: '',
};

/** The entry after a label was scanned: the scanner's photo never replaces the user's own, which shows the defect. */
export const withLabel = (
  { image, showsLabel }: Pick<ErrorEntry, 'image' | 'showsLabel'>,
  qrCode: string,
  photo: PickedFile | undefined,
): Partial<ErrorEntry> => (image && !showsLabel ? { qrCode } : { qrCode, image: photo, showsLabel: true });

export function useErrorEntry(
  config: QCLineConfig | null,
  item: MaHangItem | undefined,
  results: Results | undefined,
) {
  const form = useForm(nothing, {
    about: config && garmentsOf(config),
    validate: ({ chosen }) => (chosen.length ? undefined : 'Chưa chọn lỗi nào'),
    send: ({ id, qrCode, image, chosen, causes, machine, note }) =>
      results?.noteErrors(
        {
          qrCode,
          image,
          chosen,
          errorNote: note.trim(),
          soTheTaiSan: machine?.soTheTaiSan,
          tenMaHang: item?.maHang ?? '',
          errors: linesToSend(
            chosen,
            causes.solutions.map(({ id_NguyenNhan, id_GiaiPhap }) => ({ id_NguyenNhan, id_GiaiPhap })),
          ),
        },
        // Clears the form, unless the user has started with another garment meanwhile.
        () => form.setSaved(held => (held.id === id ? nothing : {})),
      ),
    matters: ({ image, chosen, causes, machine, note }) =>
      Boolean(image || chosen.length || causes.causes.length || machine || note.trim()),
  });
  const { value, change, reset, unsaved, sending, unconfirmed } = form;
  return {
    ...form,
    isOpen: value.id !== '',
    start: () => change({ ...nothing, id: randomID() }),
    /** Asks before the input is discarded. */
    leave: () => {
      if (sending) return AppGlobals.showToast({ type: 'info', text1: 'Đang gửi kết quả, vui lòng chờ' });
      confirmDiscard(unsaved, reset, unconfirmed !== undefined);
    },
  };
}

export type ErrorForm = ReturnType<typeof useErrorEntry>;
