import { type ComponentProps, Fragment, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { byPlace, useMenu } from '@/navigation/useMenu';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics, font, scaleSize } from '@/theme';
import { sectionsBy } from '@/utils/sectionsBy';

import { EmptyState } from '../placeholders/EmptyState';
import { MenuItem, type MenuItemProps } from '../rows/MenuItem';
import { FeatureScreen } from './FeatureScreen';

export interface MenuRow extends Omit<MenuItemProps, 'paddingHorizontal'> {
  /** Its place among the rows of other features. */
  place?: number;
  /** Called on each render. */
  visible?: () => boolean;
  /** Rows of one section stand together under its name. */
  section?: string;
}

interface Props extends Omit<ComponentProps<typeof FeatureScreen>, 'children'> {
  rows?: MenuRow[];
  /** The route under which features add rows to this menu. */
  menu?: App.RouteName;
  /** Whether rows that don't say so themselves end in a chevron. */
  iconRight?: boolean;
  /** Stays put over the rows. */
  above?: ReactNode;
}

/** Menu that leads to other screens. Users only see the rows that they have a right to. */
export function MenuScreen({ rows = [], menu, iconRight, above, ...frame }: Props) {
  // Re-renders when the user changes, as `visible` reads their rights.
  useAppSelector(state => state.AuthReducer.user);
  const shown: MenuRow[] = [...rows.filter(({ visible }) => !visible || visible()), ...useMenu(menu)];
  return (
    <FeatureScreen {...frame}>
      {above}
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        {sectionsBy(shown.sort(byPlace), ({ section }) => section).map(({ key, title, data }) => (
          <Fragment key={key}>
            {title !== '' && (
              <Text style={styles.section} role="heading">
                {title}
              </Text>
            )}
            {data.map(row => (
              <MenuItem key={row.label} iconRight={iconRight} {...row} />
            ))}
          </Fragment>
        ))}
        {!shown.length && !above && (
          <EmptyState text="Bạn chưa được cấp quyền ở mục này. Vui lòng liên hệ bộ phận IT." />
        )}
      </ScrollView>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: AppMetrics.padding },
  section: {
    ...font(17, 'bold', AppColors.white),
    backgroundColor: AppColors.deepAccent,
    marginHorizontal: -AppMetrics.padding,
    paddingVertical: scaleSize(10),
    textAlign: 'center',
  },
});
