import { type FilledIn, rebaseFilledIn } from '@/components/criteria/rebase';
import { isEqual_OBJECT } from '@/utils/common';
import { rebaseList } from '@/utils/merge';
import { checkAnd_GetNumber } from '@/utils/numbers';

import { places, type RoundForm } from './round';
import type { RoundDocument } from './types';
import { isCounted, PASSED } from './verdict';

const filledIn: FilledIn<RoundForm> = {
  entries: [
    {
      // The verdict depends on the defect counts, so they are merged together.
      fields: ['defects', 'iKQ_KiemTra', 'soLuong_Mau', 'soLuong_KhongDat'],
      textOf: ({ defects, iKQ_KiemTra }) =>
        `${iKQ_KiemTra === PASSED ? 'Đạt' : 'Không đạt'}, lỗi phát hiện: ${defects.filter(isCounted).length}`,
    },
    {
      fields: ['noiKiemTra'],
      textOf: ({ noiKiemTra }) => `Nơi kiểm: ${places.find(({ id }) => id === noiKiemTra)?.name}`,
    },
    {
      fields: [
        'soLuong_Thung',
        'soLuong_Thung_LayKiem',
        'kh_SoThungLayKiem',
        'kichThuocThung_YC',
        'kichThuocThung_TT',
      ],
      textOf: round => `Thùng hàng: kiểm ${round.soLuong_Thung_LayKiem} / ${round.soLuong_Thung}`,
    },
    { fields: ['ghiChu'], textOf: ({ ghiChu }) => `Ghi chú "${ghiChu}"` },
    { fields: ['reportConfig'], textOf: ({ reportConfig }) => `Mô tả "${reportConfig.moTa}"` },
  ],
};

/**
 * Normalizes a form to what is loaded after saving, for comparisons: 0 becomes empty, except for
 * `soLuong_KhongDat`, and defects without a count aren't ticked.
 */
const asTold = (round: RoundForm): RoundForm => {
  const count = (typed: string) => String(checkAnd_GetNumber(typed) || '');
  return {
    ...round,
    soLuong_Mau: count(round.soLuong_Mau),
    soLuong_KhongDat: round.soLuong_KhongDat.trim() && String(checkAnd_GetNumber(round.soLuong_KhongDat)),
    soLuong_Thung: count(round.soLuong_Thung),
    soLuong_Thung_LayKiem: count(round.soLuong_Thung_LayKiem),
    defects: round.defects.map(defect => ({ ...defect, isError: isCounted(defect) })),
  };
};

const namesOf = (papers: readonly RoundDocument[]) => papers.map(({ ten_File }) => ten_File);
const isSamePaper = (one: RoundDocument, other: RoundDocument) => one.duongDan_File === other.duongDan_File;

/** Merges the user's corrections of a round into the version that is saved now. */
export function roundOnNewest(entered: RoundForm, versions: readonly RoundForm[], stored: RoundForm) {
  const newest = asTold(stored);
  // The back end changes the documents' URLs with each save, so the saved version is found by file names.
  const saved = versions.find(({ documents }) =>
    isEqual_OBJECT(namesOf(documents), namesOf(newest.documents)),
  );
  const storedAs = (paper: RoundDocument) =>
    newest.documents[saved?.documents.findIndex(other => isSamePaper(other, paper)) ?? -1] ?? paper;
  /**
   * Takes the defects' IDs and the documents' URLs from the saved version: the user can't change them, but the
   * request needs the current ones.
   */
  const asStored = (round: RoundForm): RoundForm => ({
    ...asTold(round),
    documents: round.documents.map(storedAs),
    defects: asTold(round).defects.map(defect => ({
      ...defect,
      kiemTra_HoanThien_ID:
        newest.defects.find(({ ma_Loi }) => ma_Loi === defect.ma_Loi)?.kiemTra_HoanThien_ID ?? 0,
    })),
  });
  const [own, known] = [asStored(entered), versions.map(asStored)];
  const { record, replaced } = rebaseFilledIn(own, known, newest, filledIn);
  const documents = rebaseList(
    own.documents,
    known.map(round => round.documents),
    newest.documents,
    isSamePaper,
  );
  return { round: { ...record, documents }, replaced };
}
