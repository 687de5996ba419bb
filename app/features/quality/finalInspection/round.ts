import { isNullOrEmpty } from '@/utils/common';
import { checkAnd_GetNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';
import { rounded } from '@/utils/rounding';

import { readConfig } from './checklist';
import type {
  InspectionRoundEntry,
  PreFinalDefect,
  ReportConfig,
  RoundDetail,
  RoundDocument,
  SampleSizeReply,
  StoredDefect,
} from './types';
import { defectsOf, PASSED, storedVerdict, verdictOf } from './verdict';

/** Where a shipment can be inspected. */
export const places = [
  { id: 1, name: 'Tại xưởng' },
  { id: 2, name: 'Tại kho' },
];

/** A round as it is filled in; numbers are texts, as they are typed. */
export interface RoundForm {
  defects: PreFinalDefect[];
  iKQ_KiemTra: number;
  soLuong_Mau: string;
  soLuong_KhongDat: string;
  noiKiemTra: number;
  soLuong_Thung: string;
  soLuong_Thung_LayKiem: string;
  kh_SoThungLayKiem: string;
  kichThuocThung_YC: string;
  kichThuocThung_TT: string;
  ghiChu: string;
  reportConfig: ReportConfig;
  documents: RoundDocument[];
}

const typed = (count: number | undefined) => (count === undefined ? '' : String(count));
/** The back end saves an empty number as 0. */
const cartons = (count: number | undefined) => String(count || '');

/** The place of the round on display, where the next one begins too. */
export const placeOf = ({ Load_DuLieu }: RoundDetail) => Load_DuLieu.at(0)?.noiKiemTra ?? places[0].id;

/** The round on display, to be corrected. */
export const storedForm = (detail: RoundDetail): RoundForm | undefined => {
  const round = detail.Load_DuLieu.at(0);
  return (
    round && {
      defects: defectsOf(detail.LoadDuLieu_Loi),
      iKQ_KiemTra: storedVerdict(round),
      soLuong_Mau: typed(round.soLuong_Mau),
      soLuong_KhongDat: typed(round.soLuong_KhongDat),
      noiKiemTra: placeOf(detail),
      soLuong_Thung: cartons(round.soLuong_Thung),
      soLuong_Thung_LayKiem: cartons(round.soLuong_Thung_LayKiem),
      kh_SoThungLayKiem: round.kh_SoThungLayKiem,
      kichThuocThung_YC: round.kichThuocThung_YC,
      kichThuocThung_TT: round.kichThuocThung_TT,
      ghiChu: round.ghiChu,
      reportConfig: readConfig(detail.LoadReportConfig),
      documents: detail.Load_TaiLieu,
    }
  );
};

/** Form values of a new round: place, description and checklist are copied from the round on the screen. */
export const newForm = (
  detail: RoundDetail,
  defects: StoredDefect[],
  sample: SampleSizeReply,
): RoundForm => ({
  defects: defectsOf(defects),
  iKQ_KiemTra: PASSED,
  soLuong_Mau: typed(sample.num_SLLayKiem),
  soLuong_KhongDat: '0',
  noiKiemTra: placeOf(detail),
  soLuong_Thung: '',
  soLuong_Thung_LayKiem: '',
  kh_SoThungLayKiem: '',
  kichThuocThung_YC: '',
  kichThuocThung_TT: '',
  ghiChu: '',
  reportConfig: readConfig(detail.LoadReportConfig),
  documents: [],
});

/** Other counts give another verdict, which the inspector can still overrule. */
export const withDefect = (
  { defects: held }: RoundForm,
  next: PreFinalDefect,
  sample: SampleSizeReply,
): Partial<RoundForm> => {
  const defects = held.map(defect => (defect.ma_Loi === next.ma_Loi ? next : defect));
  return { defects, iKQ_KiemTra: verdictOf(defects, sample) };
};

/** What the sample tells: the pieces that passed, and the rate of the others in percent. */
export function sampleFigures({
  soLuong_Mau,
  soLuong_KhongDat,
}: Pick<RoundForm, 'soLuong_Mau' | 'soLuong_KhongDat'>) {
  const [taken, failed] = [soLuong_Mau, soLuong_KhongDat].map(checkAnd_GetNumber);
  return {
    soLuong_Dat: Math.max(taken - failed, 0),
    tyLe_Loi: taken ? rounded((failed / taken) * 100, 2) : 0,
  };
}

/**
 * Message before a round is saved: an error that prevents saving, or a question that the user has to confirm.
 */
interface Hurdle {
  title: string;
  message: string;
  asks?: boolean;
}

export function hurdlesOf(
  round: RoundForm,
  { planned, shipped, day }: { planned: number; shipped: number; day: string },
): Hurdle[] {
  const exceeds = (count: string, most: string) =>
    !isNullOrEmpty(count) && !isNullOrEmpty(most) && Number(count) > Number(most);
  const hurdles: [stands: boolean, hurdle: Hurdle][] = [
    [
      isNullOrEmpty(round.soLuong_KhongDat),
      { title: 'Thông báo', message: 'Chưa nhập số lượng sản phẩm không đạt!' },
    ],
    [
      planned < shipped,
      {
        title: 'Thông báo',
        message: 'Số lượng xuất nhiều hơn số lượng theo kế hoạch. Bạn có muốn tiếp tục lưu không?',
        asks: true,
      },
    ],
    [
      exceeds(round.soLuong_KhongDat, round.soLuong_Mau || '0'),
      { title: 'Cảnh báo', message: 'Số lượng không đạt không được nhiều hơn số lượng kiểm.' },
    ],
    [
      exceeds(round.soLuong_Thung_LayKiem, round.soLuong_Thung),
      { title: 'Cảnh báo', message: 'Số lượng thùng kiểm không được lớn hơn tổng số thùng.' },
    ],
    [
      true,
      {
        title: 'Hỏi',
        message: `Bạn có chắc chắn với kết quả không?\nKết quả: ${round.iKQ_KiemTra === PASSED ? 'Đạt' : 'Không đạt'}`,
        asks: true,
      },
    ],
    [isNullOrEmpty(round.reportConfig.moTa), { title: 'Lỗi', message: 'Bạn chưa nhập dữ liệu báo cáo lỗi' }],
    [!day, { title: 'Lỗi', message: 'Không lấy được thông tin ngày kiểm' }],
  ];
  return hurdles.filter(([stands]) => stands).map(([, hurdle]) => hurdle);
}

/** Only the newest round can be changed. */
export const validateEdit = (rounds: number, { lanKiemTra }: Pick<InspectionRoundEntry, 'lanKiemTra'>) =>
  rounds > lanKiemTra && phrase`Đã có kiểm tra lần ${rounds}, không được sửa lần kiểm ${lanKiemTra}`;
export const validateDelete = (rounds: number, { lanKiemTra }: Pick<InspectionRoundEntry, 'lanKiemTra'>) =>
  rounds > lanKiemTra && phrase`Đã có lần kiểm ${rounds}, không xóa được lần kiểm ${lanKiemTra}`;

/** If entries are allowed for one day back, it is two on Mondays, as Sunday is no working day. */
export const entryDays = (soNgay: number, isMonday: boolean) => soNgay + Number(soNgay === 1 && isMonday);
