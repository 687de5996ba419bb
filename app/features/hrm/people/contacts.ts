import { readNumber } from '@/utils/numbers';
import { type Section, sectionsBy } from '@/utils/sectionsBy';
import { foldLetters } from '@/utils/vietnamese';

import type { Contact } from '../types';
import type { ContactQuery } from './actions';

export interface ContactFilter {
  /** Codes of units. */
  lstDonVi: string[];
  /** True for men. */
  listSex: boolean[];
  /** Years of birth, as typed. */
  dataYear: { from: string; to: string };
}

export const noFilter: ContactFilter = { lstDonVi: [], listSex: [], dataYear: { from: '', to: '' } };

const yearOf = (typed: string) => {
  const year = readNumber(typed);
  return year && year > 0 ? year : null;
};

/** Rejects a range of birth years that ends before it starts. */
export function validateFilter({ dataYear }: ContactFilter): string | undefined {
  const [from, to] = [dataYear.from, dataYear.to].map(yearOf);
  return from && to && from > to ? 'Năm sinh bắt đầu phải trước năm kết thúc' : undefined;
}

/** Query for the back end, which does the matching, including that of Vietnamese tones. */
export const contactQuery = (text: string, { lstDonVi, listSex, dataYear }: ContactFilter): ContactQuery => ({
  search: text.toLowerCase().normalize('NFC'),
  lst_DonVi: lstDonVi.length ? lstDonVi.join(',') : null,
  sex: listSex.length === 1 ? listSex[0] : null,
  yFrom: yearOf(dataYear.from),
  yTo: yearOf(dataYear.to),
});

/** Whether it leaves anybody out. */
export function narrows(filter: ContactFilter): boolean {
  const { search, ...limits } = contactQuery('', filter);
  return Object.values(limits).some(limit => limit !== null);
}

const signs = "!@%^*()+=<>?/,.'[~_";

/** The letter of the directory under which a given name stands. */
function letterOf({ ten }: Pick<Contact, 'ten'>): string {
  const [first = ''] = ten.trim();
  return signs.includes(first) ? '' : foldLetters(first).toUpperCase();
}

const inOrder = (people: readonly Contact[]) =>
  sectionsBy(people, letterOf)
    .sort((a, b) => a.title.localeCompare(b.title, 'vi', { ignorePunctuation: true }))
    .flatMap(({ data }) => data);

/**
 * By the letters of the given names; within a letter as the server gave them. A further page follows below: its people
 * would push away the rows in view if they stood among them.
 */
export function lettersOf(people: readonly Contact[], pageSize = people.length): Section<Contact>[] {
  const sections: Section<Contact>[] = [];
  for (let from = 0; from < people.length; from += pageSize)
    for (const person of inOrder(people.slice(from, from + pageSize))) {
      const title = letterOf(person);
      const last = sections.at(-1);
      if (last?.title === title) last.data.push(person);
      else sections.push({ key: String(sections.length), title, data: [person] });
    }
  return sections;
}
