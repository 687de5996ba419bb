import { colleagues, items, storekeeper } from '../../company';
import { day, pick, times } from '../../demo';
import { Refusal } from '../../http';
import { type Material, materials, type Roll, type stockOf, warehouses } from './stock';

/** Common parts of bills, issue orders and transfers: the requested materials, and the rolls issued for them. */

type Stock = ReturnType<typeof stockOf>;

interface Line extends Material {
  asked: number;
  issued: number;
}

interface Issued extends Roll {
  soLuong_Xuat: number;
  /** True if the roll's material is one of those requested. */
  isKhop_NPL: boolean;
}

/** A roll as the app sends it: the record it has loaded, with the quantity to issue. */
interface Sent {
  id_TheKhoCuon: number;
  soLuong_Ton: number;
  soLuong_Xuat: number | string;
}

export interface Issue {
  number: number;
  id_Kho: number;
  ten_Kho: string;
  maHang: string;
  tenKhachHang: string;
  ngay: string;
  nguoiLap: (typeof colleagues)[number];
  lines: Line[];
  rolls: Issued[];
  /** Whether its fabric goes to the cutting tables. */
  isCut: boolean;
}

export const totalOf = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0);

const lineOf = ({ lines }: Issue, id_NPL: number) => lines.find(line => line.id_NPL === id_NPL);

function put(stock: Stock, issue: Issue, { id_TheKhoCuon, soLuong_Xuat }: Sent) {
  const roll = stock.issue(id_TheKhoCuon, soLuong_Xuat, issue.isCut);
  const quantity = Number(soLuong_Xuat);
  const line = lineOf(issue, roll.id_NPL);
  if (line) line.issued += quantity;
  const held = issue.rolls.find(other => other.id_TheKhoCuon === roll.id_TheKhoCuon);
  if (held) held.soLuong_Xuat += quantity;
  else issue.rolls.push({ ...roll, soLuong_Xuat: quantity, isKhop_NPL: line !== undefined });
}

/**
 * Issues rolls; if one is refused, none. A roll is refused if its stock has changed since the app loaded it,
 * maybe by this very request if its response was lost.
 */
export function addRolls(stock: Stock, issue: Issue, sent: Sent[]) {
  for (const { id_TheKhoCuon, soLuong_Ton, soLuong_Xuat } of sent) {
    const roll = stock.rolls.find(id_TheKhoCuon);
    const quantity = Number(soLuong_Xuat);
    if (soLuong_Ton !== roll.soLuong_Ton || !(quantity > 0 && quantity <= soLuong_Ton)) {
      throw new Refusal(409, 'XK_409', `Cây ${roll.roll_No} hiện còn ${roll.soLuong_Ton}, hãy kiểm tra lại`);
    }
  }
  sent.forEach(roll => put(stock, issue, roll));
  return { code: 'XK_200', message: `Đã xuất ${sent.length} cây vải` };
}

/** Removes a roll from a bill and returns its quantity to stock. */
export function removeRoll(stock: Stock, issue: Issue, id_TheKhoCuon: unknown) {
  const index = issue.rolls.findIndex(roll => String(roll.id_TheKhoCuon) === String(id_TheKhoCuon));
  if (index < 0) throw new Refusal(404, 'XK_404', 'Cây vải không còn trên phiếu');
  const [{ soLuong_Xuat, id_NPL }] = issue.rolls.splice(index, 1);
  stock.giveBack(id_TheKhoCuon, soLuong_Xuat, issue.isCut);
  const line = lineOf(issue, id_NPL);
  if (line) line.issued -= soLuong_Xuat;
}

const issueOf = (number: number, index: number, materials: Material[], isCut: boolean): Issue => {
  const { maHang, tenKhachHang } = pick(items, index);
  const { id_Kho, ten_Kho } = warehouses[index % 5 === 0 ? 1 : 0];
  return {
    number,
    id_Kho,
    ten_Kho,
    maHang,
    tenKhachHang,
    isCut,
    ngay: day(-Math.floor(number / 4)),
    nguoiLap: storekeeper(id_Kho - 1),
    lines: materials.map((material, line) => ({ ...material, asked: 180 + 20 * line, issued: 0 })),
    rolls: [],
  };
};
const materialsOf = (index: number) => materials.filter(({ maHang }) => maHang === pick(items, index).maHang);

/** Generates bills. Every third is completely issued, and some others have one roll already. */
export const demoIssues = (
  stock: Stock,
  count: number,
  first: number,
  isCut: (number: number) => boolean = () => true,
): Issue[] =>
  times(count, number => {
    const index = number + first;
    const asked = materialsOf(index).slice(index % 5, (index % 5) + 3);
    const issue = issueOf(number, index, asked, isCut(number));
    const done = number % 3 === 0;
    for (const line of issue.lines.slice(0, done ? 3 : number % 2)) {
      const roll = stock.rolls.all.find(
        held => held.id_NPL === line.id_NPL && held.id_Kho === issue.id_Kho && held.soLuong_Ton > 40,
      );
      if (roll) put(stock, issue, { ...roll, soLuong_Xuat: 40 });
      if (done) line.asked = line.issued;
    }
    return issue;
  });

/** Generates a bill for each item, with the whole rolls that the cutting tables got in the past. */
export const wholeRolls = (stock: Stock, first: number): Issue[] =>
  items.map(({ maHang }, index) => {
    const issue = issueOf(first + index, index, materialsOf(index), true);
    for (const roll of stock.cutRolls.filter(held => held.maHang === maHang))
      put(stock, issue, { ...roll, soLuong_Xuat: roll.soLuong_Ton });
    for (const line of issue.lines) line.asked = line.issued;
    return issue;
  });
