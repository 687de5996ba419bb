/*
 * Shows one person's posts under a header made of the profile, some facts and shortcuts. `isOwn`
 * steers nearly everything: whose data is shown, which posts are requested, whether pictures can
 * be changed, and whether the follow bar or the user's own shortcuts appear. The header is a
 * function, since `PostList` supplies the `write` callback that the new-post bar calls. Picture
 * changes are dispatched to the store by the two functions above the component.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { dispatch, dispatchAndWait } from '@/store/dispatch';
import { useAppSelector, useUser } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { uploadAvatar } from '../../main/home/actions';
import { DueTasksStrip } from '../dueTasks/DueTasksStrip';
import { ManagedPagesStrip } from '../pages/ManagedPagesStrip';
import { uploadCoverImage } from '../people/actions';
import { canAdminHrm } from '../permissions';
import { BigLine, ThinLine } from '../posts/FeedPlaceholders';
import { showNewAvatar } from '../posts/lists';
import { NewPostBar } from '../posts/NewPostBar';
import { PostList } from '../posts/PostList';
import { HrmSlice, updateHrmState } from '../slice';
import { HRM_ME, HRM_USER, type NhanSuItem } from '../types';
import { FollowMessageBar } from './FollowMessageBar';
import { ProfileHeader } from './ProfileHeader';
import { TimelineInfoRows } from './TimelineInfoRows';

/**
 * `screen` is both the route to open and the React key, so each screen may appear here once. The
 * narrow union lets the compiler check the route names.
 */
const ways: { label: string; screen: 'Survey' | 'Salary' | 'ChamCong' }[] = [
  { label: 'Khảo sát ý kiến', screen: 'Survey' },
  { label: 'Lương', screen: 'Salary' },
  { label: 'Chấm công online', screen: 'ChamCong' },
];

/**
 * The upload's callback gets the code and the new address, passes them to the post lists and then
 * sets `isReloadHistory` in the HRM state. Both upload functions are outside the component because
 * they need nothing from it, and so stay the same between renders.
 */
const changeAvatar = (image: { path: string }) =>
  dispatchAndWait(
    uploadAvatar(image, ({ maNS, avatarUrl }) => {
      showNewAvatar(maNS ?? '', avatarUrl);
      dispatch(updateHrmState({ actionID: { isReloadHistory: true } }));
    }),
  );
const changeCover = (image: { path: string }) => dispatchAndWait(uploadCoverImage(image));

/** Somebody's profile and posts; the user's own without a record. */
export function Timeline({ title, person }: { title: string; person?: NhanSuItem }) {
  const me = useUser();
  // Read from the home feature's state because the avatar upload is an action of that feature, not
  // of the HRM slice.
  const sendsAvatar = useAppSelector(state => state.HomeReducer.requesting);
  // A record with the user's own code counts as own too. Otherwise users who open themselves from
  // a list would get the follow bar and no way to change their pictures.
  const isOwn = !person || person.maNS === me.maNS;
  // The order matters: on the own timeline the account's fields overwrite those of the record. The
  // job title is copied into `chucDanh` because the info rows look there first: a record with 'A'
  // and an account whose `tenChucVu` is 'B' show 'B'. For somebody else the spread of `false` adds
  // nothing.
  const shown = { ...person, ...(isOwn && { ...me, chucDanh: me.tenChucVu }) } as NhanSuItem;
  const { maNS, maNSID, ten } = shown;
  // Whoever may not read the details gets no `onDetail` below, and the info rows then leave out
  // the link to them.
  const mayRead = isOwn || canAdminHrm();
  // `key={maNS}` mounts a new list when the code changes, so that component state from one
  // person's posts isn't carried over to the next person's.
  return (
    <FeatureScreen slice={HrmSlice} title={title} about={isOwn ? undefined : phrase`${shown.hoDem} ${ten}`}>
      <PostList
        key={maNS}
        status={isOwn ? HRM_ME : HRM_USER}
        code={maNS ?? ''}
        header={write => (
          <>
            <ProfileHeader
              user={shown}
              uploadAvatar={isOwn ? changeAvatar : undefined}
              sendsAvatar={isOwn && sendsAvatar}
              uploadCoverImage={isOwn ? changeCover : undefined}
            />
            {!isOwn && <FollowMessageBar user={shown} />}
            <ThinLine />
            <TimelineInfoRows
              user={shown}
              onDetail={mayRead ? () => navigate('HrmDetail', { data: { maNSID, maNS } }) : undefined}
            />
            {isOwn && <ManagedPagesStrip />}
            <BigLine />
            <NewPostBar title="Bài viết" statusPost="Bạn đang nghĩ gì ?" onPress={write} />
            {isOwn && (
              <View style={styles.ways}>
                {ways.map(({ label, screen }) => (
                  <TouchableOpacity
                    key={screen}
                    style={styles.way}
                    onPress={() => navigate(screen)}
                    role="button"
                  >
                    <Text style={styles.label}>{label}</Text>
                  </TouchableOpacity>
                ))}
              </View>
            )}
            <BigLine />
            <DueTasksStrip maNS={maNS} name={isOwn ? 'BẠN' : ten.toUpperCase()} />
          </>
        )}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(8), padding: scaleSize(12), paddingTop: 0 },
  way: {
    backgroundColor: AppColors.grey1,
    borderRadius: scaleSize(20),
    justifyContent: 'center',
    minHeight: scaleSize(40),
    paddingHorizontal: scaleSize(14),
  },
  label: AppTexts.strong,
});
