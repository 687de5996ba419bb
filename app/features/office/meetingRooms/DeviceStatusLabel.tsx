import { Text } from 'react-native';

import { AppTexts } from '@/theme';

import { deviceStates } from './rules';

/** How a device is, in words. */
export function DeviceStatusLabel({ status }: { status: number }) {
  const state = deviceStates.find(({ id }) => id === status);
  return (
    <Text style={state ? [AppTexts.strong, { color: state.color }] : AppTexts.body}>
      {state?.name ?? 'Không xác định'}
    </Text>
  );
}
