import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useOneDeed } from '@/components/hooks/useOneDeed';
import { reloadShown } from '@/components/hooks/useRead';
import type { Reply } from '@/components/hooks/useReply';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { NumberField } from '@/components/inputs/NumberField';
import { quantityOf } from '@/components/quantities/quantities';
import { QuantityTable } from '@/components/quantities/QuantityTable';
import { useTypedLines } from '@/components/quantities/useTypedLines';
import { ReplyForm } from '@/components/screens/ReplyForm';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/hooks';
import { commonStyles, scaleSize } from '@/theme';
import { asText } from '@/utils/common';

import { nameOfCarton } from '../lines/CartonRow';
import { nameOfMauCo } from '../lines/MauCoRow';
import { cartonsRule, coloursIn, importToSend, piecesRule } from './create';
import { PlannedCartons, PlannedHeads, PlannedPieces } from './PlannedLines';
import { postDataCreateProduct } from './requests';
import type { CartonKeHoachItem, CreateData, KichThuoc, MauCoKeHoachItem, POItem } from './types';

const sides: [side: keyof KichThuoc, label: string][] = [
  ['chieuDai', 'Dài (cm)'],
  ['chieuRong', 'Rộng (cm)'],
  ['chieuCao', 'Cao (cm)'],
];

const unknownSize: KichThuoc = { chieuDai: '', chieuRong: '', chieuCao: '' };

interface Props {
  read: Reply<CreateData>;
  maCN: string;
  po: POItem | undefined;
  id_ViTriKho: number | undefined;
  /** The choices above the lines. */
  children: ReactNode;
}

/** What comes in of the plan of a PO. */
export function CreateForm({ read, maCN, po, id_ViTriKho, children }: Props) {
  const { reply: data } = read;
  const [pieces, setPieces, piecesSent] = useTypedLines(data?.listMauCo, {
    keyOf: line => [po?.id, nameOfMauCo(line)],
  });
  const [cartons, setCartons, cartonsSent] = useTypedLines(data?.listCarton, {
    keyOf: line => [po?.id, line.mauCo],
  });
  const [typed, setTyped] = useState<{ po?: number; sides: Partial<KichThuoc> }>({ sides: {} });
  const dimensions = { ...(data?.kichThuoc ?? unknownSize), ...(typed.po === po?.id && typed.sides) };
  const [colour, setColour] = useState('');
  const asOne = useOneDeed();

  const colours = [
    ...new Set(
      po?.hangTreo ? pieces.map(({ tenMau_SanPham }) => tenMau_SanPham) : cartons.flatMap(coloursIn),
    ),
  ];
  const isShown = (inLine: string[]) => !colours.includes(colour) || inLine.includes(colour);

  const save = () => {
    const { refusal, request } = data
      ? importToSend({ maCN, po, id_ViTriKho, dimensions, pieces, cartons })
      : { refusal: Strings.common.notLoaded, request: undefined };
    if (refusal) void dialogs.tell('Lỗi', refusal, 'warning');
    if (!request) return;
    dispatch(
      asOne(
        postDataCreateProduct(request, ({ message }) => {
          AppGlobals.showToast({ type: 'success', text1: asText(message) });
          piecesSent(piecesRule);
          cartonsSent(cartonsRule);
          setTyped({ sides: {} });
          // The user may have gone back to the list meanwhile.
          reloadShown();
        }),
      ),
    );
  };
  return (
    <>
      <ReplyForm of={read}>
        <View style={commonStyles.form}>{children}</View>
        {po && data && (
          <>
            <View style={styles.sides}>
              {sides.map(([side, label]) => (
                <NumberField
                  key={side}
                  label={label}
                  value={dimensions[side]}
                  onChange={text => setTyped({ po: po.id, sides: { ...dimensions, [side]: text } })}
                  style={styles.side}
                />
              ))}
            </View>
            <ChoiceChips
              label="Màu"
              inLine
              entries={[{ id: '', name: 'Tất cả' }, ...colours.map(name => ({ id: name, name }))]}
              isChosen={id => (id === '' ? !colours.includes(colour) : id === colour)}
              onPress={setColour}
            />
            {/* A colour hides no line that is sent. */}
            {po.hangTreo ? (
              <QuantityTable<MauCoKeHoachItem>
                heads={<PlannedHeads hangTreo />}
                lines={pieces}
                rule={piecesRule}
                renderLine={PlannedPieces}
                labelOf={nameOfMauCo}
                shows={line => quantityOf(line, piecesRule) > 0 || isShown([line.tenMau_SanPham])}
                onChange={setPieces}
              />
            ) : (
              <QuantityTable<CartonKeHoachItem>
                heads={<PlannedHeads hangTreo={false} />}
                lines={cartons}
                rule={cartonsRule}
                renderLine={PlannedCartons}
                labelOf={nameOfCarton}
                shows={line => quantityOf(line, cartonsRule) > 0 || isShown(coloursIn(line))}
                onChange={setCartons}
              />
            )}
          </>
        )}
      </ReplyForm>
      <ButtonBar buttons={[{ label: 'Lưu', onPress: save }]} />
    </>
  );
}

const styles = StyleSheet.create({
  sides: { columnGap: scaleSize(10), flexDirection: 'row', paddingHorizontal: scaleSize(10) },
  side: { flex: 1 },
});
