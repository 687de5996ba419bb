import type { LoadState } from '@/components/hooks/loadState';
import type { Draft } from '@/components/threads/drafts';
import type { Lost } from '@/components/threads/lost';
import type { PickedFile } from '@/platform/filePicker';
import { maybe } from '@/services/response/responseAs';
import type { RecordList } from '@/store/recordList';
import type { Photo } from '@/utils/photos';

export const PREFIX = 'app/features/hrm/';

/** Which posts a list holds; sent as `status`. */
export const HRM_ALL_HISTORY = 'all';
export const HRM_ME = 'me';
export const HRM_USER = 'user';
export const HRM_PAGE = 'page';
export type PostStatus = typeof HRM_ALL_HISTORY | typeof HRM_ME | typeof HRM_USER | typeof HRM_PAGE;

const person = {
  maNS: '',
  maNSID: 0,
  hoDem: '',
  ten: '',
  avatarUrl: maybe(''),
  tenPhongBan: '',
};

/** Somebody in the directory. */
export const contact = { ...person, tenDonVi: '' };
export type Contact = typeof contact;

/** An employee as the look-up by code gives one. */
export const employee = {
  ...person,
  coverImage: maybe(''),
  tenChiNhanh: '',
  tenChucVu: '',
  chucDanh: '',
  ngayVaoCongTy: '',
  email: '',
  phoneNumber: '',
  ngaySinh: '',
  diaChi: '',
};
export type NhanSuItem = typeof employee;

/** A branch's or unit's account of the network; its code holds "VIDADUV". */
export const pageRecord = {
  maNS: '',
  maNS_ID: 0,
  hoDem: '',
  ten: '',
  avatarUrl: maybe(''),
  coverImage: maybe(''),
  countFollowUser: 0,
};
export type PageRecord = typeof pageRecord;

/** What a timeline is opened with. */
export interface TimelineParams {
  data: { maNSID?: number; maNS?: string; user: NhanSuItem; myAccount: boolean };
}

/** What a page is opened with. */
export interface PageParams {
  data: { maNSID: number; maNS: string; user: PageRecord; isAdmin: boolean; isModPage: boolean };
}

export interface PostFile {
  /** A local file when just picked, a full address when stored. */
  uri: string;
  type: 'image' | 'video';
  mime?: string;
  name?: string;
  size?: number;
}

export const post = {
  id: 0,
  /** The key of its comment thread. */
  idPost_text: '',
  typePost: '',
  maNS: '',
  hoTen: '',
  avatarUrl: maybe(''),
  tenChucVu_HienThi: '',
  text: '',
  files: [{ uri: '', type: 'image' } as PostFile],
  created_time: '',
  /** Comments and their replies. */
  countMessage: 0,
  /** The signed-in user's own reaction, 0 for none. */
  yourReaction: maybe(0),
  /** The kinds of reaction it has, and how many there are. */
  listReaction: maybe([0]),
  countReaction: maybe(0),
};
export type HrmPost = typeof post;

/** What is written in the composer. */
export interface PostDraft {
  text: string;
  photos: Photo[];
  typePost: string;
}

/** Posts of one person or page, or of the feed; `of` is the code for which they were requested. */
export type PostList = RecordList<HrmPost>;

const written = {
  id: 0,
  /** ID of the comment that this one replies to; 0 for a comment on the post itself. */
  idParent: 0,
  content: '',
  image: maybe({ uri: maybe('') }),
  created_user: { maNS: '', hoTen: '', avatarUrl: maybe('') },
  updated_user: maybe({ maNS: '' }),
  tag_user: maybe({ maNS: '', hoTen: '' }),
  created_time: '',
};

/** A comment; those under a post hold the replies to them. */
export type HrmComment = typeof written & { childComment: HrmComment[] };
export const comment: HrmComment = { ...written, childComment: [{ ...written, childComment: [] }] };

/** The comments of one post or idea, newest first. */
export type CommentThread = RecordList<HrmComment>;

export interface CommentDraft extends Draft {
  /** The comment it answers. */
  answered?: HrmComment;
  /** Written in the name of the page that the moderator manages. */
  asPage?: boolean;
}

export const reactionEntry = {
  id: 0,
  idReaction: 0,
  maNS: '',
  hoTen: '',
  avatarUrl: maybe(''),
  tenDonViCha: '',
};
export type ReactionEntry = typeof reactionEntry;

export const chatRoom = {
  roomID: 0,
  roomName: '',
  avatarUrl: maybe(''),
  countMember: 0,
  /** What the signed-in user hasn't read in it. */
  countNewMsg: 0,
  lastMessage: '',
  time: '',
};
export type ChatRoomItem = typeof chatRoom;

/** Some back ends number messages, others name them: it stays as it came. */
export const messageId = null as unknown as number | string;
export type MessageId = typeof messageId;

/** Response to a message that was just sent. */
export const sentMessage = {
  id: messageId,
  nguoiGui: '',
  noiDung: '',
  file_link: maybe(''),
  file_type: maybe(''),
};
export type SentMessage = typeof sentMessage;

export const chatMessage = {
  ...sentMessage,
  /** Its room. */
  idNhom: 0,
  hoTen: '',
  avatarUrl: maybe(''),
  createdAt: '',
  /** The worker's opinion it was summarised into. */
  id_Support_CongDoan: maybe(0),
};
export type HrmChatMessage = typeof chatMessage;

/** The messages of one room, newest first, as far back as the user has scrolled. */
export interface ChatState {
  messages: HrmChatMessage[];
  userId: string | null;
  /** ID of the room that the messages belong to; 0 for none. */
  room: number;
  /** Whether there may be older ones. */
  next: boolean;
  /** Whether the newest have been read since the room was opened or the connection broke: before, some may be missing. */
  newest: LoadState;
}

/** What is being written in a room, or came back because it couldn't be sent. */
export interface ChatDraft {
  text: string;
  photos: PickedFile[];
  /**
   * Messages that couldn't be sent and were returned to the draft: `text` begins with theirs, `photos` contains
   * their photos.
   */
  returned?: OutgoingMessage[];
  returnedAt?: number;
}

/** A message on its way to the back end. */
export interface OutgoingMessage {
  idNhom: number;
  noiDung: string;
  file?: PickedFile;
  /** Set at the first attempt, to find the message in the conversation if no response comes. */
  lost?: Lost;
}

export const chatMember = {
  maNS: '',
  hoTen: '',
  avatarUrl: maybe(''),
  role: '',
  tenPhongBan: '',
  tenDonViCha: '',
};
export type ChatMemberItem = typeof chatMember;

/** Whether a code is a page's, not a person's. */
export const isPageCode = (code: string | null | undefined) => !!code?.toUpperCase().includes('VIDADUV');

/** Whether a code is among the records; with the managed pages: whether the user moderates that page. */
export const checkIsModePage = (code: string, records: { maNS: string }[]) =>
  records.some(({ maNS }) => maNS === code);
