import type { NhanSuItem } from '@/components/people/PersonRow';
import type { PickedFile } from '@/platform/filePicker';
import type { Day } from '@/utils/dates';

/** Whether one person answers for a task, or several work on it. */
export type StatusSelectPeople = 'ASSIGNEE' | 'ASSIGN_TO';

/** What a screen is about: tasks and requests have their own states and actions. */
export type StatusMainScreen = 'TASK' | 'REQUEST';

export const enumStatusRequest = { NEW: 'Mới', EDIT: 'Chỉnh sửa' } as const;

/** In progress, waiting for approval, finished. */
export type Progress = 'RUNNING' | 'PENDING' | 'SUCCESS';

export interface TaskListEntry {
  id: string;
  title: string;
}

export interface ParentTaskOption {
  id: number;
  taskName: string;
  /** Stands above tasks of its own. */
  isTopic: boolean;
  /** 0 for a topic. */
  parentID: number;
}

export interface StatusOption {
  id: number;
  name: string;
}

/** What the forms for tasks and requests hand over. */
export interface NewTaskDraft {
  nameTask: string;
  descriptionTask: string;
  startDate: Day | null;
  endDate: Day | null;
  assignee: NhanSuItem[];
  assignTo: NhanSuItem[];
  /** For a request, the department that receives it. */
  parentTask?: ParentTaskOption;
  files: TaskFile[];
}

export interface TaskStep {
  id: string;
  text: string;
  finished: boolean;
}

/** What is attached to a task or comment: picked on this phone, or stored already. */
export type TaskFile = Pick<PickedFile, 'id' | 'uri' | 'name' | 'type'>;

export interface TaskComment {
  id: string;
  text: string;
  files: TaskFile[];
  /** The personnel code of who wrote it, and the name. */
  nguoiTao?: string;
  hoTen: string;
  thoiGian: string;
}

/** A task as a back end would tell of it; times are "YYYY-MM-DD HH:mm". */
export interface TaskItem {
  id: number;
  title: string;
  /** Its path inside the project. */
  link: string;
  shortDescription: string;
  fullDescription: string;
  steps: { idStep: number; titleStep: string; isFinish: boolean }[];
  files: { idFile: number; name: string; url: string; type: 'image' | 'pdf' }[];
  request: { id: number; name: string };
  status: StatusOption;
  assignee: Pick<NhanSuItem, 'maNS' | 'hoTen'>;
  assignTo: Pick<NhanSuItem, 'maNS' | 'hoTen'>[];
  requestConfirmFinish: boolean;
  startPlan: string;
  endPlan: string;
  startReal: string;
  endReal: string;
  comments: {
    idComment: number;
    maNS: string;
    avatarUrl: string;
    file: TaskItem['files'][0];
    message: string;
  }[];
}

/** What the screen of a task or request shows and changes. */
export interface TaskView {
  title: string;
  request: string;
  status: StatusOption;
  assignee: NhanSuItem[];
  assignTo: NhanSuItem[];
  startTime: string;
  endTime: string;
  description: string;
  files: TaskFile[];
  steps: TaskStep[];
  comments: TaskComment[];
}
