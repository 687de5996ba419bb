import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { useIsBlocked } from '@/components/unsaved/stale';
import { Strings } from '@/i18n';
import { useUser } from '@/store/hooks';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';

import { BigButton } from './BigButton';
import { idsOf } from './config';
import { RecordedErrors } from './ErrorRows';
import { LabelledText } from './LabelledText';
import { panelStyles } from './panelStyles';
import { PhotoFrame } from './PhotoFrame';
import type { QCErrorRecord, QCLineConfig, RecordedError } from './types';

interface Props {
  config: QCLineConfig;
  garment: QCErrorRecord;
  /** Receives the repaired error; `undefined` if all are repaired. */
  onFixed: (error?: RecordedError) => void;
  onLeave: () => void;
}

/** A garment has come back repaired. */
export function FixPanel({ config, garment, onFixed, onLeave }: Props) {
  const texts = Strings.screens.quality;
  const { maNS } = useUser();
  const isOutdated = useIsBlocked();
  return (
    <View style={commonStyles.flex}>
      <ScrollView contentContainerStyle={panelStyles.page}>
        <View style={styles.garment}>
          <PhotoFrame uri={garment.image} label="Ảnh sản phẩm" />
          <View style={styles.texts}>
            <LabelledText label={texts.qrcode} text={garment.qrcode} />
            <LabelledText label={texts.note} text={garment.ghiChu} />
          </View>
        </View>
        <RecordedErrors errors={garment.errors} onFixed={isOutdated ? undefined : onFixed} />
        <Text style={AppTexts.aside}>{idsOf(maNS, config)}</Text>
      </ScrollView>
      <View style={panelStyles.bar}>
        <BigButton label={Strings.common.buttonCancel} color={AppColors.greyMVA} onPress={onLeave} />
        <BigButton
          label={texts.buttonFixed}
          icon="checkmark-done"
          color={AppColors.deepAccent}
          disabled={isOutdated}
          onPress={() => onFixed()}
          style={styles.all}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  garment: { flexDirection: 'row', gap: scaleSize(12) },
  texts: { flex: 1, gap: scaleSize(8) },
  all: { flex: 2 },
});
