import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';

import { ImportNote } from '../../imports/ImportNote';
import { getImportInternalDetail } from '../actions';
import { ImportInternalSlice } from '../slice';

export default function TransferredNote() {
  const params = useParams<'ImportInternalDetail'>();
  return (
    <ImportNote
      slice={ImportInternalSlice}
      params={params}
      held={useAppSelector(state => state.ImportInternalReducer)}
      load={getImportInternalDetail}
      onTakeIn={() => navigate('ImportInternalCreate', params)}
    />
  );
}
