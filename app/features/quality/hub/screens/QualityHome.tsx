import { IconF5 } from '@/components/icons/IconF5';
import { type MenuRow, MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';
import { AppColors, scaleSize } from '@/theme';

import { canViewCutQuality } from '../../../cutting/permissions';
import { showIQA } from '../../../iqa/permissions';
import { canViewQALeader } from '../../../qa_leader/permissions';
import { canViewLayoutMac, canViewPreFinal_Final, usesQCMenu } from '../../permissions';
import { QualitySlice } from '../slice';

const row = (icon: string, label: string, screen: string, visible?: () => boolean): MenuRow => ({
  label,
  iconComp: <IconF5 name={icon} size={scaleSize(25)} color={AppColors.secondary2} />,
  iconRight: false,
  screen,
  visible,
});

/** Several of the areas aren't built yet; their rows say so. */
export default function QualityHome() {
  const { welcome, iqa, quality, QALeader, LabTest, CutQuality } = Strings.screens;
  return (
    <MenuScreen
      slice={QualitySlice}
      title={welcome.functions.quality}
      rows={[
        row('clipboard-check', iqa.label, 'IQAInit', showIQA),
        row('award', quality.line.title, 'QCInEndLine', usesQCMenu),
        row('spell-check', quality.line.layoutMac, 'LayoutMac_Init', canViewLayoutMac),
        row('award', quality.line.pre_final_final, 'PreFinalView', canViewPreFinal_Final),
        row('sun', QALeader.title, 'QALeaderMenu', canViewQALeader),
        row('flask', LabTest.title, 'LabTestResults'),
        row('cut', CutQuality.title, 'CuttingQualityInit', canViewCutQuality),
      ]}
    />
  );
}
