import type { Feature } from '../manifest';
import { qcLine } from './qcLine';
import { texts } from './texts';

declare global {
  namespace App {
    interface Texts {
      quality: typeof texts;
    }
  }
}

export const quality: Feature[] = [{ key: 'quality', texts: { quality: texts } }, qcLine];
