/** For whom a login code is wanted: the signed-in user, or the person with this code. */
export interface LoginCodeRequest {
  maNS_Request?: string;
}

export interface CodeOwner {
  maNS: string;
  hoDem: string;
  ten: string;
  /** When the code stops being valid. */
  expiryCode?: string;
}

export interface LoginCode {
  confirmCode: string;
  user_data: CodeOwner;
}
