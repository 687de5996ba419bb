import { useState } from 'react';

import { CriteriaSubject } from '@/components/criteria/CriteriaSubject';
import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { TextSheet } from '@/components/layers/TextSheet';
import { GatherScreen } from '@/components/scan/GatherScreen';
import { AppGlobals } from '@/notices/AppGlobals';
import type { AppAction } from '@/store/createReducer';
import { phrase } from '@/utils/phrase';

import { qrCodeScanned } from '../home/requests';
import { DeviceSlice } from '../slice';
import type { DeviceItem } from '../types';
import type { ReceivedAsset } from './types';

interface Props {
  /** ID of the receiving record, if it is saved already. */
  id_BienBan?: number;
  record?: string;
  /** Number of machines on the list. */
  count?: number;
  isHeld: (asset: DeviceItem) => boolean;
  /** Initial text of the next machine's note. */
  note?: string;
  /**
   * Adds the machine to the list. If the record is saved already, returns the action for it, which calls
   * `onTaken` on success.
   */
  take: (asset: ReceivedAsset, onTaken: () => void) => AppAction | void;
}

const tell = (text1: string) => AppGlobals.showToast({ type: 'info', text1 });
const nameOf = ({ tenTaiSan, soMay }: DeviceItem) => phrase`${tenTaiSan} - ${soMay}`;

/** Scans the tags of a delivery one after another, each with a note. */
export function AssetScan({ id_BienBan, record, count, isHeld, note, take }: Props) {
  const [asset, setAsset] = useState<DeviceItem>();
  const look = (tag: string, ask: LoadOnDemand) =>
    ask(
      qrCodeScanned(tag, ({ result: [found] }) => {
        if (!found) return tell('Không tìm thấy tài sản có mã này');
        if (isHeld(found)) return tell(`${nameOf(found)} đã có trong danh sách`);
        setAsset(found);
      }),
    );
  const close = () => setAsset(undefined);
  return (
    <GatherScreen
      slice={DeviceSlice}
      title="Thêm tài sản"
      count={count}
      pause={asset !== undefined}
      onCode={look}
    >
      <CriteriaSubject of={record} />
      <TextSheet
        visible={asset !== undefined}
        onClose={close}
        title={asset ? nameOf(asset) : ''}
        about={[id_BienBan, asset?.id_TaiSan]}
        text={note}
        placeholder="Ghi chú tiếp nhận"
        button="Xác nhận"
        onSave={ghiChu => asset && take({ ...asset, ghiChu }, close)}
      />
    </GatherScreen>
  );
}
