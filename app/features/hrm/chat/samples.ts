/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  HrmChatList: undefined,
  HrmChatDetail: { nameRoom: 'Chuyền may 5', roomID: 1, countMember: 6 },
};
