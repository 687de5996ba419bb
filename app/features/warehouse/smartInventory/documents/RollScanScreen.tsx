import { useState } from 'react';

import type { ServerMessage } from '@/components/documents/showServerMessage';
import type { FetchResult } from '@/components/hooks/useFetch';
import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { type AskLines, useQuantitySheet } from '@/components/quantities/useQuantitySheet';
import { InfoRow } from '@/components/rows/InfoRow';
import { ScanCount } from '@/components/scan/GatherScreen';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { type SignalledSlice, useSliceStatus } from '@/components/screens/SliceStatusOverlay';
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
  /** Document that the rolls are put on. The title bar shows `count`, the number of its rolls. */
  dataSource: Omit<FetchResult<unknown>, 'change'>;
  count: number | undefined;
  /** Name of the document. */
  about: string | undefined;
  canScan?: () => boolean;
  canSend: () => boolean;
  scan: (code: CodeQuery, onSuccess: (reply: { result: RollToIssue[] }) => void) => AppAction;
  /** Only whole rolls can be issued. */
  whole?: boolean;
  colourOf: (roll: RollToIssue) => string | undefined;
  /** Whether a roll's material is requested; undefined until the document is loaded, if only that can tell. */
  fits: ((roll: RollToIssue) => boolean) | undefined;
  /** Returns why these rolls can't be put on the document, whatever their quantities. */
  validate?: (rolls: RollToIssue[]) => string | undefined;
  /** Closes the sheet if `validate` rejects the rolls, not only after sending. */
  closesRefused?: boolean;
  send: (rolls: RollToIssue[], onSuccess: (reply: ServerMessage) => void) => AppAction;
}

const always = () => true;

/** Puts rolls on a document, one scan after another: reads a label and asks for the quantity to issue. */
export function RollScanScreen({
  slice,
  title,
  sheetTitle,
  dataSource,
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
  const added = useAdded(dataSource.reload);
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
    // An emptied field holds 0, so its placeholder is "0".
    placeholderOf: ({ soLuong_Xuat }) => (soLuong_Xuat === 0 ? '0' : 'Yard'),
    editable: !whole,
    renderLine: roll => <RollLine roll={roll} colour={colourOf(roll)} fits={fits?.(roll) ?? true} />,
  });

  const take = async (qr_Code: string, ask: LoadOnDemand) => {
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
      {fits ? (
        <ScanView onCode={take} />
      ) : (
        <LoadingOrRetry dataSource={dataSource} failed={Strings.common.notLoaded} />
      )}
      {sheet}
    </FeatureScreen>
  );
}
