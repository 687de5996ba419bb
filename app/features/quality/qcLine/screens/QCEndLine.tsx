import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { ButtonAction, SettingButton } from '@/components/buttons/headerButtons';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useLoad } from '@/components/hooks/useLoad';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { useReloadListener } from '@/components/hooks/useReloadListener';
import { Icon } from '@/components/icons/Icon';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import type { SelectHandle } from '@/components/select/SelectModal';
import { useMarkStale } from '@/components/unsaved/stale';
import { navigate } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import type { PickedFile } from '@/platform/filePicker';
import { useAppSelector } from '@/store/hooks';
import { AppColors, commonStyles, font, scaleSize } from '@/theme';

import { isQCLineAll } from '../../permissions';
import { getDSDonViPhongBanQC, getDSToMay } from '../actions';
import { BigButton } from '../BigButton';
import { garmentsOf, titleOf } from '../config';
import { Counters } from '../Counters';
import { ErrorPanel } from '../ErrorPanel';
import { FixPanel } from '../FixPanel';
import { LineConfigSheet } from '../LineConfigSheet';
import { MainPanel } from '../MainPanel';
import { getAssignedConfig, scanQrCode } from '../requests';
import { garmentOf } from '../results';
import { QCLineSlice } from '../slice';
import type { QCErrorRecord, QCLineConfig, ScannedCode } from '../types';
import { useErrorEntry, withLabel } from '../useErrorEntry';
import { useIgnoredPress } from '../useIgnoredPress';
import { useLine } from '../useLine';
import { useLineConfig } from '../useLineConfig';
import { useResults } from '../useResults';

/** The inspection of a sewing line, garment by garment. */
export default function QCEndLine() {
  const chosen = useLineConfig();
  const { config } = chosen;
  // Waits until the persisted line is known, as drafts are restored by line.
  return config === undefined ? (
    <FeatureScreen slice={QCLineSlice} title={titleOf(config)} />
  ) : (
    <LineInspection {...chosen} config={config} />
  );
}

type Chosen = ReturnType<typeof useLineConfig>;

function LineInspection({
  config,
  item,
  isOver,
  clear,
  choose,
  complete,
}: Chosen & { config: QCLineConfig | null }) {
  const line = useLine(config);
  const results = useResults(config, line);
  const ignored = useIgnoredPress();
  const form = useErrorEntry(config, item, results);
  const [garment, setGarment] = useState<QCErrorRecord>();
  const ask = useLoadOnDemand(garment);
  const [isOutdated, setOutdated] = useState(false);
  // Reloads the garment: a repair may be saved although its request got no response.
  const lookAgain = async ({ inBackground }: { inBackground: boolean }) => {
    const show = (found: ScannedCode) => {
      const now = garmentOf(found);
      setGarment(now);
      if (!now) AppGlobals.showToast({ type: 'info', text1: 'Sản phẩm này đã sửa xong' });
    };
    const scan = scanQrCode(garment!.qrcode, config?.phongBanID, show);
    setOutdated((await ask({ ...scan, inBackground })) === false);
  };
  useReloadListener(lookAgain, garment !== undefined);
  useMarkStale(isOutdated && garment !== undefined, lookAgain);
  const [configures, setConfigures] = useState(false);
  const errorSheets = useRef<SelectHandle>(null);
  const leaveScreen = useCloseScreen();
  const { data: assigned } = useFetch(!config ? getAssignedConfig() : undefined, {
    reloads: false,
  });
  const places = useLoad(isQCLineAll() ? getDSDonViPhongBanQC() : getDSToMay(), { reloads: false });
  const { dsToMay, dsPhongBan } = useAppSelector(state => state.QCLineReducer);
  const lineName = [...dsToMay, ...dsPhongBan].find(
    ({ phongBanID }) => phongBanID === config?.phongBanID,
  )?.tenBoPhan;

  const addError = () => errorSheets.current?.showModal();
  const scan = (type: 1 | 2, onSuccess: (code: string, found: unknown) => void) =>
    navigate('QCScanQRCode', { type, phongBanID: config?.phongBanID, canManually: true, onSuccess });
  const scanGarment = () =>
    scan(1, (qrCode, photo) => {
      form.change(held => withLabel(held, qrCode, photo as PickedFile | undefined));
      addError();
    });

  const isBetween = !garment && !form.isOpen;
  const leaveItem = useEffectEvent(clear);
  useEffect(() => {
    if (isOver && isBetween) leaveItem();
  }, [isOver, isBetween]);
  const leave = () => {
    if (garment) setGarment(undefined);
    else if (form.isOpen) form.leave();
    else leaveScreen();
  };
  return (
    <FeatureScreen
      slice={QCLineSlice}
      title={titleOf(config)}
      onBack={leave}
      onBlockedTap={config && isBetween ? ignored.note : undefined}
      // Hidden while a garment is being recorded, as its line and item must not change then.
      right={
        isBetween && (
          <View style={styles.actions}>
            {config && (
              <ButtonAction
                iconName="construct-outline"
                label="Danh sách sửa lỗi"
                onPress={() =>
                  navigate('QALeaderRepairList_DanChuyen_IEL', {
                    data: {
                      phongBanId: config.phongBanID,
                      danChuyenID: config.maHang,
                      typeQC: config.qcType,
                    },
                  })
                }
              />
            )}
            <SettingButton onPress={() => setConfigures(true)} />
          </View>
        )
      }
    >
      {config ? (
        <>
          <TouchableOpacity
            style={styles.line}
            onPress={() => setConfigures(true)}
            disabled={!isBetween}
            role="button"
          >
            <Text style={styles.lineName} numberOfLines={1}>
              {[lineName, item?.maHang, config.color, config.size].filter(Boolean).join(' · ')}
            </Text>
            {isBetween && <Icon name="chevron-down" size={scaleSize(16)} color={AppColors.greyMVA} />}
          </TouchableOpacity>
          <Counters
            counters={line.counters}
            onReload={() => {
              complete();
              line.complete();
            }}
          />
          {garment && (
            <FixPanel
              config={config}
              garment={garment}
              onFixed={error =>
                results?.repair(garment, error, next =>
                  setGarment(open => (open?.id === garment.id ? next : open)),
                )
              }
              onLeave={leave}
            />
          )}
          {form.isOpen && (
            <ErrorPanel
              config={config}
              itemName={item?.maHang}
              line={line}
              form={form}
              errorSheets={errorSheets}
              onAddError={addError}
              onScan={scanGarment}
            />
          )}
          {/* Hidden instead of unmounted, to keep its state. */}
          <View style={isBetween ? commonStyles.flex : styles.hidden}>
            <MainPanel
              // Remounts when the line or item changes, as a discarded garment belongs to the previous one.
              key={garmentsOf(config).join()}
              config={config}
              itemName={item?.maHang}
              line={line}
              results={results}
              ignored={ignored}
              onError={() => {
                form.start();
                scanGarment();
              }}
              onScanRepaired={() => scan(2, (_, found) => setGarment(found as QCErrorRecord))}
            />
          </View>
        </>
      ) : (
        <View style={styles.start}>
          <Text style={styles.missing}>Chưa chọn tổ may và mã hàng để kiểm</Text>
          <View style={styles.choose}>
            <BigButton
              huge
              label="Chọn tổ may"
              icon="options-outline"
              color={AppColors.secondary2}
              onPress={() => setConfigures(true)}
            />
          </View>
        </View>
      )}
      <LineConfigSheet
        visible={configures}
        onClose={() => setConfigures(false)}
        config={{ ...assigned, ...config, item }}
        places={places}
        onChoose={(...chosen) => {
          choose(...chosen);
          line.renewCatalogue();
        }}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  actions: { columnGap: scaleSize(14), flexDirection: 'row' },
  line: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: scaleSize(6),
    justifyContent: 'center',
    minHeight: scaleSize(40),
    paddingHorizontal: scaleSize(12),
  },
  lineName: { ...font(15, 'bold'), flexShrink: 1 },
  hidden: { display: 'none' },
  start: { flex: 1, justifyContent: 'flex-end', padding: scaleSize(20) },
  missing: { ...font(16, 'italic', AppColors.red), marginBottom: scaleSize(20), textAlign: 'center' },
  choose: { flexDirection: 'row' },
});
