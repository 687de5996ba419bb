/*
 * Derives the events that a person could be notified of from the records of many areas, such as
 * bills, calendar, posts, surveys and ideas. `eventsFor` reads the records at each call and stores
 * nothing. Each kind joins fixed labels with a `happened` list, already filtered for the person.
 * The right or tile in `concerns` is only passed along: the caller has to apply it, and also to
 * sort the events by time.
 */
import type { Accounts, Tile } from '../../accounts';
import { exportBills, waitsFor } from '../../approval/bills';
import { gatePassesOf, passWaitsFor } from '../../approval/gatePass';
import { branchesSewing, items, type Permission, type Person } from '../../company';
import { day, pick, times } from '../../demo';
import { locationOf, parkOf } from '../../device/park';
import { findingsOf } from '../../engagement/gemba';
import { postsOf } from '../../hrm/posts';
import { ideaBookOf } from '../../ideas/book';
import { calendarRows } from '../../office/calendar/rows';
import { documentsOf } from '../../office/document';
import { newsCommentsOf } from '../../office/news/comments';
import { isAsked } from '../../survey/plans';
import { surveysOf } from '../../survey/surveys';

/** An event that people are notified of: its time, text and data. The data leads to the record. */
export type Happened = [at: string | number, noiDung: string, duLieu: Record<string, unknown>];

interface Kind {
  /**
   * Names the kind in the notification. Pushed bills of the types `PXVT` and `PXTP` are filed
   * under `approval`, so that value must stay the same in both places.
   */
  phanLoai: string;
  tenNhom: string;
  /**
   * Name of the icon without folder or extension. The notification list turns `icon_news` into
   * `icons/icon_news.png`.
   */
  picture: string;
  nhomChucNang_ID?: number;
  /** Right or home tile that a person needs to get these notifications. */
  concerns?: Permission | Tile;
  /**
   * May be empty and has no fixed order. Times may be ISO text or milliseconds.
   */
  happened: Happened[];
}

const WARNINGS = 46;

/**
 * Only the item changes from one warning to another. The three rates are fixed and add up to 6.8
 * %, above the limit of 2.5 % in the last line, as the opening sentence says.
 */
const defects = (item: string) => `
  <p>Tỷ lệ lỗi của mã hàng <b>${item}</b> đã vượt mức cho phép. Tổ trưởng kiểm tra lại công đoạn trước khi may tiếp.</p>
  <table border="1" cellpadding="8" width="100%">
    <tr style="background: #e6f2ff"><th align="left">Lỗi</th><th>Số lượng</th><th>Tỷ lệ</th></tr>
    <tr><td>Bỏ mũi</td><td align="center">14</td><td align="center">3,5 %</td></tr>
    <tr><td>Lệch đường may</td><td align="center">9</td><td align="center">2,3 %</td></tr>
    <tr><td>Dính dầu</td><td align="center">4</td><td align="center">1,0 %</td></tr>
  </table>
  <p>Mức cho phép: <b style="color: #e50000">2,5 %</b></p>`;

/** People in the head office get the warnings of all branches. */
const warningFor =
  (user: Person) =>
  (number: number): Happened => {
    // The one number selects the item, and for the head office the branch too, and also sets how
    // far back the warning lies.
    const { maHang } = pick(items, number);
    // For the head office the branch is picked from those that sew this item, so that the warning
    // is plausible. Others see their own unit, whatever the item.
    const place = user.isVPCT ? pick(branchesSewing(maHang), number).tenCN : user.tenDonVi;
    const message = `Tỷ lệ lỗi mã hàng ${maHang} tại ${place} vượt mức cho phép`;
    // The data repeats the message next to the HTML details, so the warning can be shown from its
    // data alone, with no record to look up.
    return [day(-number), message, { message, details: defects(maHang) }];
  };

/** Returns the events that a person is notified of, by kind. */
export function eventsFor(accounts: Accounts, user: Person): Kind[] {
  // Needs an existing account. The posts below are therefore filtered by `accounts.of` before
  // their writer is named.
  const nameOf = (maNS: string) => accounts.of(maNS)!.person.hoTen;
  const { ideas, comments } = ideaBookOf(accounts);
  const { repairs, assets } = parkOf(accounts);
  // The order matters, since the caller takes kinds in turn from this list. A kind without
  // `concerns` is open to everyone, so its own filter must do the selecting: documents are left
  // empty for people without `isNhanVien`, and surveys must be running and ask this person.
  // Comments, posts and findings leave out the person's own. Comments on news must also be
  // accepted and top-level, while those on ideas count only for the idea's author. Surveys take
  // their time from their id, so a higher id lies further back.
  return [
    {
      phanLoai: 'Cảnh báo chất lượng',
      tenNhom: 'Cảnh báo',
      picture: 'icon_quality',
      nhomChucNang_ID: WARNINGS,
      concerns: 'QualityHome',
      happened: times(45, warningFor(user)),
    },
    {
      phanLoai: 'approval',
      tenNhom: 'Phê duyệt',
      picture: 'icon_approval',
      concerns: 'HomeApproval',
      happened: exportBills(accounts)
        .PXVT.all.filter(bill => waitsFor(bill, user))
        .map(({ made, soPhieu, id, type }) => [
          made,
          `Phiếu xuất vật tư ${soPhieu} chờ bạn duyệt`,
          { id, type },
        ]),
    },
    {
      phanLoai: 'vbnb',
      tenNhom: 'Văn bản nội bộ',
      picture: 'icon_document',
      happened: user.isNhanVien
        ? documentsOf(accounts).all.map(({ id, ngayVB, trichYeu }) => [
            ngayVB,
            trichYeu,
            { id, trichDan: trichYeu },
          ])
        : [],
    },
    {
      phanLoai: 'calendar',
      tenNhom: 'Lịch làm việc',
      picture: 'icon_calendar',
      concerns: 'calendarUse',
      happened: calendarRows(accounts)
        .all.filter(({ loai, nguoiTao, nguoiThucHien }) =>
          [!loai, nguoiTao !== user.userID, nguoiThucHien.includes(user.userID)].every(Boolean),
        )
        .map(({ id, thoiGianBatDau, nguoiTao, tieuDe }) => {
          // Rows that get here have no `loai`, were made by someone else and list this person
          // among `nguoiThucHien`. The maker must be among the accounts, as the name is read
          // without a check.
          const maker = accounts.people.find(({ userID }) => userID === nguoiTao)!;
          // The invitation is dated four days before the start, 345,600,000 milliseconds earlier:
          // an event on the 20th at nine counts as sent on the 16th at nine. The start must
          // therefore be a number of milliseconds.
          const sent = thoiGianBatDau - 4 * 86_400_000;
          return [sent, `${maker.hoTen} mời bạn: ${tieuDe}`, { id, tenCongViec: tieuDe }];
        }),
    },
    {
      phanLoai: 'PhieuRaCong_Detail',
      tenNhom: 'Phiếu ra cổng',
      picture: 'icon_truck',
      concerns: 'HomeApproval',
      happened: gatePassesOf(accounts)
        .all.filter(pass => passWaitsFor(pass, user))
        .map(({ ngayLap, so_PhieuXuatChiTiet, id_PhieuXuat_RaCong: id }) => [
          ngayLap,
          `Phiếu ra cổng số ${so_PhieuXuatChiTiet} chờ bạn duyệt`,
          { id },
        ]),
    },
    {
      phanLoai: 'tintucComment',
      tenNhom: 'Bản tin',
      picture: 'icon_news',
      concerns: 'newsView',
      happened: newsCommentsOf(accounts)
        .all.filter(({ duyet, parentId, maNS }) => duyet && !parentId && maNS !== user.maNS)
        .map(({ createTime, maNS, noiDung, tinTucID }) => [
          String(createTime),
          `${nameOf(maNS)} bình luận: ${noiDung}`,
          { tinTucID },
        ]),
    },
    {
      phanLoai: 'HRM_POST',
      tenNhom: 'Mạng xã hội',
      picture: 'icon_hrm',
      happened: postsOf(accounts)
        .all.filter(({ maNS }) => maNS !== user.maNS && accounts.of(maNS))
        .map(({ created, maNS }) => [
          created,
          `${nameOf(maNS)} vừa đăng một bài viết`,
          { dataRoute: 'HrmUserHistory', maNS },
        ]),
    },
    {
      phanLoai: 'device',
      tenNhom: 'Thiết bị',
      picture: 'icon_device',
      concerns: 'LocationDevice',
      happened: repairs.all
        .filter(({ state }) => state === 'asked')
        .map(({ asked, id_TaiSan, id_ViTri, fault }) => {
          // Only repairs still in the state `asked` come this far, so a request drops out of the
          // events as soon as its state changes.
          const place = locationOf(id_ViTri);
          const { soMay } = assets.find(id_TaiSan);
          // The empty data means that this notification leads to no particular record.
          return [asked, `${soMay} tại ${place?.tenViTri}, ${place?.tenChiNhanh}: ${fault}`, {}];
        }),
    },
    {
      phanLoai: 'gembaWalk',
      tenNhom: 'Gemba walk',
      picture: 'icon_gemba',
      concerns: 'GembaWalkHome',
      happened: findingsOf(accounts)
        .all.filter(({ by, donViID }) => by.maNS !== user.maNS && donViID === user.donviID)
        .map(({ id, thoiGian_Tao, by, noiDung }) => [thoiGian_Tao, `${by.hoTen}: ${noiDung}`, { id }]),
    },
    {
      phanLoai: 'ADD_SURVEY',
      tenNhom: 'Khảo sát',
      picture: 'icon_survey',
      happened: surveysOf(accounts)
        .all.filter(survey => survey.isRunning && isAsked(survey, user))
        .map(({ idSurvey, tieuDe }) => [day(-idSurvey), `Mời bạn tham gia khảo sát: ${tieuDe}`, {}]),
    },
    {
      phanLoai: 'COMMENT_IDEA',
      tenNhom: 'Ý tưởng',
      picture: 'icon_idea',
      happened: comments.all
        .filter(({ by }) => by.maNS !== user.maNS)
        .filter(({ idea }) => ideas.all.some(({ id, author }) => id === idea && author.maNS === user.maNS))
        .map(({ at, by, idea }) => [at, `${by.hoTen} đã góp ý cho ý tưởng của bạn`, { id: idea }]),
    },
  ];
}
