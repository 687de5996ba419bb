import { StyleSheet, View } from 'react-native';

import { showServerMessage } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { ChoiceField } from '@/components/select/ChoiceField';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';
import { firstError } from '@/utils/validation';

import { rewardKinds } from '../kinds';
import {
  getDataCreateAddCaNhan,
  getDataCreateAddDonVi,
  getDataCreateAddPhongBan,
  postDataCreateAddCaNhan,
  postDataCreateAddDonVi,
  postDataCreateAddPhongBan,
} from '../requests';
import type { EntryForm } from '../runs';
import type { Choice } from '../types';
import { useBackToRun } from '../useBackToRun';
import { EntryFormScreen } from './EntryFormScreen';

/** By `loai`: 1 adds a person, 2 a department, 3 a unit. */
const requests: Record<number, [lookUp: typeof getDataCreateAddCaNhan, add: typeof postDataCreateAddCaNhan]> =
  {
    1: [getDataCreateAddCaNhan, postDataCreateAddCaNhan],
    2: [getDataCreateAddPhongBan, postDataCreateAddPhongBan],
    3: [getDataCreateAddDonVi, postDataCreateAddDonVi],
  };

/** From the widest to the narrowest: each choice narrows those after it. */
const levels = [
  { id: 'donViID', label: 'Đơn vị', textOf: (unit: Choice) => unit.tenDonVi },
  {
    id: 'phongBanID',
    label: 'Phòng ban',
    textOf: ({ tenPhongBan, tenDonVi }: Choice) => phrase`${tenPhongBan} - ${tenDonVi}`,
  },
  {
    id: 'maNS',
    label: 'Cá nhân',
    textOf: ({ hoTen, maNS }: Choice) => phrase`${hoTen} - ${maNS}`,
  },
] as const;

type TextOf = (typeof levels)[number]['textOf'];

/** Choices that belong to the unit and department chosen above them. */
const within = (all: readonly Choice[], wider: (Choice | undefined)[]) =>
  all.filter(choice =>
    wider.every((chosen, index) => !chosen || levels[index].textOf(chosen) === levels[index].textOf(choice)),
  );

/** The distinct units or departments of these choices. */
const groupsOf = (all: readonly Choice[], textOf: TextOf) =>
  [...new Map(all.map(choice => [textOf(choice), choice]))].flatMap(([name, choice]) => (name ? choice : []));

export default function KhenThuongTuDongCreate() {
  const { id_Kttd, loai } = useParams<'KhenThuongTuDongCreate'>();
  const backToRun = useBackToRun({ id_Kttd });

  const kind = rewardKinds.find(kind => kind.loai === loai);
  const [lookUp, add] = requests[loai] ?? [];
  const offered = levels.slice(0, kind ? levels.length + 1 - loai : 0);
  const choices = useFetch(lookUp?.({ id_Kttd }), { reloads: false });

  const last = offered.length - 1;
  const { value, change, submit } = useForm<EntryForm & { picked: readonly (Choice | undefined)[] }>(
    { ghiChu: '', soTien: '', picked: [] },
    {
      validate: ({ picked, soTien }) =>
        firstError([
          [!picked[last], 'Vui lòng chọn đối tượng khen thưởng'],
          [!Number(soTien), 'Vui lòng nhập số tiền'],
        ]),
      tell: refusal => void dialogs.tell('Thiếu thông tin', refusal, 'warning'),
      send: ({ picked, ...entry }) => {
        const { id } = offered[last];
        const body = { ...entry, id_Kttd, [id]: picked[last]![id] };
        return add(body, reply => void showServerMessage(reply).then(backToRun));
      },
    },
  );
  return (
    <EntryFormScreen
      title={kind?.add.label ?? 'Thêm'}
      value={value}
      onChange={change}
      onSave={() => submit()}
    >
      <View style={styles.fields}>
        {offered.map(({ id, label, textOf }, index) => {
          const isLast = index === last;
          const wider = value.picked.slice(0, index);
          const choosable = choices.data && within(choices.data.result, wider);
          const items = choosable && !isLast ? groupsOf(choosable, textOf) : choosable;
          // The back end doesn't say which unit or department the choices belong to.
          if (items?.length === 0 && !isLast) return null;
          return (
            <ChoiceField
              key={id}
              label={label}
              items={items}
              read={choices}
              value={value.picked[index]}
              idOf={choice => (isLast ? choice[id]! : textOf(choice))}
              textOf={textOf}
              onChange={choice => {
                const next = [...wider];
                next[index] = choice;
                change({ picked: next });
              }}
              onClear={() => change({ picked: wider })}
            />
          );
        })}
      </View>
    </EntryFormScreen>
  );
}

const styles = StyleSheet.create({ fields: { gap: scaleSize(10), margin: scaleSize(5) } });
