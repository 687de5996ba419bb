/*
 * Lists import notes by giving ImportNotes the state, request and title for this kind. A row shows
 * the goods code above the import type, and pressing it opens ImportRemmantDetail with the note's
 * IDs.
 */
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { phrase } from '@/utils/phrase';

import { ImportNotes } from '../../imports/ImportNotes';
import { texts } from '../../texts';
import { getListImportInventory } from '../requests';
import { ImportRemnantSlice } from '../slice';

export default function ImportRemnantContainer() {
  return (
    <ImportNotes
      slice={ImportRemnantSlice}
      title={texts.nhapLaiVai}
      held={useAppSelector(state => state.ImportRemnantReducer)}
      ask={getListImportInventory}
      descriptionOf={note => phrase`${note.maHang}\n${note.ten_LoaiNhapKho}`}
      onOpen={note => navigate('ImportRemmantDetail', note)}
    />
  );
}
