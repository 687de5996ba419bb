import { spoil } from '../../backEnd';
import { faultsOf, visitsEveryScreen } from '../everyScreen';
import { signedInApp } from '../signedInApp';

/** Texts with a number that is 0: "0", "0.00%" or "0 ngày", but not "10:00". */
const zerosIn = (texts: string[]) => texts.filter(text => /(^|[^\d.,:/-])0([.,]0+)?(?![\d.,:/-])/.test(text));

/**
 * Texts that say there is nothing, such as "Không có ảnh" or "Chưa có phiếu". "Chưa có" alone only marks a
 * blank field.
 */
const saysNone = (text: string) => /^(Không có|Chưa có) ./.test(text);

const { open } = signedInApp();
visitsEveryScreen(async (route, params) => {
  await spoil();
  const told = await open(route, params);
  await spoil('assumed missing');
  const seen = await open(route, params);
  const faults = faultsOf(seen);
  const zeros = zerosIn(seen.texts);
  if (zeros.length > zerosIn(told.texts).length)
    faults.push(`shows 0 for what it isn't told: ${zeros.join(' | ')}`);
  if (seen.blankRows.length > told.blankRows.length)
    faults.push(`draws blank rows after ${seen.blankRows.join(' | ')}`);
  const none = seen.texts.filter(text => saysNone(text) && !told.texts.includes(text));
  if (none.length) faults.push(`says there is none of what it isn't told: ${none.join(' | ')}`);
  return faults;
});
