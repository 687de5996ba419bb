import { useEffect, useEffectEvent } from 'react';

import { CriteriaScreen } from '@/components/criteria/CriteriaScreen';
import { CriteriaSubject } from '@/components/criteria/CriteriaSubject';
import { useCheckDay } from '@/components/criteria/useCheckDay';
import { useCriteriaForm } from '@/components/criteria/useCriteriaForm';
import type { EditRow } from '@/components/criteria/useEditedRows';
import type { Save } from '@/components/criteria/useSaving';
import { showServerMessage } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { AppColors } from '@/theme';
import dayjs, { dayText } from '@/utils/dates';

import { CheckLine } from '../CheckLine';
import { getDataCreateLaborProtectionMaintain, postDataCreateLaborProtectionMaintain } from '../requests';
import type { LaborProtectionCheckLine } from '../types';

interface Line extends LaborProtectionCheckLine {
  /** Index of the line, used as its ID: lines have none, and two can have the same text. */
  place: number;
}

const renderLine = (line: Line, edit: EditRow<Line> | undefined) =>
  edit && <CheckLine line={line} edit={edit} />;

const idOf = ({ place }: Line) => place;
/** No message of its own, as the back end's response is shown after saving. */
const tellSaved = () => {};

/** A periodic check: each line is ticked if it is as it should be, and can have a note. */
export default function TestLaborProtection() {
  const { id_ThietBi, id_LoaiThietBi, ten } = useParams<'TestLaborProtection'>();
  const [day, renew] = useCheckDay('protection', [id_ThietBi], undefined);
  const sheet = useCriteriaForm({
    kind: 'protection',
    id: undefined,
    newFor: [day, id_ThietBi],
    renew,
    read: () => getDataCreateLaborProtectionMaintain(id_LoaiThietBi),
    rowsOf: ({ listNoiDung }): Line[] => listNoiDung.map((line, index) => ({ ...line, place: index })),
    idOf,
    editing: 'stays',
  });
  const { rows } = sheet;
  const askAboutUnfinished = useEffectEvent(async () => {
    if (day === dayjs().format('YYYY-MM-DD')) return;
    const question = `Lần kiểm tra bắt đầu ngày ${dayText(day)} chưa được lưu. Làm tiếp hay kiểm tra lại từ đầu?`;
    if (await dialogs.ask('Chưa lưu', question, ['Từ đầu', 'Làm tiếp'])) discard();
  });
  const discard = useEffectEvent(() => sheet.cancel());
  const isLoaded = rows.length > 0;
  // The equipment may have changed since: its old ticks don't pass for today's without a question.
  useEffect(() => {
    if (isLoaded) void askAboutUnfinished();
  }, [isLoaded]);
  const leave = useCloseScreen();
  const save: Save<Line> = {
    label: 'Lưu',
    unchanged: true,
    send: (filled, stored) =>
      postDataCreateLaborProtectionMaintain(
        { id_ThietBi, listNoiDung: filled.rows.map(({ place: _, ...line }) => line) },
        reply => {
          stored();
          // Shows the response on the equipment's screen, which lists the new check; here the lines are blank
          // again.
          leave();
          void showServerMessage(reply);
        },
      ),
  };
  const passed = rows.filter(({ datKo }) => datKo).length;
  return (
    <CriteriaScreen
      title={Strings.screens.labor_protection.testlaborProtection}
      about={ten}
      sheet={sheet}
      header={<CriteriaSubject of={ten} />}
      figures={[
        { label: 'Nội dung', value: rows.length },
        { label: 'Đạt', value: passed, color: AppColors.green },
        { label: 'Chưa đạt', value: rows.length - passed, color: AppColors.danger },
      ]}
      renderRow={renderLine}
      saves={[save]}
      tellSaved={tellSaved}
    />
  );
}
