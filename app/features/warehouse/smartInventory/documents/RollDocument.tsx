import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { type DocumentProps, DocumentScreen } from '@/components/documents/DocumentScreen';
import type { ServerMessage } from '@/components/documents/showServerMessage';
import type { FetchResult } from '@/components/hooks/useFetch';
import { CardStrip } from '@/components/lists/CardStrip';
import { LabelDescRow } from '@/components/rows/LabelDescRow';
import { TakeOutButton } from '@/components/scan/TakeOutButton';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { reloadShown } from '@/store/shown';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { TheKhoCuonRow } from '../rows/RollRow';
import type { TheKhoCuonItem } from '../types';

/** Options for removing a roll from its document. */
export interface Removal<Roll> {
  allowed: () => boolean;
  /** Message for users who may not remove rolls. */
  refusal: [title: string, text: string];
  question: [title: string, text: string, yes: string, no: string];
  send: (roll: Roll, onSuccess: (reply: ServerMessage) => void) => AppAction;
}

interface Props<R, Material, Roll> extends Pick<
  DocumentProps<R, Roll>,
  'slice' | 'title' | 'search' | 'decisions' | 'children'
> {
  /** Document with its materials and rolls. */
  dataSource: FetchResult<R>;
  /** Labelled values of the document; undefined ones are left out. */
  fields: (document: R) => [label: string, value: string | number | undefined][];
  materials: readonly Material[] | undefined;
  renderMaterial: (material: Material) => ReactNode;
  /** `null` while the rolls are loading. */
  rolls: readonly Roll[] | null | undefined;
  /** Quantity in the circle of a roll. */
  quantityOf: (roll: Roll) => number | undefined;
  /** Shows rolls in grey if the document doesn't request their material. */
  marksStrangers?: boolean;
  /** By default, a press opens the roll's stock card. */
  onPressRoll?: (roll: Roll) => void;
  /** Element at the left of a roll, such as a check box. */
  renderLeftItem?: (roll: Roll) => ReactNode;
  /** Undefined if rolls can't be removed from the document. */
  removal?: Removal<Roll>;
}

async function remove<Roll>(roll: Roll, { allowed, refusal, question, send }: Removal<Roll>) {
  if (!allowed()) return void dialogs.tell(...refusal, 'warning');
  const [title, text, ...answers] = question;
  if (await dialogs.ask(title, text, answers)) dispatch(send(roll, reloadShown));
}

/** Bill, order or note of the warehouse: its data, the requested materials and the rolls on it. */
export function RollDocument<
  R extends object,
  Material,
  Roll extends TheKhoCuonItem & { isKhop_NPL?: boolean },
>({
  dataSource,
  fields,
  materials = [],
  renderMaterial,
  rolls,
  quantityOf,
  marksStrangers,
  onPressRoll = ({ id_TheKhoCuon }) => navigate('TheKhoCuon', { id_TheKhoCuon }),
  renderLeftItem,
  removal,
  ...document
}: Props<R, Material, Roll>) {
  const { data } = dataSource;
  return (
    <DocumentScreen
      {...document}
      about={data && phrase`${fields(data)[0]?.[1]}`}
      dataSource={dataSource}
      heading={
        data && (
          <>
            {fields(data).map(
              ([label, value]) =>
                value !== undefined && <LabelDescRow key={label} label={label} description={value} />,
            )}
            {materials.length > 0 ? (
              <CardStrip cards={materials} renderCard={renderMaterial} style={styles.strip} />
            ) : (
              <Text style={styles.empty}>{Strings.common.emptyList}</Text>
            )}
          </>
        )
      }
      lines={rolls}
      emptyText="Chưa có cây vải nào"
      renderLine={({ item }) => (
        <TheKhoCuonRow
          {...item}
          soLuong_Ton={quantityOf(item)}
          style={marksStrangers && !item.isKhop_NPL && styles.stranger}
          onPress={() => onPressRoll(item)}
          renderLeftItem={renderLeftItem && (() => renderLeftItem(item))}
          renderBottomRight={
            removal &&
            (() => <TakeOutButton name={`cây ${item.roll_No}`} onPress={() => void remove(item, removal)} />)
          }
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  strip: { padding: scaleSize(10) },
  empty: { ...AppTexts.note, padding: scaleSize(16), textAlign: 'center' },
  stranger: { backgroundColor: AppColors.lightGrey },
});
