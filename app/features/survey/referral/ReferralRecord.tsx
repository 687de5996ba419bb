/*
 * Shows a referral as rows of labels and values, with buttons to hide it and to call the person.
 * The work area is looked up by its ID in `areas`, which the parent has fetched. Nothing can be
 * edited here, and hiding is left to `onHide`.
 */
import { ScrollView } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RecordRows } from '@/components/documents/RecordRows';
import { type FetchResult, unknownText } from '@/components/hooks/useFetch';
import { openLink } from '@/platform/links';

import type { GTNSItem, WorkArea } from './types';

interface Props {
  referral: GTNSItem;
  areas: FetchResult<{ results: WorkArea[] }>;
  /**
   * Called without a question to the user, so the caller has to confirm first.
   */
  onHide: () => void;
}

/** A referral that a colleague has entered: read-only, with a phone number to call. */
export function ReferralRecord({ referral, areas, onHide }: Props) {
  const { idKhuVucLV, soDienThoai, namSinh } = referral;
  // Undefined while the areas aren't there and also when none has this ID. The row below then
  // shows `unknownText(areas)` if the referral has an area ID, and no value if the ID is 0 or
  // missing.
  const area = areas.data?.results.find(({ id }) => id === idKhuVucLV)?.tenKhuVuc;
  return (
    <>
      <ScrollView>
        <RecordRows
          rows={[
            { label: 'Họ tên', value: referral.hoTen },
            { label: 'Năm sinh', value: namSinh || undefined },
            { label: 'Số điện thoại', value: soDienThoai },
            { label: 'Học vấn', value: referral.hocVan },
            { label: 'Khu vực làm việc', value: area ?? (idKhuVucLV ? unknownText(areas) : undefined) },
            { label: 'Vị trí công việc mong muốn', value: referral.viTriCongViec },
            { label: 'Địa chỉ', value: referral.diaChi },
            { label: 'Giới thiệu bản thân', value: referral.gioiThieuBanThan },
            { label: 'Người giới thiệu', value: referral.hoTen_NguoiGioiThieu },
          ]}
        />
      </ScrollView>
      <ButtonBar
        buttons={[
          { label: 'Ẩn nhân sự', role: 'refuse', waits: true, onPress: onHide },
          { label: 'Gọi điện', disabled: !soDienThoai, onPress: () => openLink(`tel:${soDienThoai}`) },
        ]}
      />
    </>
  );
}
