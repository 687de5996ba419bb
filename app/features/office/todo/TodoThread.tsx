import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { FileRow } from '@/components/files/FileRow';
import { distinctKeys } from '@/components/lists/rowKeys';
import { useRecordRows } from '@/components/lists/useRecordRows';
import { MessageBar } from '@/components/threads/MessageBar';
import { Strings } from '@/i18n';
import { dispatch } from '@/store/dispatch';
import { useAppSelector, useUser } from '@/store/hooks';
import { AppColors, AppTexts, commonStyles, font, scaleSize } from '@/theme';

import { deleteMessage, downloadFile, getMessages, sendTodoMessage } from './actions';
import { fullTime, saidTo } from './rules';
import { SectionHeading } from './SectionHeading';
import type { TodoComment } from './types';

/** What is said about a to-do, the newest first. */
export function TodoThread({ todoId, onSent }: { todoId: number; onSent: () => void }) {
  const held = useAppSelector(state => state.TodoDetailReducer.comments);
  const { rows, next, awaited, state, reload, list } = useRecordRows(
    held,
    todoId,
    more => getMessages(todoId, more),
    { reloads: true },
  );
  const { userID } = useUser();
  // A failure takes precedence over paging: the button then calls reload, even if there is a next
  // page. Without a failure it shows only when there is a next page, nothing is awaited and at
  // least one row is there.
  const failed = state === 'failed';
  // React needs keys that differ between siblings, so they are made from the whole list of rows
  // and not from one id at a time.
  const keyOf = distinctKeys(rows, ({ id }) => String(id));
  return (
    <>
      <SectionHeading title="Trao đổi" />
      <MessageBar
        of={`todo ${todoId}`}
        placeholder={Strings.screens.todo.addComment}
        send={(text, { file, lost }) => sendTodoMessage(todoId, text, file, lost)}
        onSent={onSent}
        thread={awaited ? undefined : rows.map(saidTo(userID))}
      />
      {rows.map((comment, index) => (
        <Message key={keyOf(comment, index)} comment={comment} />
      ))}
      {list.loadMore === true && <ActivityIndicator color={AppColors.secondary2} />}
      {(failed || (next && !awaited && rows.length > 0)) && (
        <AppButton
          label={failed ? 'Chưa tải được trao đổi. Thử lại' : 'Xem thêm'}
          colorSet="trans"
          onPress={failed ? reload : list.onLoadMore}
        />
      )}
    </>
  );
}

/**
 * One message with its author, time and optional attachment. The remove button is drawn only when
 * the author's userID equals that of the signed-in user.
 */
function Message({ comment }: { comment: TodoComment }) {
  const { userID } = useUser();
  const { id, user, noiDung, thoiGian, fileUrl, fileName, fileType } = comment;
  // Without a fileUrl this is falsy and no file row is drawn. A missing or empty file name is
  // replaced by the URL, so the row and the download have a name to use.
  const file = fileUrl && { urlTaiLieu: fileUrl, tenTaiLieu: fileName || fileUrl, type: fileType };
  return (
    <View style={styles.message}>
      <View style={styles.texts}>
        <Text style={styles.author}>{user.hoTen}</Text>
        <Text style={AppTexts.note}>{fullTime(thoiGian) || 'N/A'}</Text>
        <Text style={AppTexts.body}>{noiDung}</Text>
        {file && (
          <FileRow
            file={{ name: file.tenTaiLieu, type: fileType }}
            onPress={() => dispatch(downloadFile(file))}
          />
        )}
      </View>
      {user.userID === userID && (
        <RemoveButton label="Xóa tin nhắn" onPress={() => dispatch(deleteMessage(id))} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  message: {
    ...commonStyles.card,
    flexDirection: 'row',
    padding: scaleSize(10),
  },
  texts: { flex: 1, gap: scaleSize(2) },
  author: font(14, 'bold', AppColors.secondary2),
});
