import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { phrase } from '@/utils/phrase';

import { ImportNotes } from '../../imports/ImportNotes';
import { texts } from '../../texts';
import { getListImportInternal } from '../requests';
import { ImportInternalSlice } from '../slice';

export default function ImportInternal() {
  return (
    <ImportNotes
      slice={ImportInternalSlice}
      title={texts.importInternal}
      held={useAppSelector(state => state.ImportInternalReducer)}
      ask={getListImportInternal}
      descriptionOf={note => phrase`${note.maHang}\n- ${note.ten_LoaiNhapKho}`}
      onOpen={note => navigate('ImportInternalDetail', note)}
    />
  );
}
