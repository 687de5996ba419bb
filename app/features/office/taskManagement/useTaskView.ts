/*
 * Holds the working copy of one task for its screen and returns it with the functions that change
 * it. Changes go into local state and aren't sent anywhere from here.
 */
import { useState } from 'react';

import { useUser } from '@/store/hooks';
import { removeById } from '@/store/pagedList';
import dayjs from '@/utils/dates';
import { randomID } from '@/utils/ids';

import { viewOf } from './rules';
import type { TaskComment, TaskFile, TaskItem, TaskView } from './types';

/** A task or request as its screen shows and changes it; all of that is gone when the screen closes. */
export function useTaskView(item: TaskItem) {
  const { maNS, hoDem = '', ten = '' } = useUser();
  // The initializer runs on the first render only, so a later `item` doesn't replace what the user
  // has changed.
  const [task, setTask] = useState(() => viewOf(item));
  const change = (fields: Partial<TaskView>) => setTask(held => ({ ...held, ...fields }));
  return {
    task,
    change,
    // Takes a function, so the new list is built from the files held at that moment, even if the
    // caller finishes late.
    changeFiles: (next: (files: TaskFile[]) => TaskFile[]) =>
      setTask(held => ({ ...held, files: next(held.files) })),
    addComment: (written: Pick<TaskComment, 'text' | 'files'>) => {
      const comment = {
        ...written,
        id: randomID(),
        nguoiTao: maNS,
        hoTen: `${hoDem} ${ten}`.trim(),
        thoiGian: dayjs().format('HH:mm DD/MM'),
      };
      change({ comments: [...task.comments, comment] });
    },
    removeComment: ({ id }: TaskComment) => change({ comments: removeById(task.comments, id) }),
  };
}
