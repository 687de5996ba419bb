/*
 * Scans a restroom's code for the chosen day and opens the list of its checks. Each code goes to
 * the back end together with the day; the location and day in the answer, not the day on screen,
 * decide what opens.
 */
import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { parseDate } from '@/utils/dates';

import { vs_scan_QR } from '../requests';
import { texts } from '../texts';

/**
 * Format of the day in both the request and the answer.
 */
const DAY = 'DD/MM/YYYY';

/** From the code at a restroom's door to its checks of the day; back here, the next door can be scanned. */
export default function QRCodeWC() {
  const [day, setDay] = useDay();
  const look = (code: string, ask: LoadOnDemand) =>
    ask(
      vs_scan_QR(day.format(DAY), code, ({ viTri_ID, ngay }) => {
        // An answer without a location or with an unreadable day gets a warning instead of opening
        // the list.
        const found = parseDate(ngay, DAY);
        if (viTri_ID && found)
          navigate('NumberOfCheckView', { viTri_ID, ngayKiemTra: found.format('DD-MM-YYYY') });
        else void dialogs.tell('', 'Mã này không thuộc vị trí vệ sinh nào', 'warning');
      }),
    );
  return (
    <FeatureScreen title={texts.scan}>
      <PeriodField required kind="day" label="Chọn ngày" value={day} onChange={setDay} />
      <ScanView onCode={look} />
    </FeatureScreen>
  );
}
