/*
 * Serves the internal documents of the company: a searchable list, details, PDFs and attachments.
 * The documents are generated from their ids and kept in one set of records, which documentsOf
 * also offers to other code. PDFs are made on request from a document's fields, so no files are
 * stored. Attachment ids carry both the document's id and the position in the attachment list, and
 * the download route takes them apart again.
 */
import type * as app from '@/features/office/document/requests';

import { type Area, type ReplyTo, shared } from '../../area';
import { clerk } from '../../company';
import { day, pick, times } from '../../demo';
import { Refusal, sendFile } from '../../http';
import { makePdf } from '../../pdf';
import { matchesSearch, part, records } from '../../records';

/**
 * Documents per page of the list; the client can't choose another size.
 */
const PAGE = 20;

/**
 * These entries are reused for later documents, and the summary then gets an edition number.
 */
const subjects: [kind: string, group: string, summary: string, text: string][] = [
  [
    'Thông báo',
    'Nhân sự',
    'Lịch nghỉ lễ và làm bù quý I',
    'Toàn thể người lao động được nghỉ theo lịch kèm theo. Các chuyền có đơn hàng gấp làm bù vào thứ bảy liền trước.',
  ],
  [
    'Quyết định',
    'Tiền lương',
    'Điều chỉnh mức thưởng năng suất 12/2026 của các chuyền may',
    'Mức thưởng năng suất được tính theo tỷ lệ hoàn thành kế hoạch ngày, chốt vào cuối mỗi tháng và trả cùng kỳ lương.',
  ],
  [
    'Quy định',
    'Chất lượng',
    'Quy định kiểm tra kim gãy và lưu mẫu kim tại chuyền',
    'Khi kim gãy, công nhân dừng máy, tìm đủ mảnh kim và giao cho tổ trưởng trước khi nhận kim mới.',
  ],
  [
    'Kế hoạch',
    'An toàn',
    'Diễn tập phòng cháy chữa cháy toàn công ty',
    'Buổi diễn tập diễn ra trong giờ làm việc. Khi có còi báo, mọi người rời xưởng theo lối thoát gần nhất và tập trung tại sân trước.',
  ],
  [
    'Hướng dẫn',
    'Kỹ thuật',
    'Hướng dẫn bảo quản vải co giãn trước khi trải',
    'Vải co giãn được xả và để nghỉ ít nhất 24 giờ, không xếp chồng quá năm cây, tránh ánh nắng trực tiếp.',
  ],
];

/**
 * Higher ids mean older documents: id 7 is dated 14 days back and numbered 233, from 240 - 7.
 */
const document = (id: number) => {
  const [loaiVanBan, nhomVanBan, trichYeu, text] = pick(subjects, id - 1);
  // With five subjects, ids 1 to 5 are edition 1 and keep the plain summary, while id 7 gives 2
  // and adds '(lần 2)'.
  const edition = Math.ceil(id / subjects.length);
  return {
    id,
    soVB: `${String(240 - id).padStart(3, '0')}/${loaiVanBan === 'Quyết định' ? 'QĐ' : 'TB'}-QEL`,
    ngayVB: day(-id * 2),
    loaiVanBan,
    nhomVanBan,
    noiBanHanh1: pick(['Phòng Nhân sự', 'Ban giám đốc', 'Phòng Quản lý chất lượng'], id),
    nguoiXuLy: clerk(id).hoTen,
    doKhan: pick(['Thường', 'Thường', 'Khẩn'], id),
    trichYeu: edition > 1 ? `${trichYeu} (lần ${edition})` : trichYeu,
    text,
  };
};

type Document = ReturnType<typeof document>;

/**
 * Content for both the document's own PDF and its PDF attachments, which therefore read the same.
 */
const pagesOf = ({ trichYeu, text, soVB, noiBanHanh1, nguoiXuLy }: Document) => [
  [trichYeu, `Số ${soVB}`, text, `Nơi ban hành: ${noiBanHanh1}.`],
  ['Phụ lục', 'Các phòng ban phổ biến nội dung này đến từng chuyền, tổ.', `Người chủ trì: ${nguoiXuLy}.`],
];

/** Attachments of the documents. The file of the last one is lost. */
const attachments = ['Văn bản đã ký.pdf', 'Biểu mẫu đăng ký.docx', 'Phụ lục cũ.pdf'];
/**
 * An index in attachments, not a file id, so it has to follow when that list is reordered.
 */
const LOST = 2;

/**
 * Id 4 has all three attachments, with file ids 40 to 42; id 5 has only 50, and id 6 has none. The
 * last digit holds the index, which limits the list to ten names.
 */
const filesOf = ({ id }: Document) =>
  attachments
    .slice(0, id % 3 === 1 ? 3 : id % 3 === 2 ? 1 : 0)
    .map((tenTaiLieu, index) => ({ id: id * 10 + index, tenTaiLieu }));

const sample = [
  ['Báo cáo sản lượng tháng', 'Chuyền may 1: 12.400 sản phẩm.', 'Chuyền may 2: 11.850 sản phẩm.'],
  ['Ý kiến của quản đốc', 'Khoanh những điểm cần làm rõ và ghi chú bên lề.'],
  ['Phụ lục', 'Số liệu chi tiết theo ngày có trong báo cáo của từng chuyền.'],
];

/**
 * The number that times passes on becomes the id of the document.
 */
export const documentsOf = shared(() =>
  records(times(52, document), 'id', 'VBNB_404', 'Không tìm thấy văn bản'),
);

export const internalDocuments: Area = accounts => {
  const documents = documentsOf(accounts);
  return {
    open: {
      // Sample document for testing the PDF annotations.
      'GET /office_files/vbnb/mau-bao-cao.pdf': async ({ headers, response }) =>
        sendFile(response, headers, 'application/pdf', await makePdf(sample)),
    },
    routes: {
      'GET /zund/api/vbnb': ({ query }): ReplyTo<typeof app.askDocuments> => ({
        results: documents
          .page(query, PAGE, ({ trichYeu, soVB }) => [matchesSearch(query.search, trichYeu, soVB)])
          .map(document => part(document, 'id', 'soVB', 'ngayVB', 'loaiVanBan', 'trichYeu')),
      }),
      'GET /zund/api/vbnb/:id': ({ params }): ReplyTo<typeof app.getDocumentDetail> => {
        const held = documents.find(params.id);
        // The detail omits text, which readers get through the PDF. The complete record is kept in
        // held because filesOf needs its id.
        const { id, text, ...data } = held;
        return { data, files: filesOf(held) };
      },
      'PUT /zund/api/vbnb/:id/read': ({ params }, { maNS }): ReplyTo<typeof app.markRead> => {
        // The result isn't used; the lookup is there so that an unknown id is refused.
        documents.find(params.id);
        return { badgeNumber: accounts.unread(maNS) };
      },
      'GET /zund/api/vbnb/:id/file': async ({ params, headers, response }) =>
        sendFile(response, headers, 'application/pdf', await makePdf(pagesOf(documents.find(params.id)))),
      'GET /zund/api/vbnb/files/:id': async ({ params, headers, response }) => {
        // Reverses the id made by filesOf: 41 gives index 1 here and document 4 below.
        const index = Number(params.id) % 10;
        const name = attachments[index];
        // An index beyond the list has no name and gets the same 404 as the lost file.
        if (!name || index === LOST) throw new Refusal(404, 'FILE_404', 'Tệp không còn trên máy chủ');
        const held = documents.find(Math.floor(Number(params.id) / 10));
        // Names that don't end in '.pdf' are sent as the plain bytes of the document's text, under
        // a generic content type.
        return name.endsWith('.pdf')
          ? sendFile(response, headers, 'application/pdf', await makePdf(pagesOf(held)))
          : sendFile(response, headers, 'application/octet-stream', Buffer.from(held.text));
      },
    },
  };
};
