/*
 * Lists the failed tests that the route's params ask for, a card for each, below the name of the
 * laboratory room. The params' `data` goes into the request unchanged, so the screen that
 * navigates here decides what is looked up.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { formatDate } from '@/utils/dates';

import { Field } from '../Field';
import { getReport_Fail_Detail } from '../requests';
import { TestCard } from '../TestCard';
import type { LabTestFailLine } from '../types';

const renderTest = ({ item: test }: { item: LabTestFailLine }) => (
  <TestCard test={test}>
    <Field label="Mã hàng" value={test.maHang} strong />
    <Field label="Phương pháp" value={test.tenPhuongPhapTest} />
    <Field label="Nguyên phụ liệu" value={test.tenNguyenPhuLieu} />
    <Field label="TG nhận hàng" value={formatDate(test.timeNhanHang || null, 'HH:mm DD/MM/YYYY')} />
    <Field label="Màu" value={test.nameColor} />
  </TestCard>
);

/**
 * Leaves out the separator between cards. Being outside the component, it stays the same function
 * in every rendering.
 */
const noGap = () => null;

export default function LabTestFailDetail() {
  const tests = useFetch(getReport_Fail_Detail(useParams<'LabTestFailDetail'>().data));
  // The room's name comes from the first test, so an empty list has no such row.
  const list = tests.data?.results.list ?? [];
  return (
    <FeatureScreen title="Chi tiết FAIL">
      {list.length > 0 && <InfoRow name={`Phòng lab: ${list[0].nameLab}`} />}
      <AppFlatList
        data={list}
        renderItem={renderTest}
        keyExtractor={test => String(test.id_ChiTietDonHangLoaiVaiColorPhuongPhapTest)}
        renderItemSeparator={noGap}
        dataSource={tests}
      />
    </FeatureScreen>
  );
}
