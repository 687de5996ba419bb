import { useScrollToTop } from '@react-navigation/native';
import {
  type ComponentProps,
  type ReactElement,
  useCallback,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type FlatList, type ListRenderItem, StyleSheet, Text } from 'react-native';

import { AppFlatList } from '@/components/lists/AppFlatList';
import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { useHeldFinger } from '@/components/reactions/heldFinger';
import { hideReactions } from '@/components/reactions/ReactionComponent';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';
import { useAppSelector, useUser } from '@/store/hooks';
import { AppTexts, scaleSize } from '@/theme';

import { CommentSheet } from '../comments/CommentSheet';
import { getHrm_Page_Manager } from '../pages/requests';
import { getHrm_ListFollowUser } from '../people/actions';
import { useOpenByCode } from '../people/useOpenByCode';
import { canAdminHrm } from '../permissions';
import { PostActionSheet } from '../PostActionSheet';
import { updateHrmState } from '../slice';
import type { HrmPost, PostStatus } from '../types';
import { onDeleteHrm_Post } from './actions';
import { BigLine, SkeletonFlatListPost } from './FeedPlaceholders';
import { PostComposer } from './PostComposer';
import { type PostHandlers, PostItem } from './PostItem';
import { PostMediaSheet } from './PostMediaSheet';
import { mayDo } from './rules';
import { usePosts } from './usePosts';

interface Props {
  status: PostStatus;
  /** Whose posts: a person's or page's code; for the feed the user's own. */
  code: string;
  /** Above the posts; `write` opens the composer. */
  header: (write: () => void) => ReactElement;
}

const postId = ({ id }: HrmPost) => String(id);

async function confirmed(action: string) {
  return dialogs.ask('CẢNH BÁO', `Bạn có chắc muốn ${action} bài viết không?`);
}

/** Whom the user follows, and which pages they moderate: asked for until it is there. */
function askForTies() {
  const { knowsFollowed, dataPageManager } = AppStore.getState().HrmReducer;
  if (!dataPageManager.length)
    dispatch(getHrm_Page_Manager(pages => dispatch(updateHrmState({ dataPageManager: pages }))));
  if (!knowsFollowed) dispatch(getHrm_ListFollowUser());
}

/** The posts of the feed, of a timeline or of a page, with all that can be done about them. */
export function PostList({ status, code, header }: Props) {
  const { maNS } = useUser();
  const pages = useAppSelector(state => state.HrmReducer.dataPageManager);
  const isAdmin = canAdminHrm();
  const { loading, failed, list: read, loadAhead } = usePosts(status, code);

  useEffect(askForTies, []);
  const list = useRef<FlatList<HrmPost>>(null);
  useScrollToTop(list);

  const [media, setMedia] = useState<FileMedia | null>(null);
  const [inSheet, setInSheet] = useState<HrmPost | null>(null);
  const [thread, setThread] = useState<ComponentProps<typeof CommentSheet>['thread']>(null);
  const [acting, setActing] = useState<HrmPost | null>(null);
  const [composed, setComposed] = useState<{ post: HrmPost | null }>();

  const fingerHeld = useHeldFinger();
  const openByCode = useOpenByCode();
  const openPerson = useCallback(
    (author: string) => {
      hideReactions();
      openByCode(author, { ignore: code });
    },
    [openByCode, code],
  );
  const on = useMemo((): PostHandlers => {
    const showComments = (post: HrmPost) => {
      hideReactions();
      setThread({ idPost_text: post.idPost_text, ownerPost: post.maNS });
    };
    return {
      onClickAvatar: ({ maNS: author }) => openPerson(author),
      onClickItem: post => {
        hideReactions();
        if (post.files.length > 1) setInSheet(post);
        else if (post.files.length) setMedia(post.files[0]);
        else showComments(post);
      },
      onShowModalComment: showComments,
      onShowModalReaction: ({ id: idPost, typePost }) => {
        hideReactions();
        navigate('HrmReactionList', { data: { idPost, typePost } });
      },
      showModalAction: post => {
        hideReactions();
        setActing(post);
      },
    };
  }, [openPerson]);
  const renderItem = useCallback<ListRenderItem<HrmPost>>(
    ({ item }) => (
      <PostItem item={item} canEdit={mayDo(item, status, { maNS, isAdmin, pages }).remove} on={on} />
    ),
    [status, maNS, isAdmin, pages, on],
  );

  const edit = async (post: HrmPost) => (await confirmed('sửa')) && setComposed({ post });
  const remove = async ({ id }: HrmPost) => (await confirmed('xoá')) && dispatch(onDeleteHrm_Post({ id }));
  return (
    <>
      <AppFlatList
        getRef={list}
        {...read}
        renderItem={renderItem}
        keyExtractor={postId}
        renderItemSeparator={BigLine}
        listHeader={
          <>
            {header(() => setComposed({ post: null }))}
            {loading && <SkeletonFlatListPost />}
            {failed && read.data.length > 0 && <Text style={styles.failed}>{Strings.common.notLoaded}</Text>}
          </>
        }
        loadMore={!loading && read.loadMore}
        emptyText="Không có bài viết nào"
        flatListProps={{
          scrollEnabled: !fingerHeld,
          initialNumToRender: 4,
          maxToRenderPerBatch: 2,
          updateCellsBatchingPeriod: 30,
          windowSize: 7,
          // On a poor network the next page is there before the last post comes into view.
          onEndReachedThreshold: 3,
          onEndReached: loadAhead,
        }}
      />
      {composed && (
        <PostComposer
          editData={read.data.find(({ id }) => id === composed.post?.id) ?? composed.post}
          postToUser={code}
          // Before the response comes, the user may have closed this composer and opened a new one, which stays
          // open.
          onExitModal={() => setComposed(now => (now === composed ? undefined : now))}
        />
      )}
      <PostActionSheet
        isShow={!!acting}
        onHideModal={() => setActing(null)}
        onEdit={
          acting && mayDo(acting, status, { maNS, isAdmin, pages }).edit ? () => void edit(acting) : undefined
        }
        onDelete={() => acting && void remove(acting)}
      />
      <CommentSheet thread={thread} onClose={() => setThread(null)} navigateToUserInfo={openPerson} />
      <PostMediaSheet post={inSheet} onClose={() => setInSheet(null)} />
      <MediaViewer fileMedia={media} onClose={setMedia} />
    </>
  );
}

const styles = StyleSheet.create({
  failed: { ...AppTexts.note, padding: scaleSize(12), textAlign: 'center' },
});
