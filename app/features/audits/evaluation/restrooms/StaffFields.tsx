import { useFetch } from '@/components/hooks/useFetch';
import { ChoiceField } from '@/components/select/ChoiceField';
import type { Dependents } from '@/utils/afterChoice';
import { phrase } from '@/utils/phrase';

import { vs_getDS_NhanSu, vs_getDS_PhongBan } from './requests';
import type { WCDepartment, WCPerson, WCUnit } from './types';
import { UnitField } from './UnitField';

export interface Chosen {
  donVi?: WCUnit;
  phongBan?: WCDepartment;
  nhanSu?: WCPerson;
}

interface Props {
  label: string;
  value: Chosen;
  onChange: (chosen: Partial<Chosen>) => void;
}

/** Dependents for the form: choosing another unit or department clears the person. */
export const staffDependents: Dependents<Chosen> = { donVi: ['phongBan'], phongBan: ['nhanSu'] };

/** Selects a person by unit and department. */
export function StaffFields({ label, value: { donVi, phongBan, nhanSu }, onChange }: Props) {
  const departments = useFetch(donVi && vs_getDS_PhongBan(donVi.donViID), { reloads: false });
  const staff = useFetch(phongBan && vs_getDS_NhanSu(phongBan.phongBanID), { reloads: false });
  return (
    <>
      <UnitField value={donVi} onChange={unit => onChange({ donVi: unit })} />
      {donVi && (
        <ChoiceField
          required
          label="Phòng ban"
          items={departments.data}
          read={departments}
          value={phongBan}
          idOf={({ phongBanID }) => phongBanID}
          textOf={({ tenPhongBan }) => tenPhongBan}
          onChange={department => onChange({ phongBan: department })}
        />
      )}
      {phongBan && (
        <ChoiceField
          required
          label={label}
          items={staff.data}
          read={staff}
          value={nhanSu}
          idOf={({ maNS_ID }) => maNS_ID}
          textOf={({ hoTen, tenChucVu }) => phrase`${hoTen} - ${tenChucVu}`}
          onChange={person => onChange({ nhanSu: person })}
        />
      )}
    </>
  );
}
