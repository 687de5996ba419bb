import type { ComponentProps } from 'react';

import { WideReport as Report } from '@/components/reports/WideReport';

import { ReportDeviceSlice } from './slice';

type Props<Row> = Omit<ComponentProps<typeof Report<Row>>, 'slice'>;

/** A report whose first column stays while its many others scroll. */
export const WideReport = <Row,>(props: Props<Row>) => <Report slice={ReportDeviceSlice} {...props} />;
