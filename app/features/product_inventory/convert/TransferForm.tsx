/*
 * Shows the pieces and cartons left of one PO and sends the typed quantities to another. The lines
 * are read from `data` into two held lists; edits change those, and sending works from them.
 * `linesToTransfer` turns the lists into what is sent or a refusal, and `sendAsked` takes it from
 * there. Once that has gone through, the quantities are emptied before the data is read again.
 */
import { type ReactNode, useCallback } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { emptySign } from '@/components/lists/parts';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { quantityOf } from '@/components/quantities/quantities';
import { QuantityLines } from '@/components/quantities/QuantityLines';
import { useTypedLines } from '@/components/quantities/useTypedLines';
import { Strings } from '@/i18n';
import { FormScrollView } from '@/platform/keyboard';
import { AppMetrics } from '@/theme';
import { asText } from '@/utils/common';
import { phrase } from '@/utils/phrase';
import { textMatches } from '@/utils/textMatches';

import { contentsText } from '../mauCo';
import { sendAsked } from '../sendAsked';
import { putDataCreateConvertProduct } from './actions';
import { cartonsRule, linesToTransfer, piecesRule } from './transfer';
import { CartonsToTransfer, PiecesToTransfer } from './TransferLine';
import type {
  CartonChuyenPOItem,
  ConvertData,
  MauCoChuyenPOItem,
  ThongTinPOChuyenItem,
  ThongTinPOItem,
} from './types';

interface Props {
  /** Missing until it is read. */
  data: ConvertData | undefined;
  failed: boolean;
  maChiNhanh: string;
  from: ThongTinPOItem | undefined;
  to: ThongTinPOChuyenItem | undefined;
  /**
   * Matched against a line's name; a line with a quantity stays in view even if it doesn't match.
   */
  search: string;
  reload: () => void;
  /** The choices above the lines. */
  children: ReactNode;
}

/**
 * The name is what the search matches as well as the label, so both read alike.
 */
const namePieces = ({ tenMau_SanPham, tenCo_SanPham }: MauCoChuyenPOItem) =>
  phrase`${tenMau_SanPham} ${tenCo_SanPham}`;
const nameCartons = ({ mauCo }: CartonChuyenPOItem) => contentsText(mauCo);
/**
 * The hint is what is left; the quantity to transfer is held apart from it, in `soLuong_Xuat`.
 */
const placeholderOf = (line: { soLuong_ConLai: number }) => asText(line.soLuong_ConLai);

/**
 * Takes a function of the held lines rather than new lines, so that a change builds on the latest
 * ones.
 */
type Edit<Line> = (change: (held: Line[]) => Line[]) => void;
/**
 * Finds the line by identity, so two lines with equal contents stay distinct. With lines a and b
 * held, changing b gives a itself and a new b. A line that is no longer held changes nothing.
 */
const changeLine = <Line extends object>(edit: Edit<Line>, line: Line, chosen: Partial<Line>) =>
  edit(held => held.map(other => (other === line ? { ...other, ...chosen } : other)));

/**
 * Sets the quantities to 0 and keeps the rest of a line, such as its chosen location.
 */
const emptied = <Line extends { soLuong_Xuat: number }>(lines: Line[]) =>
  lines.map(line => ({ ...line, soLuong_Xuat: 0 }));

/** What is left of a PO, and how much of it goes to another one. */
export function TransferForm({ data, failed, maChiNhanh, from, to, search, reload, children }: Props) {
  // `data` may still be missing here, hence the `?.`.
  const [pieces, setPieces] = useTypedLines(data?.listMauCoChuyenPO);
  const [cartons, setCartons] = useTypedLines(data?.listCartonChuyenPO);
  const locations = data?.listViTri;
  const kinds = data?.listCarton_Nhap;
  // Kept the same between renders until the locations change, so typing a quantity doesn't by
  // itself make a new renderer.
  const renderPieces = useCallback(
    (line: MauCoChuyenPOItem) => (
      <PiecesToTransfer
        line={line}
        locations={locations}
        onChange={chosen => changeLine(setPieces, line, chosen)}
      />
    ),
    [locations, setPieces],
  );
  // As for the pieces, but also renewed when the carton kinds change, since a carton line offers
  // them.
  const renderCartons = useCallback(
    (line: CartonChuyenPOItem) => (
      <CartonsToTransfer
        line={line}
        locations={locations}
        kinds={kinds}
        onChange={chosen => changeLine(setCartons, line, chosen)}
      />
    ),
    [locations, kinds, setCartons],
  );

  const send = () => {
    // Worked out at the press, from the lines as they are then; `lines` is the rest, `listMauCo`
    // and `listCarton`.
    const { refusal, ...lines } = linesToTransfer({ from, to, pieces, cartons });
    void sendAsked({
      refusal,
      title: 'Chuyển PO',
      question: `Bạn muốn chuyển sang PO: ${to?.po_No}`,
      // `to!` relies on the refusal for a missing `to`: this must not be called while there is
      // one.
      send: onSuccess =>
        putDataCreateConvertProduct(
          { id_ThongTinPO_Nhap: to!.id_ThongTinPO, id_ListXuat: to!.id_ListXuat, maChiNhanh, ...lines },
          onSuccess,
        ),
      onRead: () => {
        // Reading them anew may fail: what was sent must not go again.
        setPieces(emptied);
        setCartons(emptied);
        // Comes last, so the typed quantities are gone even if the reading fails.
        reload();
      },
    });
  };
  return (
    <>
      <FormScrollView
        contentContainerStyle={{ padding: AppMetrics.padding }}
        keyboardShouldPersistTaps="handled"
        // Never over quantities that were typed.
        refreshControl={failed ? pullToRefresh(reload) : undefined}
      >
        {children}
        {failed && emptySign(Strings.common.notLoaded)}
        {data && from && !pieces.length && !cartons.length && emptySign('PO xuất không còn hàng trong kho')}
        {/* A search hides no line that is sent. */}
        <QuantityLines
          lines={pieces}
          rule={piecesRule}
          renderLine={renderPieces}
          labelOf={namePieces}
          placeholderOf={placeholderOf}
          shows={line => quantityOf(line, piecesRule) > 0 || textMatches(namePieces(line), search)}
          onChange={setPieces}
        />
        <QuantityLines
          lines={cartons}
          rule={cartonsRule}
          renderLine={renderCartons}
          labelOf={nameCartons}
          placeholderOf={placeholderOf}
          shows={line => quantityOf(line, cartonsRule) > 0 || textMatches(nameCartons(line), search)}
          onChange={setCartons}
        />
      </FormScrollView>
      <ButtonBar buttons={[{ label: 'Chuyển PO', onPress: send }]} />
    </>
  );
}
