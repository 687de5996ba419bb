import { randomBytes } from 'node:crypto';

import { fixedRights, type Right } from '@/config/rights';

import settings from '../settings/demo.json';
import { people, type Permission, type Person } from './company';
import { type Call, Refusal } from './http';

/** A home tile, by the route that it opens: the app knows its name and picture. */
export type Tile = App.RouteName;

interface Account {
  person: Person;
  password: string;
  /** Home tiles for the person's own work. */
  tiles: Tile[];
  /** Phones the account may be used on. */
  devices: Set<string>;
}

const MANAGER = 'QEL000001';
const allRights: Permission[] = [...fixedRights, ...(Object.keys(settings.RIGHTS) as Right[])];

/** Home tiles that everybody has, after those for their own work. */
const common: Tile[] = [
  'ChamCong',
  'MealHome',
  'Salary',
  'TrackingEmployee',
  'Hrm',
  'Ideas',
  'Ideas_Report_HDSD',
  'Survey',
  'SupportCD_ScanQR',
  'GT_NS',
];

/**
 * Home tiles for people's own work, the most urgent first. Anybody not listed here gets those of a sewing
 * worker.
 */
const granted: Record<string, Tile[]> = {
  [MANAGER]: [
    'HomeApproval',
    'Report',
    'TodoList',
    'Calendar',
    'GembaWalkHome',
    'VanPhongSo',
    'QualityHome',
    'CuttingMenu',
    'HomeInventory',
    'LocationDevice',
    'ListTruck',
    'CustomerInOut',
    'HomeEvaluation',
    'KpiManual',
    'RoomMeeting',
    'NewsList',
  ],
  QEL000102: [
    'QualityHome',
    'HomeEvaluation',
    'TrafficLightMenu',
    'LabTestMenu',
    'TechnologyMainMenu',
    'TodoList',
    'NewsList',
    'HrmChatList',
    'EmpGrading',
  ],
  QEL000203: ['HomeInventory', 'NewsList'],
  QEL000304: ['HomeSmartGuard', 'CustomerInOut', 'ListTruck', 'HomeEvaluation', 'LaborProtection'],
  QEL000413: ['GembaWalkHome', 'TechnologyMainMenu', 'Ideas2', 'NuoiPi', 'EPAYView'],
  QEL000421: ['QualityHome', 'GembaWalkHome', 'KpiManual', 'Ideas2', 'TechnologyMainMenu'],
  QEL000422: ['QualityHome', 'GembaWalkHome', 'TechnologyMainMenu', 'EPAYView'],
  QEL000426: ['CuttingMenu', 'EPAYView'],
  QEL000429: ['TechnologyMainMenu', 'TechnologyInternalCheck', 'GembaWalkHome'],
  QEL000431: ['LocationDevice', 'GembaWalkHome', 'EPAYView'],
  QEL000432: ['CustomerInOut', 'CheckInMenu', 'HrmChatList', 'ChiBoList'],
  QEL000506: ['HomeApproval', 'Report', 'NewsList', 'NuoiPi'],
  QEL000820: ['HomeSmartGuard'],
  QEL000920: ['HomeSmartGuard'],
};
const sewing: Tile[] = ['TechnologyMainMenu', 'EPAYView', 'EmpGrading'];

/** Home tiles that only the manager has. */
const others: Tile[] = [
  'TaskManagement',
  'HiTechHome',
  'ReportSuDungMMTB',
  'TrackingEmployeeReport',
  'UpdateCCCDMenu',
];
const everyTile = [...common, ...sewing, ...Object.values(granted).flat(), ...others];

export const secret = () => randomBytes(16).toString('hex');
export const digits = (count: number) =>
  Array.from({ length: count }, () => Math.floor(Math.random() * 10)).join('');

/** Accounts of the company's people. They are the same at every start; changes are kept in memory only. */
export class Accounts {
  private all: Account[] = people.map(person => ({
    person: { ...person, permissions: person.maNS === MANAGER ? [...allRights] : [] },
    password: 'demo123',
    tiles: granted[person.maNS] ?? sewing,
    devices: new Set(),
  }));
  private tokens = new Map<string, { maNS: string; expires: number }>();
  tokenSeconds = 3600;
  /** Returns a person's number of unread notifications; set by the notifications' area. */
  unread: (maNS: string) => number = () => 0;
  /** Returns a person's number of unread chat messages; set by the chat's area. */
  unreadChat: (maNS: string) => number = () => 0;

  get people() {
    return this.all.map(({ person }) => person);
  }

  of(maNS: string): Account | undefined {
    return this.all.find(({ person }) => person.maNS === maNS.trim().toUpperCase());
  }

  /** Returns an account's home tiles, the most urgent first; the manager has all tiles. */
  tilesOf({ tiles, person: { maNS } }: Account): Tile[] {
    return [...new Set([...tiles, ...(maNS === MANAGER ? everyTile : common)])];
  }

  /**
   * Returns the home tiles as the sign-in response has them. The app only knows the chat's `id`; the others are
   * arbitrary.
   */
  functionsOf(account: Account) {
    return this.tilesOf(account).map((screen, stt) => {
      const isChat = screen === 'HrmChatList';
      return {
        id: isChat ? 19 : 100 + everyTile.indexOf(screen),
        stt,
        name: '',
        screen,
        badgeNumber: isChat ? this.unreadChat(account.person.maNS) : 0,
      };
    });
  }

  newToken(maNS: string): string {
    const token = secret();
    this.tokens.set(token, { maNS, expires: Date.now() + this.tokenSeconds * 1000 });
    return token;
  }

  /** Simulates that an hour has passed: phones have to renew their sign-in. */
  expireTokens() {
    this.tokens.clear();
  }

  /** Returns the personnel code that an access token belongs to; `undefined` if the token isn't valid. */
  holderOf(token: unknown): string | undefined {
    const held = this.tokens.get(String(token));
    return held && held.expires >= Date.now() ? held.maNS : undefined;
  }

  /** Returns the person who sent a request; responds with 401 if the access token isn't valid. */
  caller({ headers }: Call): Person {
    const maNS = this.holderOf(headers.authorization?.replace(/^JWT /, ''));
    if (!maNS) throw new Refusal(401, 'TOKEN_EXPIRED', 'Phiên đăng nhập đã hết hạn');
    return this.of(maNS)!.person;
  }
}
