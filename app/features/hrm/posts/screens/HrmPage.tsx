/*
 * Shows a branch's page: its header, the number of followers, a like button and its posts. The
 * record from the route params stays as it is; changes are kept in local state and laid over it
 * for display, and are also written to the moderated pages in the slice. A new avatar goes to the
 * posts in the loaded lists as well.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppStore } from '@/store/AppStore';
import { dispatch, dispatchAndWait } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { updatePageAvatar, updatePageCoverImage } from '../../pages/requests';
import { useFollow } from '../../people/useFollow';
import { canAdminHrm } from '../../permissions';
import { HrmSlice, updateHrmState } from '../../slice';
import { ProfileHeader } from '../../timeline/ProfileHeader';
import { checkIsModePage, HRM_PAGE, type PageRecord } from '../../types';
import { BigLine } from '../FeedPlaceholders';
import { showNewAvatar } from '../lists';
import { NewPostBar } from '../NewPostBar';
import { PostList } from '../PostList';

/** Updates a page on the list of pages that the user moderates. */
function changeManagedPage(code: string, changed: Partial<PageRecord>) {
  // Read from the store at the time of the change, not from a render, because an upload may finish
  // long after it began.
  const { dataPageManager } = AppStore.getState().HrmReducer;
  // Other pages keep their objects, and a page the user doesn't moderate matches none of them.
  const pages = dataPageManager.map(page => (page.maNS === code ? { ...page, ...changed } : page));
  dispatch(updateHrmState({ dataPageManager: pages }));
}

/** What a branch or unit publishes. */
export default function HrmPage() {
  const { user, isModPage } = useParams<'HrmPage'>().data;
  // A notification may have opened it before the user's pages were known.
  const isManaged = useAppSelector(state => checkIsModePage(user.maNS, state.HrmReducer.dataPageManager));
  // The key gives each page its own `Page` state; without it, changes made to one page would be
  // laid over the next. Any one of the three grounds is enough for writing.
  return <Page key={user.maNS} page={user} canWrite={isModPage || isManaged || canAdminHrm()} />;
}

function Page({ page, canWrite }: { page: PageRecord; canWrite: boolean }) {
  const { maNS } = page;
  // Holds only the fields changed since this page was opened.
  const [changes, setChanges] = useState<Partial<PageRecord>>({});
  // The later spread wins: with 16 followers in the params and 17 in `changes`, 17 is shown.
  const shown = { ...page, ...changes };
  const followers = shown.countFollowUser;
  const { followed, known, sending, toggle } = useFollow(maNS);

  const change = (changed: Partial<PageRecord>) => {
    // Merges into the state as it is by then, so a cover that finishes uploading after an avatar
    // doesn't undo it.
    setChanges(held => ({ ...held, ...changed }));
    changeManagedPage(maNS, changed);
  };
  // The count moves only when `toggle` runs the callback, and starts from the values of the render
  // that was pressed: 16 becomes 17 for a new follower, or 15 for one who leaves.
  const like = () => toggle(() => change({ countFollowUser: followers + (followed ? -1 : 1) }));
  const changeAvatar = (image: { path: string }) =>
    dispatchAndWait(
      updatePageAvatar({ image, pageUser: maNS }, ({ url }) => {
        // An empty url also falls back to the path of the chosen image, which `??` would not do.
        const avatarUrl = url || image.path;
        change({ avatarUrl });
        showNewAvatar(maNS, avatarUrl);
      }),
    );
  // Shows the chosen image by its own path; unlike the avatar, nothing is taken from the response.
  const changeCover = (image: { path: string }) =>
    dispatchAndWait(
      updatePageCoverImage({ image, pageUser: maNS }, () => change({ coverImage: image.path })),
    );
  const color = followed ? AppColors.secondary2 : AppColors.deepGrey;
  return (
    <FeatureScreen
      slice={HrmSlice}
      title={Strings.screens.Hrm.titlePage}
      about={phrase`${page.hoDem} ${page.ten}`}
    >
      <PostList
        status={HRM_PAGE}
        code={maNS}
        header={write => (
          <>
            <ProfileHeader
              user={shown}
              subtitle="Kênh thông tin chi nhánh"
              uploadAvatar={canWrite ? changeAvatar : undefined}
              uploadCoverImage={canWrite ? changeCover : undefined}
            />
            <View style={styles.follow}>
              <Text style={AppTexts.note}>{followers} người đang theo dõi</Text>
              <TouchableOpacity
                style={[styles.like, !known && styles.unknown]}
                onPress={like}
                disabled={sending}
                role="button"
                aria-pressed={followed}
                aria-busy={sending}
              >
                {sending ? (
                  <ActivityIndicator color={color} size="small" />
                ) : (
                  <Icon
                    name={followed ? 'thumbs-up' : 'thumbs-up-outline'}
                    size={scaleSize(20)}
                    color={color}
                  />
                )}
                <Text style={[styles.label, { color }]}>Thích</Text>
              </TouchableOpacity>
            </View>
            {canWrite && <NewPostBar onPress={write} statusPost="Đăng bài cho page" user={shown} />}
            <BigLine />
          </>
        )}
      />
    </FeatureScreen>
  );
}

/**
 * `unknown` dims the like button until `known` is true, but only `sending` disables it.
 */
const styles = StyleSheet.create({
  follow: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(15),
  },
  like: { alignItems: 'center', columnGap: scaleSize(6), flexDirection: 'row', minHeight: scaleSize(44) },
  unknown: { opacity: 0.5 },
  label: AppTexts.label,
});
