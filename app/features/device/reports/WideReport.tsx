import type { ComponentProps } from 'react';

import { WideReport as Report } from '@/components/reports/WideReport';

import { ReportDeviceSlice } from './slice';

type Props<Row> = Omit<ComponentProps<typeof Report<Row>>, 'slice'>;

/** Report with many columns: the first one stays in view while the others scroll. */
export const WideReport = <Row,>(props: Props<Row>) => <Report slice={ReportDeviceSlice} {...props} />;
