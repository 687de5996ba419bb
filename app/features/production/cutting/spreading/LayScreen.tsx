import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Text, View } from 'react-native';

import { type BarButton, ButtonBar } from '@/components/buttons/ButtonBar';
import { ButtonAction } from '@/components/buttons/headerButtons';
import { RecordRows } from '@/components/documents/RecordRows';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { type FetchResult, useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { dispatch } from '@/store/dispatch';
import { AppTexts, commonStyles } from '@/theme';

import { canAddCuttingProgress } from '../permissions';
import { planDay, planId } from '../plans/plans';
import { useRollScan } from '../rolls/useRollScan';
import type { CayVaiItem, CayVaiTraiItem, KeHoachCatItem, ThuTuTraiItem } from '../types';
import { goiYThuTuTrai } from './actions';
import { LaidRolls } from './LaidRolls';
import { CUT, type LayForm, layForm, laysOf, originOn, validateLay } from './lay';
import { LayFields, originText } from './LayFields';
import { namesOf } from './PeopleField';
import { PlanPictures } from './PlanPictures';
import {
  getEmployees,
  getLaysNow,
  getOriginItems,
  loadDanhSachCayVai,
  onScanQrCode,
  saveSpreadingDetail,
  updateSpreadingStatus,
} from './requests';
import { SpreadingDetailSlice } from './slice';
import type { VatTuGocItem, Worker } from './types';

interface Props {
  plan: KeHoachCatItem;
  /** Undefined for a new lay. */
  opened?: ThuTuTraiItem;
  /** People who cut the lay; only loaded if it is saved already. */
  cutters: FetchResult<Worker[]>;
}

const once = { reloads: false };

/** A lay: who spreads and cuts it, from what, and its rolls. */
export function LayScreen({ plan, opened, cutters }: Props) {
  const texts = Strings.screens.Spreading;
  const leave = useCloseScreen();
  const [id, setId] = useState(opened?.idThuTuTrai);
  const lays = useFetch<ThuTuTraiItem[]>(id ? getLaysNow(laysOf(plan)) : undefined);
  /** Newest version of the lay, as colleagues work on it too. */
  const lay = lays.data?.find(({ idThuTuTrai }) => idThuTuTrai === id) ?? opened;
  const editable = !lay?.trangThai;
  const canScan = editable && canAddCuttingProgress();

  const { value, change, setSaved, fillUntouched, errors, unsaved, sending, submit } = useForm(
    // Only a new lay begins with today's date: a saved one must not give way to a new one on the next day.
    id ? layForm(opened, cutters.data ?? []) : () => layForm(undefined, []),
    {
      about: id ?? ['new', ...planId(plan)],
      validate: validateLay,
      send: (entered, _, known) =>
        saveSpreadingDetail(plan, id, entered, known, ({ idThuTuTrai }) => {
          setId(idThuTuTrai);
          lays.reload();
          cutters.reload();
          AppGlobals.showToast({ type: 'success', text1: Strings.common.defaultSuccessTitle });
        }),
    },
  );

  const showLay = useEffectEvent(() => lay && fillUntouched(({ nguoiCat }) => layForm(lay, nguoiCat)));
  useEffect(() => void showLay(), [lay]);
  const showCutters = useEffectEvent(() => cutters.data && fillUntouched({ nguoiCat: cutters.data }));
  useEffect(() => void showCutters(), [cutters.data]);

  useFetch<{ thuTuTrai: number }>(
    answer =>
      id
        ? undefined
        : goiYThuTuTrai(plan.id_SoDo, reply => {
            answer(reply);
            fillUntouched({ thuTu: String(reply.thuTuTrai) });
          }),
    once,
  );
  /** The material that the lay was begun with or the user has chosen: it returns if a changed date is changed back. */
  const wanted = useRef(value.vatTuGoc);
  const enter = (entered: Partial<LayForm>) => {
    if (entered.vatTuGoc) wanted.current = entered.vatTuGoc;
    change(entered);
  };
  const staff = useFetch(editable ? getEmployees(plan.maChiNhanh) : undefined, once);
  const origins = useFetch<VatTuGocItem[]>(
    answer =>
      editable
        ? getOriginItems({ ID_SoDo: plan.id_SoDo, ngay: planDay(value.ngayTrai) }, offered => {
            answer(offered);
            const next = originOn(offered, wanted.current, opened?.id_NPL);
            wanted.current ??= next;
            // In a saved lay, a material that the user has chosen has yet to be saved.
            setSaved(({ vatTuGoc }) => ({
              vatTuGoc: id ? originOn(offered, vatTuGoc, opened?.id_NPL) : next,
            }));
            if (next && next.id_NPL !== wanted.current?.id_NPL)
              AppGlobals.showToast({
                type: 'info',
                text1: 'Vật tư gốc đã đổi theo ngày trải',
                text2: originText(next),
              });
            if (!offered.length)
              AppGlobals.showToast({
                type: 'error',
                text1: 'Không tìm thấy vật tư gốc',
                text2: 'Kiểm tra lại ngày trải',
              });
          })
        : undefined,
    once,
  );
  const rolls = useFetch<CayVaiTraiItem[]>(answer => (id ? loadDanhSachCayVai(id, answer) : undefined));

  const { tenSoDo, maHang, chieuDaiSoDo_Met } = plan;
  const opening = id && { plan: { tenSoDo, maHang, chieuDaiSoDo_Met }, idThuTuTrai: id };
  const scan = useRollScan<CayVaiItem>({
    maHang,
    ask: (qrcode, answer) => onScanQrCode(qrcode, maHang, answer),
    itemOf: roll => roll.maHang,
    onRoll: roll => opening && navigate('SpreadingFabric', { ...opening, roll }),
  });
  const beginScan = () =>
    id ? scan.open() : void dialogs.tell('CAT_OO', 'Chưa có thông tin thứ tự trải', 'error');

  const finish = async () => {
    const question = 'Lần trải này sẽ chuyển sang kiểm trải và không sửa được nữa.';
    if (id && (await dialogs.ask('Hoàn tất trải', question, ['Hoàn tất', 'Hủy'], 'info')))
      dispatch(updateSpreadingStatus({ idThuTuTrai: id, trangThai: lay?.trangThai ?? 0 }, plan, CUT, leave));
  };
  // Offers the next step only: first the lay has to be saved, then its rolls are added.
  const buttons: BarButton[] =
    !id || unsaved || sending
      ? [{ label: Strings.common.buttonSave, disabled: sending, onPress: () => submit() }]
      : canScan
        ? [
            ...(rolls.data?.length
              ? [{ label: 'Hoàn tất trải', role: 'other' as const, onPress: () => void finish() }]
              : []),
            { label: 'Quét cây vải', onPress: beginScan },
          ]
        : [];

  return (
    <FeatureScreen
      slice={SpreadingDetailSlice}
      title={texts.detail}
      about={`${tenSoDo} ${lay?.thuTuTrai ?? ''}`}
      right={
        canScan && <ButtonAction iconName="qr-code-outline" label="Quét mã QR cây vải" onPress={beginScan} />
      }
    >
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <Text style={AppTexts.heading}>
          {maHang} · {tenSoDo}
        </Text>
        {opening && <LaidRolls rolls={rolls} opening={opening} canUpdate={canScan} onScan={beginScan} />}
        <InfoRow name="Thông tin trải" />
        {editable ? (
          <LayFields value={value} change={enter} refusals={errors} staff={staff} origins={origins} />
        ) : (
          <View>
            <RecordRows
              rows={[
                { label: 'Ngày trải', value: planDay(value.ngayTrai) },
                { label: texts.spreadingNo, value: value.thuTu },
                { label: texts.originItem, value: originText(value.vatTuGoc) },
                { label: 'Người trải', value: namesOf(value.nguoiTrai ? [value.nguoiTrai] : []) },
                { label: 'Người cắt', value: namesOf(value.nguoiCat) },
              ]}
            />
          </View>
        )}
        <PlanPictures plan={plan} />
      </FormScrollView>
      {editable && buttons.length > 0 && <ButtonBar buttons={buttons} />}
      {scan.scanner}
    </FeatureScreen>
  );
}
