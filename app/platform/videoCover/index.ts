import { createVideoPlayer, type VideoPlayer } from 'expo-video';

import { redraw } from '../filePicker/redraw';

export interface VideoCover {
  /** Address of the video's first picture. */
  uri: string;
  /** In seconds; 0 when the video doesn't tell. */
  duration: number;
}

const WIDTH = 800;
const PATIENCE = 20_000;

const opened = (player: VideoPlayer, uri: string) =>
  new Promise<number>((resolve, reject) => {
    setTimeout(() => reject(new Error('The video is too slow')), PATIENCE);
    player.addListener('sourceLoad', ({ duration }) => resolve(duration));
    player.addListener('statusChange', ({ error }) => error && reject(new Error(error.message)));
    player.replaceAsync({ uri }).catch(reject);
  });

/** The first picture of a video and its length, for which no more than its beginning is fetched. */
export async function readVideoCover(uri: string): Promise<VideoCover> {
  const player = createVideoPlayer(null);
  try {
    player.bufferOptions = { preferredForwardBufferDuration: 1, maxBufferBytes: 256 * 1024 };
    const duration = await opened(player, uri);
    const [picture] = await player.generateThumbnailsAsync(0, { maxWidth: WIDTH });
    const drawn = await redraw(picture, { quality: 0.7 });
    picture.release();
    return { uri: drawn.uri, duration: Number.isFinite(duration) ? duration : 0 };
  } finally {
    player.release();
  }
}
