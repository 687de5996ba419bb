import type { Feature } from '../manifest';
import { showIQA } from './permissions';
import { texts } from './texts';

declare global {
  namespace App {
    interface Texts {
      iqa: typeof texts;
    }
    interface Routes {
      IQAInit: ToCome;
    }
  }
}

/** What other areas already show of the internal quality audits. */
export const iqa: Feature = {
  key: 'iqa',
  texts: { iqa: texts },
  menus: {
    QualityHome: [
      {
        place: 1,
        label: texts.label,
        iconSet: 'fa5',
        iconName: 'clipboard-check',
        screen: 'IQAInit',
        visible: showIQA,
      },
    ],
  },
};
