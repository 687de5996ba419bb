import type { ReadState } from '@/components/hooks/useRead';
import type { Draft } from '@/components/threads/drafts';
import type { PickedFile } from '@/platform/filePicker';
import type { PagedList } from '@/store/pagedList';
import type { RecordList } from '@/store/recordList';
import type { Told } from '@/utils/common';
import type { Photo } from '@/utils/photos';

export const PREFIX = 'app/features/hrm/';

/** Which posts a list holds; sent as `status`. */
export const HRM_ALL_HISTORY = 'all';
export const HRM_ME = 'me';
export const HRM_USER = 'user';
export const HRM_PAGE = 'page';
export type PostStatus = typeof HRM_ALL_HISTORY | typeof HRM_ME | typeof HRM_USER | typeof HRM_PAGE;

/** An employee as the directory and the look-ups by code give one. */
export interface NhanSuItem {
  maNS: string;
  maNSID: number;
  hoDem: string;
  ten: string;
  avatarUrl?: string | null;
  coverImage?: string | null;
  tenPhongBan?: string | null;
  tenDonVi?: string | null;
  tenChiNhanh?: string | null;
  tenChucVu?: string | null;
  chucDanh?: string | null;
  ngayVaoCongTy?: string | null;
  email?: string | null;
  phoneNumber?: string | null;
  ngaySinh?: string | null;
  diaChi?: string | null;
}

/** The directory as it was last searched. */
export interface PeopleList extends PagedList<NhanSuItem> {
  /** What was asked for, as JSON; missing until a first page has come. */
  of?: string;
}

/** A branch's or unit's account of the network; its code holds "VIDADUV". */
export interface PageRecord {
  maNS: string;
  maNS_ID: number;
  hoDem?: string | null;
  ten?: string | null;
  avatarUrl?: string | null;
  coverImage?: string | null;
  countFollowUser?: number;
}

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

export interface HrmPost {
  id: number;
  /** The key of its comment thread. */
  idPost_text: string;
  typePost: string;
  maNS: string;
  hoTen: string;
  avatarUrl?: string | null;
  tenChucVu_HienThi?: string | null;
  text?: string | null;
  files: Told<PostFile>;
  created_time: string;
  /** Comments and their replies. */
  countMessage: number;
  /** The signed-in user's own reaction, 0 for none. */
  yourReaction?: number;
  /** The kinds of reaction it has, and how many there are. */
  listReaction?: Told<number>;
  countReaction?: number;
}

/** What is written in the composer. */
export interface PostDraft {
  text: string;
  photos: Photo[];
  typePost: string;
}

/** Posts by the code that was asked for: of one person or page, or the feed. */
export type PostList = RecordList<HrmPost>;

/** A comment; those under a post hold the replies to them. */
export interface HrmComment {
  id: number;
  /** 0 under a post itself. */
  idParent: number;
  content: string;
  image?: { uri?: string | null } | null;
  created_user: { maNS: string; hoTen: string; avatarUrl?: string | null };
  updated_user?: { maNS: string } | null;
  tag_user?: { maNS?: string | null; hoTen?: string | null } | null;
  childComment?: Told<HrmComment>;
  created_time: string;
}

/** The comments of one post or idea, newest first. */
export type CommentThread = RecordList<HrmComment>;

export interface CommentDraft extends Draft {
  /** The comment it answers. */
  answered?: HrmComment;
}

export interface ReactionEntry {
  id: number;
  idReaction: number;
  maNS: string;
  hoTen: string;
  avatarUrl?: string | null;
  tenDonViCha?: string | null;
}

export interface ChatRoomItem {
  roomID: number;
  roomName: string;
  avatarUrl?: string | null;
  countMember: number;
  /** What the signed-in user hasn't read in it. */
  countNewMsg: number;
  lastMessage?: string | null;
  time: string;
}

export interface HrmChatMessage {
  id: number;
  /** Its room. */
  idNhom: number;
  nguoiGui: string;
  hoTen: string;
  avatarUrl?: string | null;
  noiDung: string;
  file_link?: string | null;
  file_type?: string | null;
  typeMessage?: string;
  createdAt: string;
  /** The worker's opinion it was summarised into. */
  id_Support_CongDoan?: number;
}

/** The messages of one room, newest first, as far back as the user has scrolled. */
export interface ChatState {
  messages: HrmChatMessage[];
  userId: string | null;
  /** Whose they are; 0 for none. */
  room: number;
  /** Whether there may be older ones. */
  next: boolean;
  /** Whether the newest have been read since the room was opened or the connection broke: before, some may be missing. */
  newest: ReadState;
}

/** What is being written in a room, or came back because it couldn't be sent. */
export interface ChatDraft {
  text: string;
  photos: PickedFile[];
  /** Messages that have come back: some of the photos, and those with which the text begins. */
  returned?: OutgoingMessage[];
  returnedAt?: number;
}

/** A message on its way to the back end. */
export interface OutgoingMessage {
  idNhom: number;
  noiDung: string;
  file?: PickedFile;
}

export interface ChatMemberItem {
  maNS: string;
  hoTen: string;
  avatarUrl?: string | null;
  role?: string | null;
  tenPhongBan?: string | null;
  tenDonViCha?: string | null;
}

export interface ChiNhanhItem {
  maDonVi: string;
  tenChiNhanh: string;
}

/** Whether a code is a page's, not a person's. */
export const isPageCode = (code: string | null | undefined) => !!code?.toUpperCase().includes('VIDADUV');

/** Whether a code is among the records; with the managed pages: whether the user moderates that page. */
export const checkIsModePage = (code: string, records: Told<{ maNS: string }>) =>
  !!records?.some(({ maNS }) => maNS === code);
