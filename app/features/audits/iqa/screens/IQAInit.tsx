import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';

export default function IQAInit() {
  const texts = Strings.screens.iqa;
  const icons = { iconSet: 'fa5' as const };
  return (
    <MenuScreen
      title={texts.label}
      iconRight={false}
      rows={[
        {
          ...icons,
          label: texts.planLabel,
          iconName: 'calendar-alt',
          onPress: () => navigate('IQAPlan', { mode: 'plan' }),
        },
        {
          ...icons,
          label: texts.evaluateLabel,
          iconName: 'tasks',
          onPress: () => navigate('IQAPlan', { mode: 'evaluate' }),
        },
        { ...icons, label: texts.capLabel, iconName: 'tools', onPress: () => navigate('IQACapList') },
        { ...icons, label: texts.reportLabel, iconName: 'chart-pie', onPress: () => navigate('IQAReport') },
        { ...icons, label: texts.ratingLabel, iconName: 'star', onPress: () => navigate('IQARating') },
      ]}
    />
  );
}
