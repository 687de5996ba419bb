import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { RecordRows } from '@/components/documents/RecordRows';
import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useUser } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { confirmFixed } from '../fixing';
import { audit5S, loadListAudit5SErrors } from '../requests';
import type { OpenError } from '../types';

/** What audits found wrong in a unit and nobody has mended yet. */
export default function Audit5SErrors() {
  const { isVPCT, donViID_Cha } = useUser();
  const { label } = Strings.screens.evaluation;
  const [chosen, setChosen] = useState<number>();
  const unitId = isVPCT ? chosen : donViID_Cha;
  const units = useFetch(audit5S.loadBranch(), { reloads: false });
  const errors = useFetch(unitId === undefined ? undefined : loadListAudit5SErrors(unitId));

  const fix = async (error: OpenError) => {
    if (await confirmFixed(error))
      errors.change(held =>
        held.filter(
          ({ id_KiemTra, tieuChi_ID }) => id_KiemTra !== error.id_KiemTra || tieuChi_ID !== error.tieuChi_ID,
        ),
      );
  };
  return (
    <FeatureScreen title={label.audit5SErrors}>
      {isVPCT ? (
        <ChoiceField
          required
          label={label.branch}
          items={units.data}
          read={units}
          chosenId={chosen}
          idOf={({ donViID }) => donViID}
          textOf={({ tenTat }) => tenTat}
          onChange={({ donViID }) => setChosen(donViID)}
        />
      ) : (
        <RecordRows
          rows={[
            {
              label: label.branch,
              value: units.data?.find(({ donViID }) => donViID === donViID_Cha)?.tenTat,
            },
          ]}
        />
      )}
      <AppFlatList
        data={errors.data}
        renderItem={({ item }) => (
          <InfoListItem
            title={item.tenTieuChi}
            description={formatDate(item.ngayKiemTra, 'DD/MM/YY')}
            onPress={() => navigate('Audit5SErrorDetail', item)}
            renderRight={
              item.canUpdate
                ? () => (
                    <IconButton
                      icon="checkmark-circle-outline"
                      label={`Đã khắc phục: ${item.tenTieuChi}`}
                      size={30}
                      color={AppColors.green}
                      onPress={() => void fix(item)}
                    />
                  )
                : undefined
            }
          />
        )}
        renderItemSeparator={Divider}
        keyExtractor={({ id_KiemTra, tieuChi_ID }) => `${id_KiemTra} ${tieuChi_ID}`}
        dataSource={errors}
        emptyText="Không còn lỗi nào cần khắc phục"
        toChoose="Chọn đơn vị để xem lỗi"
        flatListProps={{ contentContainerStyle: styles.list }}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: scaleSize(8) } });
