import type { ComponentProps } from 'react';

import { TableReport as Report } from '@/components/reports/TableReport';

import { ReportDeviceSlice } from './slice';

export { Figures } from '@/components/reports/TableReport';

type Props<Row> = Omit<ComponentProps<typeof Report<Row>>, 'slice'>;

/** Report that consists of one table and is loaded at once, not page by page. */
export const TableReport = <Row,>(props: Props<Row>) => <Report slice={ReportDeviceSlice} {...props} />;
