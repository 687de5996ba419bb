/*
 * Lists the items issued on a bill or on one of its lines, below a heading that the caller
 * supplies, and lets the user remove them or open the scanner. `BillScreen` and `LineScreen` both
 * build on it and differ in the heading and in where the suggestion is offered. Removing and
 * scanning both pass through `ifMayUpdate` first. After a removal the list changes by reloading,
 * not by editing the loaded data.
 */
import type { ReactElement, ReactNode } from 'react';

import { type DocumentProps, DocumentScreen } from '@/components/documents/DocumentScreen';
import type { FetchResult } from '@/components/hooks/useFetch';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { InfoRow } from '@/components/rows/InfoRow';
import { TakeOutButton } from '@/components/scan/TakeOutButton';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { reloadShown } from '@/store/shown';

import { QuantityCircle } from '../../rows/RollRow';
import { ifMayUpdate } from '../permissions';
import { deleteItemInRequestProvidingAttachment } from './requests';
import type { ExportedItem } from './types';

/** Field that all bills have in common: the items issued on them. */
export interface Exported {
  listXuatKho_ItemDetai: ExportedItem[];
}

interface Props<R extends Exported>
  extends
    Pick<DocumentProps<R, ExportedItem>, 'title'>,
    Partial<Pick<DocumentProps<R, ExportedItem>, 'rows' | 'about'>> {
  dataSource: FetchResult<R>;
  /** Shown above the items. */
  heading?: ReactElement;
  /**
   * Title of the row between `heading` and the items.
   */
  name: string;
  /**
   * Adds the link "Gợi ý" to that row; without it the row shows the name alone.
   */
  onSuggest?: () => void;
  /** Opens the scanner; undefined if a line has to be chosen first. */
  onScan?: () => void;
  /**
   * False disables the scan button but keeps it visible; to leave the button out, pass no
   * `onScan`.
   */
  canScan?: boolean;
  /**
   * Rendered inside the document screen; `BillScreen` and `LineScreen` put their suggestion here.
   */
  children?: ReactNode;
}

/**
 * Nothing is sent unless the user confirms. `reloadShown` goes along as the callback of the
 * request, since this function doesn't take the item out of the loaded list itself.
 */
async function remove({ id_XuatKhoPL }: ExportedItem) {
  if (!(await dialogs.ask('Cảnh báo', 'Bạn muốn xóa item?', ['Xóa', 'Cancel']))) return;
  dispatch(deleteItemInRequestProvidingAttachment(id_XuatKhoPL, reloadShown));
}

/**
 * An empty item code or size is filtered out, so it leaves no blank line in the description. The
 * permission check wraps `remove`, so it comes before the question.
 */
const renderItem = ({ item }: { item: ExportedItem }) => (
  <InfoListItem
    leftIcon={<QuantityCircle value={item.soLuong_Xuat} />}
    title={item.tenChungLoaiVatTu}
    description={[item.maHang, `Color: ${item.tenMau}`, item.tenCo && `Size: ${item.tenCo}`]
      .filter(Boolean)
      .join('\n')}
    renderRight={() => (
      <TakeOutButton
        name={`${item.tenChungLoaiVatTu} ${item.maHang}`}
        onPress={() => ifMayUpdate(() => void remove(item))}
      />
    )}
  />
);

/** Bill, or one of its lines, with the items that were issued on it; they can be removed again. */
export const ExportedItems = <R extends Exported>({
  rows,
  about,
  dataSource,
  heading,
  name,
  onSuggest,
  onScan,
  canScan = true,
  children,
  ...document
}: Props<R>) => (
  <DocumentScreen
    {...document}
    rows={rows}
    about={about}
    dataSource={dataSource}
    heading={
      <>
        {heading}
        <InfoRow name={name} description={onSuggest && 'Gợi ý'} onPressDescription={onSuggest} />
      </>
    }
    lines={dataSource.data?.listXuatKho_ItemDetai}
    renderLine={renderItem}
    separator={Divider}
    emptyText="Chưa xuất phụ liệu nào"
    decisions={
      onScan && [{ label: 'Quét QRCode', disabled: () => !canScan, open: () => ifMayUpdate(onScan) }]
    }
  >
    {children}
  </DocumentScreen>
);
