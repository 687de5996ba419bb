import { sewingTeams } from '../../company';
import { Refusal } from '../../http';

/** Teams are called alike in all branches. */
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
