import { useCallback, useState } from 'react';

import { IconButton } from '@/components/buttons/IconButton';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { changeVBNBFilter, getFileVBNB, getListVBNoiBo } from '../actions';
import { DocumentsSlice } from '../slice';
import type { DocumentFilter, InternalDocumentItem } from '../types';

const idOf = ({ id }: InternalDocumentItem) => id;

interface RowProps {
  document: InternalDocumentItem;
  onDownload: () => void;
}

function DocumentRow({ document, onDownload }: RowProps) {
  const { id, trichYeu, soVB, loaiVanBan, ngayVB } = document;
  return (
    <InfoListItem
      title={trichYeu}
      description={phrase`${loaiVanBan} ${soVB}\n${formatDate(ngayVB, 'DD/MM/YYYY')}`}
      renderRight={() => (
        <IconButton
          icon="download-outline"
          label={phrase`${Strings.screens.document.download} ${trichYeu}`}
          size={24}
          onPress={onDownload}
        />
      )}
      onPress={() => navigate('DocumentDetails', { data: { id } })}
    />
  );
}

const ask = (filter: DocumentFilter, loadMore: boolean) =>
  loadMore ? getListVBNoiBo(true) : changeVBNBFilter(filter);

export default function Documents() {
  const { vbnb } = useAppSelector(state => state.DocumentsReducer);
  const askForFile = useLoadOnDemand();
  const [downloading, setDownloading] = useState(false);
  const { search, props } = useSearch('submit');
  const texts = Strings.screens.document;
  const renderDocument = useCallback(
    ({ item }: { item: InternalDocumentItem }) => {
      const download = async () => {
        setDownloading(true);
        await askForFile(getFileVBNB(item.id, item.trichYeu));
        setDownloading(false);
      };
      return <DocumentRow document={item} onDownload={() => void download()} />;
    },
    [askForFile],
  );
  return (
    <PagedListScreen
      slice={DocumentsSlice}
      title={texts.title}
      search={{ ...props, placeHolder: texts.titleSearch }}
      query={{ search }}
      held={vbnb}
      ask={ask}
      idOf={idOf}
      renderItem={renderDocument}
      busy={downloading}
      reloads={false}
    />
  );
}
