/*
 * Shows a document with the buttons that the back end sent for it, and sends the user's decision.
 * Forwarding and refusing first collect details in a sheet, while other buttons only ask for
 * confirmation; both ways end in `act`. When a decision succeeds, the filter data is read again
 * and the screen is left, or what is shown is reloaded if the user has already moved on.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { reloadShown } from '@/components/hooks/useRead';
import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';
import { dispatch } from '@/store/hooks';
import { asText } from '@/utils/common';

import {
  getDM_Filter_VPS,
  onAction_ThamDinh_ById_ThamDinh_VBM,
  onGetChitiet_ChoThamDinh_ById_VBM,
} from '../actions';
import { DocumentBody } from '../DocumentBody';
import { surely } from '../questions';
import { actionRecord, activeButtons } from '../rules';
import { VPSSlice } from '../slice';
import type { VPSButton, VPSDetailReply } from '../types';
import { VPSForwardModal } from '../VPSForwardModal';
import { VPSNoteModal } from '../VPSNoteModal';

/**
 * These two names are keys in the reply's `buttons` and also the values of `sheet`, so they have
 * to match what the back end sends.
 */
const FORWARD = 'NutChuyenTiep';
const REFUSE = 'NutKhongDuyet';

/** A document with what the digital office lets the user decide about it. */
export default function VanPhongSo_ChoDuyetDetail() {
  const { Id_VanBan, ID_Nguon } = useParams<'VanPhongSo_ChoDuyetDetail'>().data;
  const shown = useReply<VPSDetailReply>(answer =>
    onGetChitiet_ChoThamDinh_ById_VBM({ Id_VanBan, ID_Nguon }, answer),
  );
  // One state for both sheets, so they can't be open at the same time; undefined means that
  // neither is.
  const [sheet, setSheet] = useState<typeof FORWARD | typeof REFUSE>();
  const navigation = useNavigation();
  // Undefined until the reply has arrived.
  const buttons = shown.reply?.buttons;

  const act = (key: string, button: VPSButton, entered?: object) =>
    dispatch(
      onAction_ThamDinh_ById_ThamDinh_VBM(
        actionRecord({ ID_Nguon }, key, button, entered),
        ({ result, status }) => {
          // The conversion accepts 1 as a number or as the text '1'. Anything else counts as a
          // failure, a missing result included.
          const done = Number(result) === 1;
          if (status) AppGlobals.showToast({ type: done ? 'success' : 'error', text1: asText(status) });
          // After a failure the screen stays open with its buttons, so the user can try again.
          if (!done) return;
          // The lists are read anew when they come back into view; the badge isn't among them.
          dispatch(getDM_Filter_VPS());
          // The answer may come after the user has opened another screen, and going back would
          // then close that one instead.
          if (navigation.isFocused()) navigation.goBack();
          else reloadShown();
        },
      ),
    );
  const press = async (key: string, button: VPSButton) => {
    if (key === FORWARD || key === REFUSE) setSheet(key);
    else if (await surely()) act(key, button);
  };
  const close = () => setSheet(undefined);

  return (
    <FeatureScreen slice={VPSSlice} title="Chi tiết">
      <ReplyScroll of={shown}>
        {reply => <DocumentBody {...reply} timeFormat="DD/MM/YYYY HH:mm" />}
      </ReplyScroll>
      {activeButtons(buttons).length > 0 && (
        <ButtonBar
          buttons={activeButtons(buttons).map(({ key, button }) => ({
            label: asText(button.Lable),
            color: button.Color?.toLowerCase(),
            onPress: () => void press(key, button),
          }))}
        />
      )}
      <VPSForwardModal
        visible={sheet === FORWARD}
        onClose={close}
        onApply={entered => act(FORWARD, buttons![FORWARD]!, entered)}
      />
      <VPSNoteModal
        visible={sheet === REFUSE}
        onClose={close}
        title="Không duyệt văn bản"
        onApply={entered => act(REFUSE, buttons![REFUSE]!, entered)}
      />
    </FeatureScreen>
  );
}
