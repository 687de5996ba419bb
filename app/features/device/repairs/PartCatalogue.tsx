import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { CriteriaSubject } from '@/components/criteria/CriteriaSubject';
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { useForm } from '@/components/hooks/useForm';
import { useSearch } from '@/components/hooks/useSearch';
import { Icon } from '@/components/icons/Icon';
import { StepField } from '@/components/inputs/StepField';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import type { AppAction } from '@/store/createReducer';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';
import type { RecordId } from '@/utils/recordId';

import { getListPhuTungCreate } from '../lists';
import { rowStyles } from '../rowStyles';
import { DeviceSlice } from '../slice';
import type { MachineName, SparePartItem } from '../types';

interface Props {
  /** The repair's id. */
  about: number;
  /** Machine that the spare parts are for. */
  machine: MachineName | undefined;
  /** Query parameters besides the search text. */
  query?: object;
  issue: (part: SparePartItem, quantity: number, onIssued: (answer: ServerMessage) => void) => AppAction;
}

const listed = ({ kyHieu }: SparePartItem) => kyHieu;

const rowThat = (choose: (part: SparePartItem) => void) =>
  function renderPart({ item: part }: { item: SparePartItem }) {
    return (
      <InfoListItem
        leftIcon={<Icon name="cog-outline" size={scaleSize(24)} color={AppColors.navyBlue} />}
        title={part.kyHieu}
        description={part.tenTaiSan}
        topRight={part.donViTinh}
        onPress={() => choose(part)}
        style={rowStyles.record}
      />
    );
  };

/** Catalogue of spare parts, from which parts are issued to a repair one after another. */
export function PartCatalogue({ about, machine, query, issue }: Props) {
  const { listPhuTung } = useAppSelector(state => state.DeviceReducer);
  const { search, props } = useSearch('type');
  const [part, choose] = useState<SparePartItem>();
  const renderPart = useMemo(() => rowThat(choose), []);
  return (
    <PagedListScreen
      slice={DeviceSlice}
      title="Cấp phụ tùng sửa chữa"
      search={{ ...props, placeHolder: Strings.common.buttonSearch }}
      filters={<CriteriaSubject of={machine && phrase`${machine.tenTaiSan} ${machine.soMay}`} />}
      query={{ ...query, search }}
      held={listPhuTung}
      ask={getListPhuTungCreate}
      idOf={listed}
      renderItem={renderPart}
    >
      <BottomSheet
        visible={part !== undefined}
        onClose={() => choose(undefined)}
        title="Nhập số lượng cấp phụ tùng"
      >
        {part && (
          <Issue
            key={part.kyHieu}
            about={[about, part.kyHieu]}
            part={part}
            issue={issue}
            // Closes only the sheet of this part: the user may have chosen another one meanwhile.
            onIssued={() => choose(open => (open === part ? undefined : open))}
          />
        )}
      </BottomSheet>
    </PagedListScreen>
  );
}

interface IssueProps extends Pick<Props, 'issue'> {
  about: RecordId;
  part: SparePartItem;
  onIssued: () => void;
}

/** How many of the chosen part go into the machine. */
function Issue({ about, part, issue, onIssued }: IssueProps) {
  const { value, change, sending, submit } = useForm(
    { quantity: 1 },
    {
      about,
      validate: ({ quantity }) => (quantity >= 1 ? undefined : 'Vui lòng nhập số lượng phụ tùng'),
      send: ({ quantity }) =>
        issue(part, quantity, ({ code, message }) => {
          onIssued();
          AppGlobals.showToast({ type: 'success', text1: phrase`${message}: ${code}` });
        }),
    },
  );
  return (
    <>
      <View style={styles.chosen}>
        <View style={styles.name}>
          <Text style={AppTexts.heading}>{part.kyHieu}</Text>
          <Text style={AppTexts.note}>{phrase`${part.tenTaiSan} · ${part.donViTinh}`}</Text>
        </View>
        <StepField
          name={part.tenTaiSan}
          label="Số lượng"
          least={1}
          value={value.quantity}
          onChange={quantity => change({ quantity })}
        />
      </View>
      <AppButton label="Xác nhận thêm" role="do" disabled={sending} onPress={() => submit()} />
    </>
  );
}

const styles = StyleSheet.create({
  chosen: { alignItems: 'center', flexDirection: 'row', marginBottom: scaleSize(14) },
  name: { flex: 1 },
});
