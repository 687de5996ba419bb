import type { onExportReportIdea } from '@/features/ideas/golden/report';

import type { Area, ReplyTo } from '../area';

export const golden: Area = (_accounts, outside) => ({
  functions: [{ id: 33, stt: 8, name: 'Ý tưởng vàng', screen: 'Ideas2' }],
  rights: ['ideaApprove2', 'ideaApprove3', 'ideaV2Admin', 'ideaV2Report'],
  routes: {
    'GET /zund/api/hrm/ideas/report': ({ query }): ReplyTo<typeof onExportReportIdea> => {
      const addresses = query.toMail.split(',').filter(address => address.includes('@'));
      for (const address of addresses) outside.mail(address, 'Báo cáo ý tưởng vàng', query.dateRange);
      return { results: addresses.length ? 1 : 0 };
    },
  },
});
