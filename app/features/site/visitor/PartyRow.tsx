/*
 * Shows a visiting party as a list row with its short name, phone and email, leaving out those
 * that are empty. Tapping the row opens the party's invitations.
 */
import { IconButton } from '@/components/buttons/IconButton';
import { Icon } from '@/components/icons/Icon';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { IconLines } from './IconLines';
import { canUpdateCustomerCategory } from './permissions';
import type { CustomerCategoryItem } from './types';

/**
 * The right to update parties governs only the button at the right, which is disabled without it;
 * the row itself opens for everyone. What the button offers is up to the list, through `onMore`.
 */
export const PartyRow = ({ party, onMore }: { party: CustomerCategoryItem; onMore: () => void }) => (
  <InfoListItem
    leftIcon={<Icon name="people-outline" size={scaleSize(26)} color={AppColors.secondary2} />}
    title={party.tenDonVi}
    renderDescription={() => (
      <IconLines
        lines={[
          ['business-outline', party.tenVietTat],
          ['call-outline', party.soDienThoai],
          ['mail-outline', party.email],
        ]}
      />
    )}
    renderRight={() => (
      <IconButton
        icon="ellipsis-vertical"
        label={phrase`Sửa hoặc xóa ${party.tenDonVi}`}
        disabled={!canUpdateCustomerCategory()}
        onPress={onMore}
      />
    )}
    onPress={() => navigate('ListAppointment', { id_Khach: party.id_Khach })}
  />
);
