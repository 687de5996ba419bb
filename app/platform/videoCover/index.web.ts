import { redraw } from '../filePicker/redraw.web';
import type { VideoCover } from './index';

const WIDTH = 800;
const PATIENCE = 20_000;

export async function readVideoCover(uri: string): Promise<VideoCover> {
  const video = document.createElement('video');
  // Otherwise the browser wouldn't let the app copy a picture from another server's video.
  video.crossOrigin = 'anonymous';
  video.preload = 'metadata';
  video.muted = true;
  try {
    await new Promise((resolve, reject) => {
      setTimeout(() => reject(new Error('The video is too slow')), PATIENCE);
      video.requestVideoFrameCallback(resolve);
      video.onerror = reject;
      video.src = uri;
    });
    const picture = await createImageBitmap(video);
    const drawn = await redraw(picture, { within: { width: WIDTH, height: Infinity }, quality: 0.7 });
    return { uri: drawn.uri, duration: Number.isFinite(video.duration) ? video.duration : 0 };
  } finally {
    // Ends what is still being fetched.
    video.removeAttribute('src');
    video.load();
  }
}
