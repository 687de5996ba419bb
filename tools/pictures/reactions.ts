import { place, svg } from './draw';
import { glyph } from './icons';

const face = (name: string) => svg(120, 120, place(glyph(name), 0, 0, 120));

/** The reactions of the staff network, by file name. Likes are drawn by the app itself. */
export const reactions: Record<string, string> = {
  'love.png': face('red-heart'),
  'haha.png': face('face-with-tears-of-joy'),
  'wow.png': face('astonished-face'),
  'sad.png': face('crying-face'),
  'angry.png': face('pouting-face'),
};
