import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { DateTimeField } from '@/components/dates/DateTimeField';
import { RecordRows } from '@/components/documents/RecordRows';
import { useForm } from '@/components/hooks/useForm';
import { useReply } from '@/components/hooks/useReply';
import { RowsInView } from '@/components/lists/RowsInView';
import { meansDecimals } from '@/components/quantities/decimals';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyForm } from '@/components/screens/ReplyForm';
import { useParams } from '@/navigation/useParams';
import { useUser } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';

import { canUpdateLabTest } from '../../permissions';
import { OrderedTest } from '../OrderedTest';
import {
  canEnter,
  endOf,
  type Entered,
  isEntered,
  nothingEntered,
  quantityOf,
  receiptRefusal,
  withReceipt,
} from '../receipt';
import { RefuseSheet } from '../RefuseSheet';
import { getChiTiet_DonHang, onXacNhan_DonHang } from '../requests';
import { MOMENT } from '../types';

const moment = (value: string) => formatDate(value || null, 'DD/MM/YYYY HH:mm');

/** An order for tests: what the laboratory receives of it, and what came of each test. */
export default function LabTestDetail() {
  // Rights are read while drawing.
  useUser();
  const id = String(useParams<'LabTestDetail'>().data.id_dmDonHang);
  const order = useReply(getChiTiet_DonHang(id));
  const { detail, list = [], images = [] } = order.reply?.results ?? {};
  const entering = canUpdateLabTest() ? list.filter(test => canEnter(test, list)) : [];
  const entersAny = entering.length > 0;
  const [refusing, setRefusing] = useState(false);
  const { value, change, load, sending, submit } = useForm<Entered>(nothingEntered, {
    refuse: entered => receiptRefusal(list, entered),
    matters: entered => entersAny && isEntered(entering, entered),
    send: async entered => {
      if (!order.reply || !(await meansDecimals(Object.values(entered.quantities)))) return;
      return onXacNhan_DonHang(order.reply.results, entered, () => {
        load(nothingEntered);
        order.change(({ results }) => ({ results: withReceipt(results, entered) }));
        order.reload();
      });
    },
  });
  return (
    <FeatureScreen title="Chi tiết đơn hàng" about={detail?.maHang}>
      <ReplyForm of={order} contentContainerStyle={styles.page}>
        {detail && (
          <RecordRows
            rows={[
              { label: 'Mã hàng', value: detail.maHang, color: AppColors.secondary2 },
              { label: 'Ngày lên đơn', value: moment(detail.timeCreate) },
              { label: 'Người lên đơn', value: detail.usernameCreate },
              { label: 'Mã đơn hàng', value: detail.id_dmDonHang },
              { label: 'Phòng lab', value: detail.nameLab },
              { label: 'Ngày nhận', value: moment(detail.timeNhanHang) },
              { label: 'Người nhận', value: detail.usernameNhanHang },
              !entersAny && { label: 'Dự kiến xong', value: moment(detail.timeEndLabDuKien) },
            ]}
          />
        )}
        {detail && entersAny && (
          <DateTimeField
            label="Dự kiến xong"
            value={dayjs(endOf(detail, value) || null)}
            onChange={end => change({ end: end.format(MOMENT) })}
            style={styles.end}
          />
        )}
        <RowsInView
          rows={list}
          renderRow={(test, place) => {
            const testId = test.id_ChiTietDonHangLoaiVaiColorPhuongPhapTest;
            const isEntering = entering.includes(test);
            return (
              <OrderedTest
                key={place}
                test={test}
                images={images.filter(({ id_ChiTietDonHangLoaiVaiColorPhuongPhapTest: of }) => of === testId)}
                quantity={isEntering ? quantityOf(test, value) : test.soLuongThucTe}
                onChange={
                  isEntering
                    ? text => change(held => ({ quantities: { ...held.quantities, [testId]: text } }))
                    : undefined
                }
              />
            );
          }}
        />
      </ReplyForm>
      {detail && entersAny && (
        <ButtonBar
          buttons={[
            ...(detail.timeNhanHang
              ? []
              : [{ label: 'Từ chối', role: 'refuse' as const, onPress: () => setRefusing(true) }]),
            { label: 'Xác nhận', disabled: sending, onPress: () => submit() },
          ]}
        />
      )}
      {detail && (
        <RefuseSheet
          id_dmDonHang={detail.id_dmDonHang}
          visible={refusing}
          onClose={() => setRefusing(false)}
          onRefused={() => {
            load(nothingEntered);
            order.reload();
          }}
        />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: scaleSize(20) },
  end: { padding: scaleSize(10) },
});
