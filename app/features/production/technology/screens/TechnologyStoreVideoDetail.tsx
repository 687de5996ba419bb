/*
 * Lists the videos of one cluster, which arrive complete in the route data, and plays the chosen
 * one. A press stores the file's address in `played`, and the viewer shows whatever that state
 * holds.
 */
import { useCallback, useState } from 'react';

import { AppFlatList } from '@/components/lists/AppFlatList';
import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { CountRow } from '@/components/rows/CountRow';
import { Divider } from '@/components/rows/Divider';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { fileUrl } from '@/utils/fileUrl';

import type { QuickVideoItem } from '../types';

/**
 * List keys have to be strings, so the numeric ID is converted.
 */
const idOf = ({ id_CongDoan }: QuickVideoItem) => String(id_CongDoan);

/** The videos of a cluster, each of one operation. */
export default function TechnologyStoreVideoDetail() {
  const { tenCum, data } = useParams<'TechnologyStoreVideoDetail'>().data;
  // Null means that no video is chosen.
  const [played, setPlayed] = useState<FileMedia | null>(null);
  // Needs no dependencies: everything that varies comes from `item`, and React keeps `setPlayed`
  // the same between renders.
  const renderVideo = useCallback(
    ({ item }: { item: QuickVideoItem }) => (
      <CountRow
        name={item.tenCongDoan}
        icon="play-circle"
        onPress={() => setPlayed({ uri: fileUrl(item.duongDan_File), type: 'video' })}
      />
    ),
    [],
  );
  return (
    <FeatureScreen title={tenCum || 'Chi tiết'}>
      <AppFlatList data={data} renderItem={renderVideo} keyExtractor={idOf} renderItemSeparator={Divider} />
      <MediaViewer fileMedia={played} onClose={setPlayed} />
    </FeatureScreen>
  );
}
