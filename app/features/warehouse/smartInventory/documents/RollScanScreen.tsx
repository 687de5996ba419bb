import { useState } from 'react';

import type { Answer } from '@/components/documents/replyNotice';
import type { Ask } from '@/components/hooks/useAsk';
import type { Reply } from '@/components/hooks/useReply';
import { ReadSign } from '@/components/lists/ReadSign';
import { type AskLines, useQuantitySheet } from '@/components/quantities/useQuantitySheet';
import { InfoRow } from '@/components/rows/InfoRow';
import { ScanCount } from '@/components/scan/GatherScreen';
import { ScanView } from '@/components/scan/ScanView';
import { type SignalledSlice, useSliceStatus } from '@/components/screens/BusyAndError';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import type { AppAction } from '@/store/createReducer';

import { idOfRoll } from '../types';
import { issueRule } from './issueRule';
import { RollLine } from './RollLine';
import type { CodeQuery, RollToIssue } from './types';
import { useAdded } from './useAdded';

interface Props {
  slice: SignalledSlice;
  title: string;
  sheetTitle: string;
  /** The document; the title bar counts the rolls on it. */
  of: Omit<Reply<unknown>, 'change'>;
  count: number | undefined;
  /** Which one that is. */
  about: string | undefined;
  canScan?: () => boolean;
  canSend: () => boolean;
  scan: (code: CodeQuery, onSuccess: (reply: { result: RollToIssue[] }) => void) => AppAction;
  /** Only whole rolls are issued. */
  whole?: boolean;
  colourOf: (roll: RollToIssue) => string | undefined;
  /** Whether its material is asked for; missing as long as only the document could tell. */
  fits: ((roll: RollToIssue) => boolean) | undefined;
  /** Why these rolls can't go on the document, whatever their quantities. */
  refuse?: (rolls: RollToIssue[]) => string | undefined;
  /** The sheet is closed by such a refusal, not only by a send. */
  closesRefused?: boolean;
  send: (rolls: RollToIssue[], onSuccess: (reply: Answer) => void) => AppAction;
}

const always = () => true;

/** Puts rolls on a document: reads their labels, asks how much of each is issued, and goes on with the next. */
export function RollScanScreen({
  slice,
  title,
  sheetTitle,
  of,
  count = 0,
  about,
  canScan = always,
  canSend,
  scan,
  whole,
  colourOf,
  fits,
  ...sending
}: Props) {
  const { errorMessage } = useSliceStatus(slice);
  const [scanning, setScanning] = useState(false);
  const added = useAdded(of.reload);
  const { offer, sheet } = useQuantitySheet<RollToIssue>({
    ...sending,
    title: sheetTitle,
    exit: 'Close',
    button: 'Xuất kho',
    emptyText: 'Không có cây vải nào mang mã này',
    rule: issueRule,
    canSend: rolls => canSend() && rolls.length > 0,
    onSent: added,
    hidden: errorMessage !== '',
    idOf: idOfRoll,
    labelOf: ({ roll_No }) => `Số lượng xuất cây ${roll_No}`,
    // An emptied field holds 0 and says so.
    placeholderOf: ({ soLuong_Xuat }) => (soLuong_Xuat === 0 ? '0' : 'Yard'),
    editable: !whole,
    renderLine: roll => <RollLine roll={roll} colour={colourOf(roll)} fits={fits?.(roll) ?? true} />,
  });

  const take = async (qr_Code: string, ask: Ask) => {
    if (!canScan()) return;
    setScanning(true);
    const look: AskLines<RollToIssue> = answer => scan({ qr_Code }, ({ result }) => answer(result));
    const isRead = await ask(look(lines => offer({ lines, about: qr_Code, ask: look })));
    setScanning(false);
    return isRead;
  };

  return (
    <FeatureScreen
      slice={slice}
      title={title}
      about={about}
      right={<ScanCount count={count} />}
      busy={scanning}
    >
      {about && <InfoRow name={about} />}
      {fits ? <ScanView onCode={take} /> : <ReadSign of={of} failed={Strings.common.notLoaded} />}
      {sheet}
    </FeatureScreen>
  );
}
