import type { Feature } from '../manifest';
import { texts } from './texts';

declare global {
  namespace App {
    interface Texts {
      iqa: typeof texts;
    }
  }
}

/** What other areas already show of the internal quality audits. */
export const iqa: Feature = { key: 'iqa', texts: { iqa: texts } };
