/*
 * Describes the cutting area as a `Feature`: its texts and an entry at place 7 of the
 * `QualityHome` menu that leads to `CuttingQualityInit` and has `canViewCutQuality` as its
 * condition. The global declarations merge into the `App` interfaces and exist for the compiler
 * alone.
 */
import { canViewCutQuality } from '../cutting/permissions';
import { cutQuality } from '../cutting/texts';
import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Texts {
      CutQuality: typeof cutQuality;
    }
    interface Routes {
      CuttingQualityInit: ToCome;
      KiemCatDetail: ToCome;
      KiemCat_List: ToCome;
      KiemTraiDetail: ToCome;
      KiemTrai_List: ToCome;
    }
  }
}

export const cutting: Feature = {
  key: 'planned/cutting',
  texts: { CutQuality: cutQuality },
  menus: {
    QualityHome: [
      {
        place: 7,
        label: cutQuality.title,
        iconSet: 'fa5',
        iconName: 'cut',
        screen: 'CuttingQualityInit',
        visible: canViewCutQuality,
      },
    ],
  },
};
