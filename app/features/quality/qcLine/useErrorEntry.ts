import { useForm } from '@/components/hooks/useForm';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import type { PickedFile } from '@/platform/filePicker';
import { randomID } from '@/utils/ids';

import { type Causes, noCauses } from './causes';
import { linesToSend } from './results';
import type { ChosenError, MaHangItem, TaiSanItem } from './types';
import type { Results } from './useResults';

/** A garment with errors, until the back end has stored it. */
export interface ErrorEntry {
  /** None while no garment is being noted. */
  id: string;
  qrCode: string;
  image?: PickedFile;
  chosen: ChosenError[];
  causes: Causes;
  machine?: TaiSanItem;
  note: string;
}

const nothing: ErrorEntry = {
  id: '',
  qrCode: '',
  image: undefined,
  chosen: [],
  causes: noCauses,
  machine: undefined,
  note: '',
};

export function useErrorEntry(item: MaHangItem | undefined, results: Results | undefined) {
  const form = useForm(nothing, {
    refuse: ({ chosen }) => (chosen.length ? undefined : 'Chưa chọn lỗi nào'),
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
        // Another garment may be in hand by then.
        () => form.change(held => (held.id === id ? nothing : {})),
      ),
  });
  const { value, change } = form;
  return {
    ...form,
    isOpen: value.id !== '',
    start: () => change({ ...nothing, id: randomID() }),
    /** What was noted isn't thrown away by a slip. */
    leave: async () => {
      if (form.sending) return AppGlobals.showToast({ type: 'info', text1: 'Đang gửi sản phẩm này' });
      const isNoted = value.chosen.length > 0 || value.note.trim() !== '';
      const question = 'Những lỗi đã chọn của sản phẩm này sẽ mất.';
      if (!isNoted || (await dialogs.ask('Bỏ sản phẩm này?', question, ['Bỏ', 'Ghi tiếp']))) change(nothing);
    },
  };
}

export type ErrorForm = ReturnType<typeof useErrorEntry>;
