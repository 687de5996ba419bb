/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  HrmChatList: undefined,
  HrmChatDetail: { nameRoom: 'Chuyền may 5', roomID: 1, countMember: 6 },
};
