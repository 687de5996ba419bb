/*
 * Draws the news list and picks a text card or a media row by the type of each item. It owns what
 * must outlive a row: a `Sound` for each item that needed one, and the video opened in the large
 * viewer. `useVisibleVideos` supplies the refs and the viewability settings for the small players,
 * and is told whether the viewer is open.
 */
import { type ComponentProps, useCallback, useEffect, useState } from 'react';
import { type ListRenderItem, StyleSheet, View } from 'react-native';

import { Sound } from '@/components/audio/Sound';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { navigate } from '@/navigation/NavigationService';
import { AppColors } from '@/theme';

import { NewsCard } from './NewsCard';
import { NewsMediaRow } from './NewsMediaRow';
import type { NewsItem } from './types';
import { useVisibleVideos } from './useVisibleVideos';

/**
 * Passes the id alone, as the route expects, so the detail screen opens the same way from here and
 * from a notification.
 */
const open = ({ id }: NewsItem) => navigate('NewsDetail', { news: { id } });
const newsId = ({ id }: NewsItem) => String(id);

/** The sounds of a list play on while the user scrolls and reads, until the list is closed. */
function useSounds() {
  // The initialiser runs once, so the map stays the same across renders. It is filled in place,
  // which causes no render.
  const [sounds] = useState(() => new Map<number, Sound>());
  // The map never changes its identity, so this clean-up runs when the list unmounts and releases
  // the sounds made until then.
  useEffect(() => () => sounds.forEach(sound => sound.release()), [sounds]);
  return useCallback(
    (id: number) => {
      // Made on first demand. Asking for item 5 again gives the same `Sound`, so a row that is
      // mounted anew after scrolling gets back the one it had.
      if (!sounds.has(id)) sounds.set(id, new Sound());
      return sounds.get(id)!;
    },
    [sounds],
  );
}

interface Props extends ComponentProps<typeof AppFlatList<NewsItem>> {
  rate: ComponentProps<typeof NewsCard>['onSetRate'];
  findAudio: ComponentProps<typeof NewsMediaRow>['getAudioUrl'];
}

/** Texts, sounds and videos of the news. */
export function NewsListView({ rate, findAudio, ...list }: Props) {
  const [video, setVideo] = useState<FileMedia | null>(null);
  const { refOf, viewabilityConfig, onViewableItemsChanged } = useVisibleVideos(!!video);
  const soundOf = useSounds();
  const renderItem = useCallback<ListRenderItem<NewsItem>>(
    ({ item }) => {
      if (item.type === 'news') return <NewsCard data={item} onPress={open} onSetRate={rate} />;
      // An unknown type gets an empty view, because `NewsMediaRow` would draw it as a video.
      if (item.type !== 'audio' && item.type !== 'video') return <View />;
      return (
        <NewsMediaRow
          data={item}
          soundOf={soundOf}
          getAudioUrl={findAudio}
          videoRef={refOf(item.id)}
          onOpenVideo={uri => setVideo({ uri, type: 'video' })}
        />
      );
    },
    [rate, findAudio, soundOf, refOf],
  );
  return (
    <>
      <AppFlatList
        {...list}
        renderItem={renderItem}
        keyExtractor={newsId}
        flatListProps={{
          style: styles.list,
          // Small, as each visible video needs a player, and phones support only a few.
          windowSize: 5,
          viewabilityConfig,
          onViewableItemsChanged,
        }}
      />
      <MediaViewer fileMedia={video} onClose={setVideo} />
    </>
  );
}

const styles = StyleSheet.create({ list: { backgroundColor: AppColors.disable } });
