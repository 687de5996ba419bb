/*
 * Shows one order for tests and lets users with the right to do so enter what was received and
 * when the tests should be done, then confirm or refuse the order. The loaded order fills the
 * form's untouched fields, and it also stays in `order.data` as the copy the user saw, which the
 * requests need to deal with colleagues' changes. The form's keys are test ids, with `end` beside
 * them. After a confirmation or a refusal the order is loaded again, so that the screen shows the
 * stored state.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { DateTimeField } from '@/components/dates/DateTimeField';
import { RecordRows } from '@/components/documents/RecordRows';
import { useAsOpened } from '@/components/hooks/useAsOpened';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { TextSheet } from '@/components/layers/TextSheet';
import { RowsInView } from '@/components/lists/RowsInView';
import { meansDecimals } from '@/components/quantities/decimals';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedForm } from '@/components/screens/FetchedForm';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';
import { useUser } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';

import { canUpdateLabTest } from '../../permissions';
import { OrderedTest } from '../OrderedTest';
import { canEnter, quantitiesOf, type Receipt, receiptOf, validateReceipt } from '../receipt';
import { getChiTiet_DonHang, onTuChoi_DonHang, onXacNhan_DonHang } from '../requests';
import { MOMENT, type OrderDetail } from '../types';

/**
 * Times that aren't set are empty strings in the records; they become null before they are
 * formatted.
 */
const moment = (value: string) => formatDate(value || null, 'DD/MM/YYYY HH:mm');

/** An order for tests: what the laboratory receives of it, and what came of each test. */
export default function LabTestDetail() {
  // Re-renders when the user's rights change, as `canUpdateLabTest` is called during rendering.
  useUser();
  const id = String(useParams<'LabTestDetail'>().data.id_dmDonHang);
  const order = useFetch<{ results: OrderDetail }>(answer =>
    getChiTiet_DonHang(id, reply => {
      // Order and form are filled from the same reply. `fillUntouched` spares what the user has
      // typed, so a reload doesn't wipe it. `form` is declared further down, which works because
      // this runs with the reply and not while the hooks are being called.
      answer(reply);
      form.fillUntouched(receiptOf(reply.results));
    }),
  );
  // Until the order has loaded, the empty lists leave nothing to enter, so confirming and refusing
  // aren't offered either.
  const { detail, list = [], images = [] } = order.data?.results ?? {};
  // Holds the same objects as `list`, not copies; `entering.includes(test)` below depends on that.
  const entering = canUpdateLabTest() ? list.filter(test => canEnter(test, list)) : [];
  const entersAny = entering.length > 0;
  // An order can be refused only until its samples are received. Once `timeNhanHang` is set,
  // quantities may still be corrected, but the refusal button and its sheet are gone.
  const canRefuse = entersAny && !detail?.timeNhanHang;
  const [refusing, setRefusing] = useState(false);
  // Tied to the opening of the sheet, so that the refusal is about the order the user decided on,
  // even if `order.data` changes while the reason is being typed.
  const refused = useAsOpened(order.data, refusing);
  const form = useForm<Receipt>(
    { end: '' },
    {
      validate: validateReceipt,
      // Keeps a restored draft until the order has loaded.
      matters: () => !order.data || entersAny,
      keepDraft: !order.data,
      send: async (entered, _, known) => {
        // Without an order, or if the question about decimals isn't answered with yes, sending
        // ends here and no request is made.
        if (!order.data || !(await meansDecimals(quantitiesOf(entered)))) return;
        // Passes the order as shown, not a fresh one: the request reads the newest itself and
        // needs both to merge them. The callback runs after success.
        return onXacNhan_DonHang(order.data.results, entered, known, () => {
          AppGlobals.showToast({ type: 'success', text1: Strings.common.defaultSuccessTitle });
          order.reload();
        });
      },
    },
  );
  // `sending` counts in `canConfirm` so that the bar stays in place, with its button disabled,
  // while a correction is on its way.
  const { value, change, reset, unsaved, sending, submit } = form;
  // Once samples have been received, only corrections can be confirmed.
  const canConfirm = entersAny && (!detail?.timeNhanHang || unsaved || sending);
  return (
    <FeatureScreen title="Chi tiết đơn hàng" about={detail?.maHang}>
      <FetchedForm dataSource={order} contentContainerStyle={styles.page}>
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
            isDeadline
            label="Dự kiến xong"
            value={dayjs(value.end || null)}
            onChange={end => change({ end: end.format(MOMENT) })}
            onClear={() => change({ end: '' })}
            style={styles.end}
          />
        )}
        <RowsInView
          rows={list}
          renderRow={(test, index) => {
            // Links three things: the test, its attachments in `images` and its quantity in the
            // form.
            const testId = test.id_ChiTietDonHangLoaiVaiColorPhuongPhapTest;
            // A test that can't be entered shows the stored quantity and gets no `onChange`; the
            // others show the form's value.
            const isEntering = entering.includes(test);
            return (
              <OrderedTest
                key={index}
                test={test}
                images={images.filter(({ id_ChiTietDonHangLoaiVaiColorPhuongPhapTest: of }) => of === testId)}
                quantity={isEntering ? value[testId] : test.soLuongThucTe}
                onChange={isEntering ? text => change({ [testId]: text }) : undefined}
              />
            );
          }}
        />
      </FetchedForm>
      {detail && canConfirm && (
        <ButtonBar
          buttons={[
            ...(canRefuse
              ? [
                  {
                    label: 'Từ chối',
                    role: 'refuse' as const,
                    waits: true,
                    onPress: () => setRefusing(true),
                  },
                ]
              : []),
            { label: 'Xác nhận', disabled: sending, onPress: () => submit() },
          ]}
        />
      )}
      <TextSheet
        visible={refusing && canRefuse}
        onClose={() => setRefusing(false)}
        title="Từ chối đơn hàng"
        label="Lý do"
        placeholder=""
        about={id}
        validate={text => (text.trim() ? undefined : 'Vui lòng nhập lý do từ chối')}
        button="Từ chối"
        fill={AppColors.danger}
        onSave={lyDo =>
          refused &&
          onTuChoi_DonHang(refused.results, lyDo.trim(), () => {
            // The form is reset before the reload. Otherwise the typed quantities would still
            // count as touched, and `fillUntouched` would keep them over the newly loaded ones.
            setRefusing(false);
            reset();
            order.reload();
          })
        }
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: scaleSize(20) },
  end: { padding: scaleSize(10) },
});
