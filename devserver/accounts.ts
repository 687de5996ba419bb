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
  /** The home tiles of the own work. */
  tiles: Tile[];
  /** Phones the account may be used on. */
  devices: Set<string>;
}

const MANAGER = 'QEL000001';
const allRights: Permission[] = [...fixedRights, ...(Object.keys(settings.RIGHTS) as Right[])];

/** What everybody has, after the tiles of the own work: the clock, meals, pay, the gate, and what concerns the staff. */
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

/** The tiles of people's own work, what they need first at the front. Everybody else has a sewing worker's. */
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

/** Which the manager alone has. */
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

/** The company's people as they sign in, alive in memory: the same at every start, changed by what they do. */
export class Accounts {
  private all: Account[] = people.map(person => ({
    person: { ...person, permissions: person.maNS === MANAGER ? [...allRights] : [] },
    password: 'demo123',
    tiles: granted[person.maNS] ?? sewing,
    devices: new Set(),
  }));
  private tokens = new Map<string, { maNS: string; expires: number }>();
  tokenSeconds = 3600;
  /** How many notifications a person hasn't read; the notifications' area fills it in. */
  unread: (maNS: string) => number = () => 0;
  /** The same for messages of the chat. */
  unreadChat: (maNS: string) => number = () => 0;

  get people() {
    return this.all.map(({ person }) => person);
  }

  of(maNS: string): Account | undefined {
    return this.all.find(({ person }) => person.maNS === maNS.trim().toUpperCase());
  }

  /** The home tiles in the order of somebody's own day; the manager has all. */
  tilesOf({ tiles, person: { maNS } }: Account): Tile[] {
    return [...new Set([...tiles, ...(maNS === MANAGER ? everyTile : common)])];
  }

  /** The same as the sign-in tells it: their numbers are the back end's own, but for the chat's. */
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

  /** As if an hour had passed: the phones have to renew their sign-in. */
  expireTokens() {
    this.tokens.clear();
  }

  /** Whose a valid access token is. */
  holderOf(token: unknown): string | undefined {
    const held = this.tokens.get(String(token));
    return held && held.expires >= Date.now() ? held.maNS : undefined;
  }

  /** Whom a request comes from; 401 without a valid access token. */
  caller({ headers }: Call): Person {
    const maNS = this.holderOf(headers.authorization?.replace(/^JWT /, ''));
    if (!maNS) throw new Refusal(401, 'TOKEN_EXPIRED', 'Phiên đăng nhập đã hết hạn');
    return this.of(maNS)!.person;
  }
}
