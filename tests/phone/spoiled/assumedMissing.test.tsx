import { spoil } from '../../backEnd';
import { faultsOf, visitsEveryScreen } from '../everyScreen';
import { signedInApp } from '../signedInApp';

/** Texts with a number that is 0: "0", "0.00%" or "0 ngày", but not "10:00". */
const zerosIn = (texts: string[]) => texts.filter(text => /(^|[^\d.,:/-])0([.,]0+)?(?![\d.,:/-])/.test(text));

const { open } = signedInApp();
visitsEveryScreen(async (route, params) => {
  await spoil();
  const told = zerosIn((await open(route, params)).texts);
  await spoil('assumed missing');
  const seen = await open(route, params);
  const zeros = zerosIn(seen.texts);
  const invented = zeros.length > told.length ? [`shows 0 for what it isn't told: ${zeros.join(' | ')}`] : [];
  return [...faultsOf(seen), ...invented];
});
