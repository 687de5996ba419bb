import type { AxiosResponse } from 'axios';
import { StyleSheet, Text, View } from 'react-native';

import { CriteriaScreen } from '@/components/criteria/CriteriaScreen';
import { CriterionRow } from '@/components/criteria/CriterionRow';
import { detailsOf } from '@/components/criteria/detailsOf';
import { figuresOf, verdictOf } from '@/components/criteria/tally';
import { useCriteriaForm } from '@/components/criteria/useCriteriaForm';
import type { EditRow } from '@/components/criteria/useEditedRows';
import type { Save } from '@/components/criteria/useSaving';
import { NumberField } from '@/components/inputs/NumberField';
import { dialogs } from '@/notices/dialogs';
import { requestsOf } from '@/store/requests';
import { AppTexts, scaleSize } from '@/theme';
import { readNumber } from '@/utils/numbers';

interface Criterion {
  id: number;
  ten: string;
  /** Number of the check: the second one has a result of its own. */
  lan: 1 | 2;
  ketQua?: number;
  diem: string;
  hanKhacPhuc: string;
}

/** The lay as saved in the mock back end. */
let lay = {
  chieuCao: '',
  tieuChi: ['Mép vải thẳng', 'Không lẫn khổ', 'Kết quả chung lần 2'].map((ten, id): Criterion => ({
    id,
    ten,
    lan: id === 2 ? 2 : 1,
    diem: '',
    hanKhacPhuc: '04/05/26',
  })),
  luu: [] as string[],
};
type Lay = typeof lay;

const answer = async () => ({ data: lay }) as AxiosResponse<Lay>;
const { reads, updates } = requestsOf('tools/gallery/');
const getLay = reads('GALLERY_LAY', answer);
const storeLay = updates(
  'GALLERY_STORE_LAY',
  (step: string, rows: readonly Criterion[], chieuCao: string) => {
    const tieuChi = lay.tieuChi.map(held => rows.find(({ id }) => id === held.id) ?? held);
    lay = { tieuChi, chieuCao, luu: [...lay.luu, `${step}: ${rows.length}`] };
    return answer();
  },
);

const MOST = 10;
const isFirst = ({ lan }: Criterion) => lan === 1;
const isSecond = ({ lan }: Criterion) => lan === 2;
const refuseRow = ({ ketQua, diem }: Criterion) =>
  ketQua === undefined
    ? 'Bạn phải kiểm hết các tiêu chí'
    : (readNumber(diem) ?? 0) > MOST && `Điểm tối đa là ${MOST}`;

const renderRow = (row: Criterion, edit: EditRow<Criterion> | undefined) => (
  <CriterionRow
    title={row.ten}
    {...verdictOf(row, edit)}
    score={
      isFirst(row) ? { points: row.diem, most: MOST, onChange: edit && (diem => edit({ diem })) } : undefined
    }
  >
    {detailsOf(row, edit, [{ label: 'Hạn khắc phục', day: 'hanKhacPhuc', format: 'DD/MM/YY' }])}
  </CriterionRow>
);

const height = (chieuCao: string) => readNumber(chieuCao) ?? 0;

/**
 * A sheet that is always editable, with a field of its own, a draft that has to be confirmed, and a second
 * check.
 */
export default function GalleryCheck() {
  const sheet = useCriteriaForm({
    kind: 'gallery',
    id: 1,
    read: () => getLay(),
    rowsOf: ({ tieuChi }) => tieuChi,
    headOf: ({ chieuCao }) => ({ chieuCao }),
    idOf: ({ id }) => id,
    editing: 'stays',
  });
  const first: Omit<Save<Criterion, Pick<Lay, 'chieuCao'>>, 'label'> = {
    part: { rows: isFirst, head: true },
    validateRow: refuseRow,
    validate: ({ head }) => !height(head.chieuCao) && 'Chiều cao lớp vải phải > 0',
    send: ({ rows, head }, stored) => storeLay('nháp', rows, head.chieuCao, () => stored()),
  };
  return (
    <CriteriaScreen
      title="Kiểm trải"
      sheet={sheet}
      figures={figuresOf(sheet.rows.filter(isFirst))}
      header={
        <View style={styles.header}>
          <NumberField
            label="Chiều cao lớp vải"
            value={sheet.head?.chieuCao}
            onChange={chieuCao => sheet.editHead({ chieuCao })}
          />
          <Text style={AppTexts.note}>Đã lưu: {sheet.dataSource.data?.luu.join(', ')}</Text>
        </View>
      }
      sectionOf={({ lan }) => `Lần ${lan}`}
      renderRow={renderRow}
      saves={[
        { label: 'Lưu nháp', ...first },
        {
          label: 'Xác nhận',
          ...first,
          unchanged: true,
          ask: () => dialogs.ask('Thông báo', 'Bạn chắc chắn chứ?', ['Đồng ý', 'Hủy']),
          send: ({ rows, head }, stored) => storeLay('xác nhận', rows, head.chieuCao, () => stored()),
        },
        {
          label: 'Xác nhận lần 2',
          part: { rows: isSecond },
          validateRow: refuseRow,
          send: ({ rows, head }, stored) => storeLay('lần 2', rows, head.chieuCao, () => stored()),
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({ header: { padding: scaleSize(10), rowGap: scaleSize(8) } });
