import { useState } from 'react';

import type { Reply } from '@/components/documents/replyNotice';
import { useAsk } from '@/components/hooks/useAsk';
import { useForm } from '@/components/hooks/useForm';
import { quantitiesToSend } from '@/components/quantities/quantities';
import { ScanCount } from '@/components/scan/GatherScreen';
import { ScanView } from '@/components/scan/ScanView';
import { type SignalledSlice, useSliceStatus } from '@/components/screens/BusyAndError';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/hooks';
import { asList } from '@/utils/common';

import { issueRule } from './issueRule';
import { RollSheet } from './RollSheet';
import type { CodeQuery, RollToIssue } from './types';
import { useAdded } from './useAdded';

interface Props {
  slice: SignalledSlice;
  title: string;
  sheetTitle: string;
  /** Reads the document again, so that the title bar counts the rolls on it. */
  load: AppAction;
  count: number;
  canScan?: () => boolean;
  canSend: () => boolean;
  scan: (code: CodeQuery, onSuccess: (reply: { result: RollToIssue[] }) => void) => AppAction;
  whole?: boolean;
  colourOf: (roll: RollToIssue) => string | null | undefined;
  fits: (roll: RollToIssue) => boolean;
  /** Why these rolls can't go on the document, whatever their quantities. */
  refuse?: (rolls: RollToIssue[]) => string | undefined;
  /** The sheet is closed by such a refusal, not only by a send. */
  closesRefused?: boolean;
  send: (rolls: RollToIssue[], onSuccess: (reply: Reply) => void) => AppAction;
}

const always = () => true;

/** Puts rolls on a document: reads their labels, asks how much of each is issued, and goes on with the next. */
export function RollScanScreen({
  slice,
  title,
  sheetTitle,
  load,
  count,
  canScan = always,
  canSend,
  scan,
  refuse,
  closesRefused,
  send,
  ...sheet
}: Props) {
  const { errorMessage } = useSliceStatus(slice);
  const [open, setOpen] = useState(false);
  const [scanning, setScanning] = useState(false);
  const ask = useAsk();
  const added = useAdded(() => dispatch(load));

  const form = useForm(
    { rolls: [] as RollToIssue[] },
    {
      refuse: ({ rolls }) => quantitiesToSend(rolls, issueRule).refusal,
      tell: refusal => void dialogs.tell('Lỗi', refusal, 'error'),
      send: ({ rolls }) => {
        const { lines } = quantitiesToSend(rolls, issueRule);
        const refusal = refuse?.(lines);
        if (refusal !== undefined) {
          if (closesRefused) setOpen(false);
          return void dialogs.tell('Lỗi', refusal, 'error');
        }
        return send(lines, reply => {
          setOpen(false);
          form.load({ rolls: [] });
          added(reply);
        });
      },
    },
  );
  const { rolls } = form.value;

  const take = async (qr_Code: string, isHere: () => boolean) => {
    if (!canScan()) return;
    setScanning(true);
    await ask(
      scan({ qr_Code }, ({ result }) => {
        if (!isHere()) return;
        form.load({ rolls: [...asList(result)] });
        setOpen(true);
      }),
    );
    setScanning(false);
  };

  return (
    <FeatureScreen
      slice={slice}
      title={title}
      right={<ScanCount count={count} />}
      busy={scanning || form.sending}
    >
      <ScanView onCode={take} />
      <RollSheet
        {...sheet}
        // Away while its rolls are sent; after a failure it is back with what was typed.
        visible={open && !form.sending && errorMessage === ''}
        onClose={() => setOpen(false)}
        form={form}
        title={sheetTitle}
        rolls={rolls}
        onChange={change => form.change(held => ({ rolls: change(held.rolls) }))}
        canSend={canSend() && quantitiesToSend(rolls, issueRule).lines.length > 0}
        onSend={() => form.submit()}
      />
    </FeatureScreen>
  );
}
