/** For whom a login code is wanted: the signed-in user, or the person with this code. */
export interface LoginCodeRequest {
  maNS_Request?: string;
}

/** `expiryCode` is the time at which the code expires. */
export const loginCode = { confirmCode: '', user_data: { maNS: '', hoDem: '', ten: '', expiryCode: '' } };
export type CodeOwner = (typeof loginCode)['user_data'];
