/*
 * Lets the user pick rolls in stock for one requested material and put them on a document. The
 * search text joins the fixed filter in `query`, `ask` reads the pages, and the held list feeds
 * the table. A row press opens the roll's card or, in the selection mode, toggles the roll in the
 * form's `chosen` array. The highlight, the figure strip, the re-read of the stock and the sending
 * all work from that array, so a choice survives new searches and page loads.
 */
import { useState } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { useReadAgain } from '@/components/hooks/useReadAgain';
import { useSearch } from '@/components/hooks/useSearch';
import { HeaderMenu } from '@/components/layers/HeaderMenu';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { FigureStrip } from '@/components/rows/FigureStrip';
import type { SignalledSlice } from '@/components/screens/SliceStatusOverlay';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import type { PagedList } from '@/store/pagedList';
import { AppColors } from '@/theme';
import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { getStockAgain } from '../diagram/requests';
import { canSmartInventory } from '../permissions';
import { texts } from '../texts';
import { idOfRoll } from '../types';
import { afterTap, ageColour, daysInStock, inStockNow, isAmong, issuedWith } from './suggested';
import type { SuggestedRoll, SuggestionFilter } from './types';
import { useAdded } from './useAdded';

interface Props {
  slice: SignalledSlice;
  held: PagedList<SuggestedRoll>;
  /**
   * Must build the action for exactly this filter; `loadMore` tells a further page from a new
   * reading of the list.
   */
  ask: (filter: SuggestionFilter, loadMore: boolean) => AppAction;
  /** Material, and the warehouse to look for it. */
  of: Omit<SuggestionFilter, 'search'>;
  searches: 'type' | 'submit';
  placeHolder: string;
  colour: string;
  /** Requested quantity of the line; `issued` is the quantity issued so far. */
  asked: number;
  /**
   * The strip adds the stock of the chosen rolls to this start value: with 100 issued and rolls of
   * 50 and 75.5 chosen, it shows 225.5.
   */
  issued: number;
  addLabel: string;
  refusal: [title: string, text: string];
  /** Puts whole rolls on the document. */
  add: (rolls: SuggestedRoll[], onSuccess: (reply: ServerMessage) => void) => AppAction;
}

/**
 * The widths add up to 100 (30 + 16 + 20 + 17 + 17), so keep the sum when you change one. The age
 * cell gets undefined if the date of arrival is unknown.
 */
const columns: Column<SuggestedRoll>[] = [
  { title: 'Roll_No / Lot', width: 30, text: ({ roll_No, lot_No }) => phrase`${roll_No}\n${lot_No}` },
  { title: 'Lô', width: 16, text: ({ soKien }) => soKien, align: 'center' },
  { title: 'Qty', width: 20, text: ({ soLuong_Ton }) => soLuong_Ton, align: 'right' },
  { title: 'Tuổi tồn', width: 17, text: daysInStock, align: 'right' },
  { title: 'Vị trí', width: 17, text: ({ ma_ViTriKho }) => ma_ViTriKho, align: 'center' },
];

const openCard = ({ id_TheKhoCuon }: SuggestedRoll) => navigate('TheKhoCuon', { id_TheKhoCuon });

/**
 * Shared by all instances of the screen, as the form's first value and as the empty highlight, so
 * it must not be mutated.
 */
const noRolls: SuggestedRoll[] = [];

/** Rolls in stock of a requested material. The selected ones are issued as a whole. */
export function SuggestionScreen({ slice, held, ask, of, searches, placeHolder, ...line }: Props) {
  const { search, props } = useSearch(searches);
  // After sending, `useAdded` calls the closing function only if this screen still has the focus.
  // Otherwise it reloads whatever is shown then, so a late reply doesn't close another screen.
  const added = useAdded(useCloseScreen());
  const [choosing, setChoosing] = useState(false);
  const { value, change, reset, submit, sending } = useForm(
    { chosen: noRolls },
    {
      // The right is checked on sending, so users without it can still browse and choose. In that
      // case the function shows the refusal and returns undefined instead of an action. Otherwise
      // each roll is copied with its full stock as the quantity to issue: 75.5 in stock gives a
      // `soLuong_Xuat` of 75.5.
      send: ({ chosen }) =>
        canSmartInventory()
          ? line.add(
              chosen.map(roll => ({ ...roll, soLuong_Xuat: roll.soLuong_Ton })),
              added,
            )
          : void dialogs.tell(...line.refusal, 'warning'),
    },
  );
  const { chosen } = value;
  // Without a selection there is nothing to read again. The inner `held` is the form's value when
  // the answer arrives, not the prop of the same name, so taps made during the request aren't
  // overwritten. Rolls that the answer lacks keep their old quantity; those with 0 left are
  // dropped.
  useReadAgain(
    chosen.length
      ? getStockAgain(chosen, now => reset(held => ({ chosen: inStockNow(held.chosen, now) })))
      : undefined,
  );
  // Outside of the selection mode rolls stay selected, but aren't highlighted.
  const marked = choosing ? chosen : noRolls;
  // Compares ids, not objects, because a reloaded page holds new objects for the same rolls.
  const isMarked = (roll: SuggestedRoll) => isAmong(marked, roll);
  const press = (roll: SuggestedRoll) => change(now => ({ chosen: afterTap(now.chosen, roll) }));

  // The total and the button use `chosen`, not `marked`: leaving the selection mode neither lowers
  // the sum nor prevents sending. In the table, the highlight of a marked roll replaces its age
  // colour.
  return (
    <PagedListScreen
      slice={slice}
      title={texts.suggestion}
      search={{
        ...props,
        placeHolder,
        navRight: (
          <HeaderMenu
            entries={[{ text: choosing ? 'Bỏ chọn' : 'Chọn', onPress: () => setChoosing(!choosing) }]}
          />
        ),
      }}
      filters={
        <FigureStrip
          figures={[
            { label: 'Tên màu', value: line.colour },
            { label: 'Yêu cầu', value: formatNumber(line.asked) },
            { label: 'Xuất chọn', value: formatNumber(issuedWith(chosen, line.issued)) },
          ]}
        />
      }
      query={{ ...of, search }}
      held={held}
      ask={ask}
      idOf={idOfRoll}
      busy={sending}
      emptyText={Strings.common.emptyList}
      renderList={({ data, ...list }) => (
        <DataTable
          columns={columns}
          rows={data}
          idOf={idOfRoll}
          rowColor={roll => (isMarked(roll) ? AppColors.goldAccent : ageColour(roll))}
          isChosen={choosing ? isMarked : undefined}
          onRowPress={choosing ? press : openCard}
          {...list}
        />
      )}
    >
      <ButtonBar
        buttons={[{ label: line.addLabel, disabled: !chosen.length || sending, onPress: () => submit() }]}
      />
    </PagedListScreen>
  );
}
