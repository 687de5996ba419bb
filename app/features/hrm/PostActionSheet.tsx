import { type ChoiceEntry, ChoiceSheet } from '@/components/layers/ChoiceSheet';

interface Props {
  isShow: boolean;
  /** The sheet is for a comment, not for a post. */
  isComment?: boolean;
  title?: string;
  onHideModal: () => void;
  /** Missing where it can only be deleted. */
  onEdit?: () => void;
  onDelete: () => void;
}

/** What its writer can do with a post or comment; done when the sheet has gone. */
export function PostActionSheet({
  isShow,
  isComment,
  title = 'Hành động',
  onHideModal,
  onEdit,
  onDelete,
}: Props) {
  const what = isComment ? 'bình luận' : 'bài viết';
  const entries: ChoiceEntry[] = [{ icon: 'trash-outline', text: `Xoá ${what}`, onPress: onDelete }];
  if (onEdit) entries.unshift({ icon: 'create-outline', text: `Sửa ${what}`, onPress: onEdit });
  return <ChoiceSheet visible={isShow} onClose={onHideModal} title={title} entries={entries} />;
}
