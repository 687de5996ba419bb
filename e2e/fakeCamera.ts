import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { create } from 'qrcode';

import { test as base } from './app';

const WIDTH = 480;
const HEIGHT = 640;
const QUIET_ZONE = 4;

/** Returns a raw video with one frame: a QR code on white paper, or only the grey wall behind it. */
function picture(text?: string): Buffer {
  const light = Buffer.alloc(WIDTH * HEIGHT, 70);
  if (text) {
    const { size, data } = create(text).modules;
    const paper = size + 2 * QUIET_ZONE;
    const scale = Math.floor((0.45 * WIDTH) / paper);
    const left = (WIDTH - paper * scale) >> 1;
    const top = (HEIGHT - paper * scale) >> 1;
    for (let y = 0; y < paper * scale; y++) {
      for (let x = 0; x < paper * scale; x++) {
        const column = Math.floor(x / scale) - QUIET_ZONE;
        const row = Math.floor(y / scale) - QUIET_ZONE;
        const inside = column >= 0 && column < size && row >= 0 && row < size;
        light[(top + y) * WIDTH + left + x] = inside && data[row * size + column] ? 20 : 235;
      }
    }
  }
  const colours = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  return Buffer.concat([
    Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F15:1 C420jpeg\nFRAME\n`),
    light,
    colours,
  ]);
}

interface Camera {
  /**
   * Shows a QR code to the camera until the next call; without a text, removes it. To be called before the
   * scanner opens or a sheet over it closes: on a slow machine, it would read the former code once more.
   */
  show: (text?: string) => void;
}

/**
 * For journeys that scan. The browser plays the video file in a loop, so the picture can be changed at any
 * time.
 */
export const test = base.extend<{ camera: Camera }, { videoFile: string }>({
  videoFile: [
    async ({}, provide) => {
      const folder = mkdtempSync(join(tmpdir(), 'camera-'));
      await provide(join(folder, 'camera.y4m'));
      rmSync(folder, { recursive: true });
    },
    { scope: 'worker' },
  ],
  launchOptions: [
    async ({ launchOptions, videoFile }, provide) => {
      writeFileSync(videoFile, picture());
      const args = [
        // The headless shell has no dialog for permissions, and refuses the camera without this.
        '--use-fake-ui-for-media-stream',
        '--use-fake-device-for-media-stream',
        `--use-file-for-fake-video-capture=${videoFile}`,
      ];
      await provide({ ...launchOptions, args });
    },
    { scope: 'worker' },
  ],
  permissions: ['camera'],
  camera: async ({ videoFile }, provide) => {
    // Overwrites the file in place, as the browser keeps it open.
    const show = (text?: string) => writeFileSync(videoFile, picture(text), { flag: 'r+' });
    show();
    await provide({ show });
  },
});

export { expect, people, signIn } from './app';
