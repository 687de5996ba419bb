/*
 * Builds a separate store of unit audits for each area that calls it, with its own audits, images
 * and error code. An audit keeps findings only for criteria that were sent or seeded; the full
 * list of criteria is put together on reading, with full marks for the rest. Grades and open
 * faults are also worked out on demand, so saving a finding is enough to update them. Images are
 * held in a separate list and tied back by audit and criterion.
 */
import type * as app from '@/features/audits/evaluation/audits/types';

import { colleagues, departmentsOf, headOffice, units } from '../../company';
import { day, moment, written } from '../../demo';
import { Refusal } from '../../http';
import { part, records } from '../../records';
import { keep } from '../../uploads';
import type { AuditSet } from './auditCriteria';

/**
 * Holds what an audit adds to a criterion; name and points stay in the set. The places and people
 * are ids, and criteriaOf strips them along with the fixed mark.
 */
type Finding = Omit<app.Criterion, 'tieuChiID' | 'tenTieuChi' | 'diemChuan' | 'diemCaoNhat'> & {
  locations: number[];
  employees: number[];
  /** True once somebody has confirmed that the fault is fixed. */
  fixed?: boolean;
};

interface UnitAudit {
  idKiemTra: number;
  loaiDG: number;
  donViID: number;
  ngayKiemTra: string;
  set: AuditSet;
  /** Findings by criterion; criteria without one have passed. */
  findings: Map<number, Finding>;
}

/**
 * Seeds point into this list by position, so the head office has to stay last and the order of
 * units matters.
 */
const auditedUnits = [...units, headOffice];
/**
 * Departments serve as the places where a fault can be found.
 */
const placesOf = (donViID: number) =>
  departmentsOf(donViID).map(({ phongBanID, tenPhongBan }) => ({ id: phongBanID, tenViTri: tenPhongBan }));
const peopleOf = (donViID: number): app.Employee[] =>
  colleagues
    .filter(({ donviID }) => donviID === donViID)
    .map(person => part(person, 'maNS_ID', 'phongBanID', 'maNS', 'hoTen'));

/**
 * Both unit and failed are positions, not ids: unit counts in auditedUnits and failed in the
 * criteria of the set. A position outside the list breaks the start-up.
 */
export type Seed = [daysAgo: number, loaiDG: number, unit: number, set: AuditSet, failed: number[]];

/** Audits of a unit on one day. Each area that uses them has its own audits and addresses. */
export function unitAudits(code: string, sets: AuditSet[], seeds: Seed[]) {
  const audits = records(
    seeds.map(([daysAgo, loaiDG, unit, set, failed], index): UnitAudit => {
      const { donViID } = auditedUnits[unit];
      // The deadline is seven days after the audit: for one made 10 days ago it is day(-3). A unit
      // without departments or colleagues gets the id 0.
      const findings = failed.map((at): [number, Finding] => [
        set.criteria[at].tieuChiID,
        {
          khongDat: true,
          diemThucHien: 0,
          pheDuyet: false,
          ghiChu: 'Đã nhắc nhở tổ trưởng',
          hanKhacPhuc: written(day(7 - daysAgo)).slice(0, 10),
          bienPhapKhacPhuc: 'Sắp xếp lại trong ca',
          locations: [placesOf(donViID)[0]?.id ?? 0],
          employees: [peopleOf(donViID)[0]?.maNS_ID ?? 0],
        },
      ]);
      // Seeds are numbered from 1 in the order given, so inserting one in the middle shifts the
      // ids after it.
      const idKiemTra = index + 1;
      return { idKiemTra, loaiDG, donViID, ngayKiemTra: day(-daysAgo), set, findings: new Map(findings) };
    }),
    'idKiemTra',
    code,
    'Không tìm thấy lần đánh giá này',
  );
  const known = records(sets, 'boTieuChiID', code, 'Không tìm thấy bộ tiêu chí này');
  let lastFile = 0;
  // idKiemTra and name are for use on this side; detailOf takes them off before sending.
  const images: (app.StoredAudit['images'][number] & { idKiemTra: number; name: string })[] = [];
  // Sends index back unchanged so that the caller can match each stored file to the picture it
  // sent. Ids come from one counter for the whole store, so an image can be found without its
  // audit.
  const keepImages = (idKiemTra: number, tieuChiID: number, sent: any[]) =>
    sent.map(({ index, loaiFile, base64 }) => {
      const idFile = ++lastFile;
      const name = `Ảnh ${idFile}.jpg`;
      const tenFile = keep(new File([Buffer.from(base64, 'base64')], name, { type: 'image/jpeg' }));
      images.push({ idKiemTra, tieuChiID, idFile, loaiFile, tenFile, name });
      return { index, idFile, tenFile };
    });
  const imageOf = (idFile: unknown) => {
    const image = images.find(held => String(held.idFile) === String(idFile));
    if (!image) throw new Refusal(404, code, 'Không tìm thấy ảnh này');
    return image;
  };

  // Lays the findings over the criteria of the set. A criterion without a finding gets its highest
  // score and blank texts, so calling this without findings gives an empty form.
  const criteriaOf = ({ criteria }: AuditSet, findings?: UnitAudit['findings']): app.Criterion[] =>
    criteria.map(criterion => {
      const passed = { diemThucHien: criterion.diemCaoNhat, khongDat: false, pheDuyet: false };
      const {
        locations: _,
        employees: __,
        fixed: ___,
        ...found
      } = findings?.get(criterion.tieuChiID) ?? {
        ...passed,
        ghiChu: '',
        hanKhacPhuc: '',
        bienPhapKhacPhuc: '',
        locations: [],
        employees: [],
      };
      return { ...criterion, ...found };
    });
  const classOf = ({ set, findings }: UnitAudit) => {
    const criteria = criteriaOf(set, findings);
    const sum = (points: number[]) => points.reduce((all, point) => all + point, 0);
    const reached = sum(criteria.map(({ diemThucHien }) => diemThucHien));
    // Share of the possible points in percent: 45 of 50 gives 90, which is an A if diemA is 90 or
    // less. The higher limit has to be tested first. If no points are possible the rate is NaN,
    // both comparisons fail and the result is C.
    const rate = (100 * reached) / sum(criteria.map(({ diemCaoNhat }) => diemCaoNhat));
    return rate >= set.diemA ? 'A' : rate >= set.diemB ? 'B' : 'C';
  };

  return {
    images: {
      of: imageOf,
      // imageOf throws for an unknown id, so indexOf finds a position and splice cannot take the
      // last image by mistake with -1.
      remove: (idFile: unknown) => void images.splice(images.indexOf(imageOf(idFile)), 1),
    },
    // Looks the audit up first, so no image is stored for one that does not exist, and passes on
    // the audit's own numeric id.
    keepImages: (idKiemTra: unknown, tieuChiID: unknown, sent: any[]) =>
      keepImages(audits.find(idKiemTra).idKiemTra, Number(tieuChiID), sent),
    units: auditedUnits.map(({ donViID, tenTat }) => ({ donViID, tenTat })),
    sets: sets.map(({ criteria: _, ...set }) => set),
    criteriaOf: (boTieuChiID: unknown) => criteriaOf(known.find(boTieuChiID)),
    placesOf,
    peopleOf,
    // Both days count in full. The last one is widened by 86,400,000 ms, one day, so the same date
    // twice covers 24 hours.
    listOf: (loaiDG: number, tuNgay: string, denNgay: string): app.ListedAudit[] =>
      audits.all
        .filter(audit => audit.loaiDG === loaiDG)
        .filter(({ ngayKiemTra }) => Date.parse(ngayKiemTra) >= moment(tuNgay))
        .filter(({ ngayKiemTra }) => Date.parse(ngayKiemTra) < moment(denNgay) + 86_400_000)
        .map(audit => {
          const { idKiemTra, donViID, ngayKiemTra } = audit;
          return { idKiemTra, donViID, ngayKiemTra, xepLoai: classOf(audit) };
        }),
    detailOf: (id: unknown): app.StoredAudit => {
      const { idKiemTra, donViID, ngayKiemTra, set, findings } = audits.find(id);
      const ownImages = images.filter(image => image.idKiemTra === idKiemTra);
      // Turns the map into records that carry their criterion, because places and people are sent
      // as flat lists of pairs. One place named in two findings appears twice.
      const found = [...findings].map(([tieuChiID, finding]) => ({ tieuChiID, ...finding }));
      return {
        boTieuChiID: set.boTieuChiID,
        ngay: written(ngayKiemTra).slice(0, 10),
        criteria: criteriaOf(set, findings),
        images: ownImages.map(({ idKiemTra: _, name: __, ...image }) => image),
        locations: found.flatMap(({ tieuChiID, locations }) => locations.map(id => ({ id, tieuChiID }))),
        employees: found.flatMap(({ tieuChiID, employees }) =>
          peopleOf(donViID)
            .filter(({ maNS_ID }) => employees.includes(maNS_ID))
            .map(person => ({ ...part(person, 'maNS_ID', 'phongBanID'), tieuChiID })),
        ),
      };
    },
    /** Saves the criteria that are sent; the others stay unchanged. */
    save: (loaiDG: number, { id, boTieuChiID, donViID, ngay, tieuChi }: any) => {
      // A null id means a new audit. Written as a negated comparison so that an unreadable date,
      // which gives NaN, is refused as well.
      if (id === null && !(moment(ngay) > 0)) throw new Refusal(400, code, 'Ngày đánh giá không hợp lệ');
      const audit: UnitAudit =
        id === null
          ? {
              idKiemTra: audits.newId(),
              loaiDG,
              donViID,
              set: known.find(boTieuChiID),
              ngayKiemTra: new Date(moment(ngay)).toISOString(),
              findings: new Map(),
            }
          : audits.find(id);
      if (id === null) audits.all.push(audit);
      const stored = tieuChi.flatMap((sent: any) => {
        const { tieuChiID, khongDat, diemTru, diemCaoNhat, ghiChu, pheDuyet } = sent;
        // An empty deadline is refused, while one left out is accepted and stored as an empty
        // text.
        if (sent.hanKhacPhuc === '') throw new Refusal(400, code, 'Hạn khắc phục không hợp lệ');
        // Replaces the whole finding, including its fixed mark, so a fault saved again counts as
        // open. A criterion that passes is stored too, which is why readers look at khongDat and
        // not just at whether an entry exists.
        audit.findings.set(tieuChiID, {
          khongDat,
          ghiChu,
          pheDuyet,
          diemThucHien: khongDat ? diemCaoNhat - diemTru : diemCaoNhat,
          hanKhacPhuc: sent.hanKhacPhuc ?? '',
          bienPhapKhacPhuc: sent.bienPhapKhacPhuc,
          locations: sent.locations.map((place: any) => place.id),
          employees: sent.employees.map((person: any) => person.maNS_ID),
        });
        // The results for all criteria are joined into one list, so the caller gets the new file
        // ids in the order the pictures were sent.
        return keepImages(audit.idKiemTra, tieuChiID, sent.images);
      });
      return { idKiemTra: audit.idKiemTra, images: stored };
    },
    remove: (id: unknown) => void audits.remove(id),

    /** Open faults of a unit and of the units below it. */
    errorsOf: (donViID: number) => {
      // Takes the unit itself and those whose donViID_Cha is this unit, one level down and no
      // further.
      const below = auditedUnits.filter(unit => [unit.donViID, unit.donViID_Cha].includes(donViID));
      // A fault is open while it is marked khongDat and nobody has confirmed the repair. One audit
      // can give several entries, in the order of its set.
      return audits.all
        .filter(audit => below.some(unit => unit.donViID === audit.donViID))
        .flatMap(({ idKiemTra, ngayKiemTra, set, findings }) =>
          set.criteria
            .filter(({ tieuChiID }) => findings.get(tieuChiID)?.khongDat && !findings.get(tieuChiID)?.fixed)
            .map(({ tieuChiID, tenTieuChi }) => ({
              id_KiemTra: idKiemTra,
              tieuChi_ID: tieuChiID,
              ngayKiemTra,
              tenTieuChi,
            })),
        );
    },
    // Returns the stored audit and finding, not copies, so a change a caller makes to the finding,
    // such as setting fixed, shows up in errorsOf.
    errorOf: (idKiemTra: unknown, wanted: unknown) => {
      const audit = audits.find(idKiemTra);
      const criterion = audit.set.criteria.find(({ tieuChiID }) => String(tieuChiID) === String(wanted));
      const finding = criterion && audit.findings.get(criterion.tieuChiID);
      // Covers an unknown criterion, one without a finding and one that passed. A fault already
      // marked as fixed can still be read.
      if (!finding?.khongDat) throw new Refusal(404, code, 'Không tìm thấy lỗi này');
      // Both ids are needed because the list holds the images of all audits, and audits with the
      // same set share criterion ids.
      const photos = images.filter(
        image => image.idKiemTra === audit.idKiemTra && image.tieuChiID === criterion!.tieuChiID,
      );
      return {
        audit,
        criterion: criterion!,
        finding,
        photos: photos.filter(({ loaiFile }) => loaiFile === 1),
      };
    },
  };
}
