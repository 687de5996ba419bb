/*
 * Builds the party cells and their members from the company's people, once on import. Routes that
 * import these arrays therefore see the same members in the same order.
 */
import { bornIn, people, units } from '../company';

/** The cells of the party organisation: one in each branch, of which the first has two. */
export const partyCells = [
  { maChiBo_ID: 1, tenChiBo: 'Chi bộ Khối văn phòng', donViID: units[0].donViID, offices: true },
  { maChiBo_ID: 2, tenChiBo: 'Chi bộ Khối sản xuất Bình Minh', donViID: units[0].donViID, offices: false },
  { maChiBo_ID: 3, tenChiBo: 'Chi bộ Sông Hậu', donViID: units[1].donViID, offices: undefined },
  { maChiBo_ID: 4, tenChiBo: 'Chi bộ Đồng Xanh', donViID: units[2].donViID, offices: undefined },
];

const posts = ['Bí thư', 'Phó bí thư', 'Chi ủy viên'];

/**
 * With offices undefined a cell takes its whole unit. The first unit's two cells split it by
 * isNhanVien, so nobody is in both.
 */
export const partyMembers = partyCells.flatMap(({ donViID, offices, ...cell }) =>
  people
    .filter(
      ({ donviID, isNhanVien }) => donviID === donViID && (offices === undefined || offices === isNhanVien),
    )
    .map((person, index) => {
      // Joining falls 18 to 21 years after birth: maNS_ID 7 and birth year 1990 give 1990 + 18 + 3
      // = 2011.
      const joined = bornIn(person) + 18 + (person.maNS_ID % 4);
      // In each cell, index 4, 9 and so on aren't full members and have neither an official date
      // nor a card number.
      const isFull = index % 5 !== 4;
      return {
        ...cell,
        person,
        isFull,
        ngayVaoDang: `03/02/${joined}`,
        ngayChinhThuc: isFull ? `03/02/${joined + 1}` : '',
        soLyLich: `LL-${String(person.maNS_ID).padStart(5, '0')}`,
        soThe: isFull ? `63.${String(person.maNS_ID).padStart(6, '0')}` : '',
        tenChucVuDang: posts[index] ?? 'Đảng viên',
        noiDungKhenThuong: index % 3 ? '' : `Hoàn thành xuất sắc nhiệm vụ năm ${joined + 1}`,
      };
    }),
);
