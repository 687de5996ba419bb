import { sewingTeams } from '../../company';
import { Refusal } from '../../http';

/** Teams have the same codes in all branches, so the branch's code is put in front. */
export const lines = sewingTeams.map(({ phongBanID, maBoPhan, tenPhongBan, maDonVi }) => ({
  phongBanID,
  maBoPhan: `${maDonVi}-${maBoPhan}`,
  tenBoPhan: tenPhongBan,
  maChiNhanh: maDonVi,
}));

export const lineOf = (maBoPhan: unknown) => {
  const line = lines.find(held => held.maBoPhan === maBoPhan);
  if (!line) throw new Refusal(404, 'CAP_404', 'Không tìm thấy chuyền may');
  return line;
};
