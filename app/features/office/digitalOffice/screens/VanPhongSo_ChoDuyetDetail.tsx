/*
 * Shows a document and sends the user's decision about it. The buttons come with the loaded
 * document; pressing one either asks for confirmation or opens a sheet for a recipient or a note,
 * and both ways end in `decide`. Its callback closes the screen after success and reloads the
 * document otherwise. Leaving the screen marks both lists of the tabs for reloading.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { TextSheet } from '@/components/layers/TextSheet';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';
import { dispatch } from '@/store/dispatch';
import { reloadShown } from '@/store/shown';
import { AppColors } from '@/theme';
import { asText, isNullOrEmpty } from '@/utils/common';

import {
  getDM_Filter_VPS,
  onAction_ThamDinh_ById_ThamDinh_VBM,
  onGetChitiet_ChoThamDinh_ById_VBM,
} from '../actions';
import { DocumentBody } from '../DocumentBody';
import { surely } from '../questions';
import { actionRecord, activeButtons } from '../rules';
import { updateVPS_State, VPSSlice } from '../slice';
import type { VPSDetailReply } from '../types';
import { VPSForwardModal } from '../VPSForwardModal';

/**
 * These two keys have to match those in the reply's buttons: they select the sheet that opens
 * instead of the plain question.
 */
const FORWARD = 'NutChuyenTiep';
const REFUSE = 'NutKhongDuyet';

type OfferedButton = ReturnType<typeof activeButtons>[number];

/** What was decided here belongs in the other list now. */
const readListsAgain = () =>
  void dispatch(updateVPS_State({ reload_ChoDuyetTab: true, reload_DaDuyetTab: true }));

/** A document with what the digital office lets the user decide about it. */
export default function VPSPendingDetailView() {
  const { Id_VanBan, ID_Nguon } = useParams<'VanPhongSo_ChoDuyetDetail'>().data;
  const shown = useFetch<VPSDetailReply>(answer =>
    onGetChitiet_ChoThamDinh_ById_VBM({ Id_VanBan, ID_Nguon }, answer),
  );
  /** Decision for which the user has to enter more, such as a recipient. */
  const [asked, setAsked] = useState<OfferedButton>();
  const navigation = useNavigation();
  const leave = useCloseScreen();
  // The function is returned as the effect's cleanup, not called: it runs when the screen is
  // removed, even if nothing was decided.
  useEffect(() => readListsAgain, []);
  const buttons = activeButtons(shown.data?.buttons);

  // Builds the action without dispatching it: `press` does that itself, while the two sheets get
  // the action as a return value. `notStored` tells a sheet that its entry wasn't accepted.
  const decide = ({ key, button }: OfferedButton, entered?: object, notStored?: () => void) =>
    onAction_ThamDinh_ById_ThamDinh_VBM(
      actionRecord({ ID_Nguon }, key, button, entered),
      ({ result, status }) => {
        // Just 1 counts as done. A reply with result 0 and a status shows that status as an error,
        // calls `notStored` and reloads.
        const done = result === 1;
        if (status) AppGlobals.showToast({ type: done ? 'success' : 'error', text1: status });
        if (!done) {
          notStored?.();
          // Somebody else may have decided: then other buttons are offered, or none.
          return shown.reload();
        }
        // So that the badge is right when the user is back at it.
        dispatch(getDM_Filter_VPS());
        // The reply may come when another screen is in front; then nothing is closed, and what is
        // shown is reloaded instead.
        if (navigation.isFocused()) leave();
        else reloadShown();
      },
    );
  const press = async (offered: OfferedButton) => {
    // For these two nothing is sent yet: the sheet calls `decide` once the user has entered
    // something.
    if (offered.key === FORWARD || offered.key === REFUSE) setAsked(offered);
    else if (await surely()) dispatch(decide(offered));
  };
  // Hides whichever sheet is open, since both compare their key with `asked`.
  const close = () => setAsked(undefined);

  // Undefined buttons mean that they could not be loaded, so a reload is offered. If they were
  // loaded but none is active, no bar appears at all.
  return (
    <FeatureScreen slice={VPSSlice} title="Chi tiết" about={shown.data?.detail.TenVanBan}>
      <FetchedScroll dataSource={shown}>
        {reply => <DocumentBody {...reply} timeFormat="DD/MM/YYYY HH:mm" />}
      </FetchedScroll>
      {shown.data && shown.data.buttons === undefined && (
        <ButtonBar buttons={[{ label: 'Tải lại', onPress: shown.reload }]} />
      )}
      {buttons.length > 0 && (
        <ButtonBar
          buttons={buttons.map(offered => ({
            label: asText(offered.button.Lable),
            role: offered.key === REFUSE ? 'refuse' : 'do',
            fill: asText(offered.button.Color).toLowerCase() || undefined,
            waits: true,
            onPress: () => void press(offered),
          }))}
        />
      )}
      <VPSForwardModal
        document={{ Id_VanBan, ID_Nguon }}
        visible={asked?.key === FORWARD}
        onClose={close}
        forward={(entered, notStored) => asked && decide(asked, entered, notStored)}
      />
      <TextSheet
        visible={asked?.key === REFUSE}
        onClose={close}
        title="Không duyệt văn bản"
        about={[Id_VanBan, ID_Nguon]}
        label="Ghi chú"
        placeholder="Nhập nội dung (ít nhất 1 ký tự)"
        longest={150}
        multiline
        validate={ghiChu => (isNullOrEmpty(ghiChu) ? 'Nhập ít nhất 1 ký tự' : undefined)}
        button="Thực hiện"
        fill={AppColors.orangeMVA}
        onSave={(ghiChu, notStored) => {
          // `asked` still holds the pressed button on the next line, as the state change takes
          // effect with the next render.
          close();
          return asked && decide(asked, { ghiChu }, notStored);
        }}
      />
    </FeatureScreen>
  );
}
