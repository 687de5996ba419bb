import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { ImportNote } from '../../imports/ImportNote';
import { getImportInternalDetail } from '../requests';
import { ImportInternalSlice } from '../slice';

export default function ImportInternalDetail() {
  const params = useParams<'ImportInternalDetail'>();
  return (
    <ImportNote
      slice={ImportInternalSlice}
      params={params}
      load={getImportInternalDetail}
      onTakeIn={open => navigate('ImportInternalCreate', open)}
    />
  );
}
