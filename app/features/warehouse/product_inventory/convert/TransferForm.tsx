import { type ReactNode, useCallback } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useOneDeed } from '@/components/hooks/useOneDeed';
import type { Reply } from '@/components/hooks/useReply';
import { emptySign } from '@/components/lists/parts';
import { quantityOf } from '@/components/quantities/quantities';
import { QuantityLines } from '@/components/quantities/QuantityLines';
import { useTypedLines } from '@/components/quantities/useTypedLines';
import { ReplyForm } from '@/components/screens/ReplyForm';
import { Strings } from '@/i18n';
import { AppMetrics } from '@/theme';
import { phrase } from '@/utils/phrase';
import { textMatches } from '@/utils/vietnamese';

import { contentsText } from '../mauCo';
import { sendAsked } from '../sendAsked';
import { putDataCreateConvertProduct } from './requests';
import { cartonsRule, fitKind, fitPlace, linesToTransfer, piecesRule } from './transfer';
import { CartonsToTransfer, PiecesToTransfer } from './TransferLine';
import type {
  CartonChuyenPOItem,
  ConvertData,
  MauCoChuyenPOItem,
  ThongTinPOChuyenItem,
  ThongTinPOItem,
} from './types';

interface Props {
  read: Reply<ConvertData>;
  maChiNhanh: string;
  from: ThongTinPOItem | undefined;
  to: ThongTinPOChuyenItem | undefined;
  search: string;
  /** The choices above the lines. */
  children: ReactNode;
}

const namePieces = ({ tenMau_SanPham, tenCo_SanPham }: MauCoChuyenPOItem) =>
  phrase`${tenMau_SanPham} ${tenCo_SanPham}`;
const nameCartons = ({ mauCo }: CartonChuyenPOItem) => contentsText(mauCo);
const placeholderOf = (line: { soLuong_ConLai: number }) => String(line.soLuong_ConLai);

type Edit<Line> = (change: (held: Line[]) => Line[]) => void;
const changeLine = <Line extends object>(edit: Edit<Line>, line: Line, chosen: Partial<Line>) =>
  edit(held => held.map(other => (other === line ? { ...other, ...chosen } : other)));

/** What is left of a PO, and how much of it goes to another one. */
export function TransferForm({ read, maChiNhanh, from, to, search, children }: Props) {
  const { reply: data, reload } = read;
  const asOne = useOneDeed();
  const locations = data?.listViTri;
  const kinds = data?.listCarton_Nhap;
  const [pieces, setPieces, piecesSent] = useTypedLines(data?.listMauCoChuyenPO, {
    keyOf: line => [from?.id, namePieces(line)],
    fit: (line, read) => fitPlace(line, read, locations),
  });
  const [cartons, setCartons, cartonsSent] = useTypedLines(data?.listCartonChuyenPO, {
    keyOf: line => [from?.id, line.id_ListXuat, line.mauCo],
    fit: (line, read) => fitKind(fitPlace(line, read, locations), read, kinds),
  });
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
    const { refusal, ...lines } = linesToTransfer({ maChiNhanh, from, to, pieces, cartons });
    void sendAsked({
      refusal: data ? refusal : Strings.common.notLoaded,
      title: 'Chuyển PO',
      question: `Bạn muốn chuyển sang PO: ${to?.po_No}`,
      send: onSuccess =>
        asOne(
          putDataCreateConvertProduct(
            { id_ThongTinPO_Nhap: to!.id_ThongTinPO, id_ListXuat: to!.id_ListXuat, maChiNhanh, ...lines },
            onSuccess,
          ),
        ),
      onRead: () => {
        piecesSent(piecesRule);
        cartonsSent(cartonsRule);
        reload();
      },
    });
  };
  return (
    <>
      <ReplyForm of={read} contentContainerStyle={{ padding: AppMetrics.padding }}>
        {children}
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
      </ReplyForm>
      <ButtonBar buttons={[{ label: 'Chuyển PO', onPress: send }]} />
    </>
  );
}
