/*
 * Turns a stored task into the flat form its screen edits, and holds the small rules for steps,
 * statuses, files and names. `viewOf` ties them together: numeric ids become text, the single
 * assignee becomes a list of one, and the author of a comment is looked up in the staff by `maNS`,
 * with an empty name if nobody matches. None of the functions changes its arguments.
 */
import type { NhanSuItem } from '@/components/people/PersonRow';
import { Strings } from '@/i18n';
import { formatDate } from '@/utils/dates';
import { typeOf } from '@/utils/fileTypes';
import { randomText } from '@/utils/ids';

import { staff } from './examples';
import type {
  NewTaskDraft,
  StatusMainScreen,
  StatusOption,
  TaskFile,
  TaskItem,
  TaskStep,
  TaskView,
} from './types';

/**
 * No people give an empty string, for which a choice box shows its placeholder.
 */
export const namesOf = (people: NhanSuItem[]) => people.map(({ hoTen }) => hoTen).join(', ');

/**
 * Every form that starts from this shares its arrays, so they have to be replaced, never pushed
 * to.
 */
export const emptyDraft: NewTaskDraft = {
  nameTask: '',
  descriptionTask: '',
  startDate: null,
  endDate: null,
  assignee: [],
  assignTo: [],
  files: [],
};

/**
 * The order counts, as ids come from it: `titleCompleted` is 7 for tasks but 2 for requests.
 * Putting a state in the middle moves the ids of all those after it.
 */
const statuses = {
  TASK: [
    'titleNone',
    'titleDelivered',
    'titleRunning',
    'titlePause',
    'titlePending',
    'titleRequestEdit',
    'titleCompleted',
    'titleCancel',
  ],
  REQUEST: ['titleReceived', 'titleCompleted', 'titleRequestEdit', 'titleCancel'],
} as const;

/** An id is the place in its own list: one state has another id for tasks than for requests. */
export const statusOptions = (of: StatusMainScreen): StatusOption[] =>
  statuses[of].map((key, index) => ({
    id: index + 1,
    name: Strings.screens.TaskManagement.modalRequestStatus[key],
  }));

/**
 * The underscore keeps a new id apart from those of stored steps, which are plain numbers as text,
 * such as `1`. `withStep` finds no match for it and adds the step at the end.
 */
export const newStep = (): TaskStep => ({
  id: `_${randomText('0123456789abcdefghijklmnopqrstuvwxyz', 9)}`,
  text: '',
  finished: false,
});

/** The steps with this one changed, or added at the end. */
export const withStep = (steps: TaskStep[], step: TaskStep): TaskStep[] =>
  steps.some(({ id }) => id === step.id)
    ? steps.map(held => (held.id === step.id ? step : held))
    : [...steps, step];

/**
 * Matches the bare type `image` as well as a full one like `image/jpeg`.
 */
export const isPicture = ({ type }: TaskFile) => type.startsWith('image');

/**
 * The type is worked out from the name, not taken from the stored `type`. If none is found it is
 * empty, and the file counts as a document.
 */
const fileOf = ({ idFile, name, url }: TaskItem['files'][0]): TaskFile => ({
  id: String(idFile),
  uri: url,
  name,
  type: typeOf(name) ?? '',
});

/**
 * The view holds times as text, so a newly picked moment must pass through here too before it is
 * put there.
 */
export const timeText = (time: Parameters<typeof formatDate>[0]) => formatDate(time, 'DD/MM/YYYY HH:mm');

/** A task as its screen holds it. */
export const viewOf = (task: TaskItem): TaskView => ({
  title: task.title,
  request: task.request.name,
  status: task.status,
  assignee: [task.assignee],
  assignTo: task.assignTo,
  startTime: timeText(task.startPlan),
  endTime: timeText(task.endPlan),
  description: task.fullDescription,
  files: task.files.map(fileOf),
  steps: task.steps.map(({ idStep, titleStep, isFinish }) => ({
    id: String(idStep),
    text: titleStep,
    finished: isFinish,
  })),
  comments: task.comments.map(({ idComment, maNS, file, message }) => ({
    id: String(idComment),
    text: message,
    files: [fileOf(file)],
    nguoiTao: maNS,
    hoTen: staff.find(person => person.maNS === maNS)?.hoTen ?? '',
    thoiGian: '15:29 30/11',
  })),
});
