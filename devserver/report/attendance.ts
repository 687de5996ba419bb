import { teamsOf } from './sales';

const PEOPLE_OF_TEAM = 120;

/** Who is at work for a branch on a day since 1970, in its teams and around them: some are ill or on leave. */
export const atWork = (maCN: string, day: number) =>
  PEOPLE_OF_TEAM * teamsOf(maCN).length - ((day * 7 + Number(maCN) * 5) % 23);

/** In the offices, around the teams, and in them. */
export const kindsAtWork = (maCN: string, day: number) => [38, 61, atWork(maCN, day) - 99];
