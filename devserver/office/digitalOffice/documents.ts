/*
 * Holds the catalogues of the digital office and generates its demo documents. A document's kind,
 * type, sender, office and texts all follow from one number, and its times are set relative to
 * today. Each document starts with one approved step of its sender, and makeDocuments may add a
 * second step for the manager. The documents refer to the catalogues by ID, so these lists and the
 * generator have to change together.
 */
import { clerk, customers, departments, headOffice, items, people, type Person, units } from '../../company';
import { day, pick, times } from '../../demo';

/** The kinds of documents, as the digital office counts them. */
export const sources = [
  { ID: 1, TenDanhMuc: 'Văn bản đến', TenVietTat: 'VBĐ', ThuTu: 1 },
  { ID: 2, TenDanhMuc: 'Văn bản đi', TenVietTat: 'VBD', ThuTu: 2 },
  { ID: 3, TenDanhMuc: 'Văn bản nội bộ', TenVietTat: 'VBNB', ThuTu: 3 },
  { ID: 4, TenDanhMuc: 'Văn bản mẫu', TenVietTat: 'VBM', ThuTu: 4 },
];

/**
 * IDs come from the position in the list, so 'Hợp đồng' gets 3. Inserting a name in the middle
 * would shift the IDs after it.
 */
export const types = ['Công văn', 'Tờ trình', 'Hợp đồng', 'Quy trình', 'Biên bản'].map(
  (TenDanhMuc, index) => ({ ID: index + 1, TenDanhMuc, TenVietTat: TenDanhMuc, ThuTu: index + 1 }),
);

/** Head office, branches and their departments. */
export const offices = [headOffice, ...units]
  .map(({ donViID, donViID_Cha, tenDonVi, tenTat }, index) => ({
    ID: donViID,
    TenBoPhan: tenDonVi,
    TenVietTat: tenTat,
    ThuTu: index,
    idCapCha: donViID_Cha || null,
  }))
  .concat(
    departments.map(({ phongBanID, donViID, tenPhongBan, maBoPhan }, index) => ({
      ID: 1000 + phongBanID,
      TenBoPhan: tenPhongBan,
      TenVietTat: maBoPhan,
      ThuTu: index,
      idCapCha: donViID,
    })),
  );

/** Titles and summaries of the documents of each kind. */
const subjects: [title: string, summary: string][][] = [
  [
    ['Thông báo lịch kiểm tra an toàn lao động', 'Đoàn kiểm tra làm việc tại xưởng trong hai ngày.'],
    ['Yêu cầu bổ sung chứng từ xuất khẩu', 'Hồ sơ lô hàng còn thiếu chứng nhận xuất xứ.'],
    ['Thư mời họp tổng kết đơn hàng với khách', 'Khách hàng mời dự họp đánh giá chất lượng và tiến độ.'],
  ],
  [
    ['Phúc đáp khách hàng về kế hoạch giao hàng', 'Xác nhận ngày giao của các mã hàng đang may.'],
    ['Đề nghị gia hạn thời gian nộp báo cáo', 'Xin nộp báo cáo lao động chậm một tuần.'],
  ],
  [
    ['Tờ trình mua bổ sung máy vắt sổ', 'Chuyền may 5 cần thêm bốn máy cho mã hàng áo khoác.'],
    ['Đề xuất tăng ca cuối tuần', 'Hai chuyền may cần tăng ca để kịp lịch xuất hàng.'],
    ['Biên bản họp cải tiến chuyền may', 'Các tổ thống nhất đổi cách xếp bán thành phẩm.'],
  ],
  [
    ['Quy trình xử lý kim gãy', 'Bản mẫu dùng chung cho mọi chuyền may.'],
    ['Biểu mẫu bàn giao ca', 'Thay cho biểu mẫu cũ từ đầu tháng sau.'],
  ],
];

/**
 * One person's turn in the approval of a document.
 */
export interface Step {
  person: Person;
  /**
   * Null while the person has yet to decide.
   */
  ThoiGianDuyet: string | null;
  /**
   * False both before a decision and after a rejection, so read ThoiGianDuyet first to tell the
   * two apart.
   */
  isDuyet: boolean;
}

const document = (number: number) => {
  const { ID: ID_Nguon, TenDanhMuc: TenNguon } = pick(sources, number);
  // The rows of subjects follow the order of the source IDs, so a new kind needs its own row
  // there. The shift changes the title index once in four numbers: 4 to 7 all use 1.
  const [title, summary] = pick(subjects[ID_Nguon - 1], number >> 2);
  const sender = clerk(number);
  // Departments have 1000 added to their ID in offices. The assertion holds as long as the
  // sender's department is among departments.
  const office = offices.find(({ ID }) => ID === 1000 + sender.phongBanID)!;
  const type = pick(types, number);
  return {
    ID: number,
    ID_Nguon,
    TenNguon,
    idBoPhan: office.ID,
    idLoaiVanBan: type.ID,
    TenVanBan: `${title} ${pick(items, number).maHang}`,
    TrichYeu: summary,
    LoaiVanBan: type.TenDanhMuc,
    BoPhanGui: ID_Nguon === 1 ? pick(customers, number) : office.TenBoPhan,
    // Some external documents have no sender.
    NhanVienGui: number % 8 === 0 ? null : sender.hoTen,
    ThoiGianGui: day(-(number >> 1), 9 + (number % 7)),
    SoVanBan: `${String(400 - number).padStart(3, '0')}/${pick(sources, number).TenVietTat}`,
    HanXuLy: null as string | null,
    GhiChu: null as string | null,
    steps: [{ person: sender, ThoiGianDuyet: day(-(number >> 1), 8), isDuyet: true }] as Step[],
  };
};

/**
 * Derived from the generator, where the casts on HanXuLy, GhiChu and steps keep the types wide
 * enough for later changes.
 */
export type Document = ReturnType<typeof document>;

/** Generates documents: some wait for the manager's decision, some she has decided on. */
export function makeDocuments(): Document[] {
  // The manager is whoever stands first in people.
  const [manager] = people;
  return times(70, number => {
    const made = document(number);
    // A multiple of five, such as 10, leaves the manager with an open step.
    if (number % 5 === 0) made.steps.push({ person: manager, ThoiGianDuyet: null, isDuyet: false });
    // Number 6 was sent three days ago and decided two days ago, as a rejection because 6 % 3 is
    // 0; number 11 is approved, as 11 % 3 is 2. Remainders 2 to 4 add no step for the manager.
    if (number % 5 === 1)
      made.steps.push({
        person: manager,
        ThoiGianDuyet: day(-(number >> 1) + 1, 10),
        isDuyet: number % 3 > 0,
      });
    return made;
  });
}
