/*
 * Loads the videos as one flat list, groups them by cluster and shows each cluster with its number
 * of videos. Pressing a cluster passes the whole group through the route, so the next screen has
 * its videos at hand.
 */
import { useMemo } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { CountHeads, CountRow } from '@/components/rows/CountRow';
import { Divider } from '@/components/rows/Divider';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';

import { onGetVideoThaoTacNhanh } from '../requests';
import { TechnologySlice } from '../slice';
import type { QuickVideoGroup } from '../types';
import { videosTTN } from '../videos';

const renderCluster = ({ item, index }: { item: QuickVideoGroup; index: number }) => (
  <CountRow
    name={`${index + 1}. ${item.tenCum || 'Cụm khác'}`}
    count={item.data.length}
    onPress={() => navigate('TechnologyStoreVideoDetail', { data: item })}
  />
);
/**
 * Works as a key because `videosTTN` gives one group per name. An unnamed cluster has an empty key
 * and is shown as "Cụm khác".
 */
const idOf = ({ tenCum }: QuickVideoGroup) => tenCum;

/** How operations are done best, by the cluster they belong to. */
export default function TechnologyStoreVideo() {
  const videos = useFetch(onGetVideoThaoTacNhanh());
  // Until a reply is there, an empty list is grouped. Later renders regroup only when the data
  // changes.
  const clusters = useMemo(() => videosTTN(videos.data?.results ?? []), [videos.data]);
  return (
    <FeatureScreen slice={TechnologySlice} title="Danh sách cụm">
      <CountHeads name="Tên cụm" count="SL" />
      <AppFlatList
        data={clusters}
        renderItem={renderCluster}
        keyExtractor={idOf}
        renderItemSeparator={Divider}
        dataSource={videos}
      />
    </FeatureScreen>
  );
}
