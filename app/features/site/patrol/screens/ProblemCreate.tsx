/*
 * Lets a guard report a problem with photos, a type, a title, a description and a level. All
 * values live in one useForm object, which the inputs update through change. Submitting runs
 * validate, whose errors appear at the type and the title, and send, which posts the report with
 * the guard's code and area. The callback of the post shows a toast and closes the screen.
 */
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { FormItem } from '@/components/inputs/FormItem';
import { PhotoField } from '@/components/photos/PhotoField';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { FormScrollView } from '@/platform/keyboard';
import { useUser } from '@/store/hooks';
import { commonStyles } from '@/theme';
import dayjs from '@/utils/dates';
import type { Photo } from '@/utils/photos';
import { collectErrors } from '@/utils/validation';

import { getListLoaiVanDe, postPatrolProblem } from '../requests';
import { written } from '../rules';
import { PatrolProblemSlice } from '../slice';

/** Small photos, as the network behind the factory halls is weak. */
const PHOTO = { side: 1200, quality: 0.6 };

/**
 * The ids are what the report carries as mucDo, so the names can be reworded freely but the ids
 * can't be renumbered.
 */
const levels = [
  { id: 1, name: 'Nhẹ' },
  { id: 2, name: 'Vừa' },
  { id: 3, name: 'Nghiêm trọng' },
];

/**
 * An idLoaiVanDe of 0 means that no type is chosen, whereas mucDo starts at 1, so a level is set
 * from the outset. The empty thoiGian is filled by the first character of the title and kept
 * during further typing. Emptying the title empties it too, so the next character takes a new
 * time.
 */
const emptyProblem = {
  files: [] as Photo[],
  tieuDe: '',
  noiDung: '',
  idLoaiVanDe: 0,
  mucDo: 1,
  thoiGian: '',
};

export default function ProblemCreate() {
  const { maNS = '', donviID = 0 } = useUser();
  const types = useFetch(getListLoaiVanDe(), { reloads: false });
  // Undefined until the types have arrived, which validate tells apart from an empty list.
  const offered = types.data?.result;
  const leave = useCloseScreen();
  const { value, change, errors, sending, submit } = useForm(emptyProblem, {
    // A title of spaces counts as missing. The type is required while the list hasn't loaded, as
    // `offered?.every` is then undefined, and also if at least one type has a name. For an empty
    // list `every` returns true, so the report passes with idLoaiVanDe 0, just as when all names
    // are empty.
    validate: ({ tieuDe, idLoaiVanDe }) =>
      collectErrors({
        tieuDe: [!tieuDe.trim(), 'Vui lòng nhập tiêu đề'],
        // If the back end returns types without names, the guard can't choose one: the report is then sent
        // without a type.
        idLoaiVanDe: [
          !idLoaiVanDe && !offered?.every(({ tenVanDe }) => !tenVanDe),
          'Vui lòng chọn loại vấn đề',
        ],
      }),
    // The photos are split off because postPatrolProblem takes them as an argument of their own;
    // the remaining fields are joined by the guard's code and by donviID as the area.
    send: ({ files, ...problem }) =>
      postPatrolProblem(files, { ...problem, maNS, id_KhuVuc: donviID }, () => {
        // The toast is shown before leaving, and the form stays open with its content until this
        // callback runs.
        AppGlobals.showToast({ type: 'success', text1: 'Đã gửi vấn đề' });
        leave();
      }),
  });
  return (
    <FeatureScreen slice={PatrolProblemSlice} title={Strings.screens.smartGuard.problemCreate}>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <PhotoField
          photos={value.files}
          onChange={next => change(({ files }) => ({ files: next(files) }))}
          size={PHOTO}
        />
        <FormItem error={errors.idLoaiVanDe}>
          <ChoiceChips
            label="Loại vấn đề (*)"
            entries={offered?.map(({ id, tenVanDe }) => ({ id, name: tenVanDe })) ?? []}
            read={types}
            isChosen={id => id === value.idLoaiVanDe}
            onPress={idLoaiVanDe => change({ idLoaiVanDe })}
          />
        </FormItem>
        <FormItem error={errors.tieuDe}>
          <AppTextInput
            label="Tiêu đề (*)"
            inputProps={{
              value: value.tieuDe,
              // Time at which the guard started to write: the report may be sent much later.
              onChangeText: tieuDe =>
                change(({ thoiGian }) => ({ tieuDe, thoiGian: tieuDe && (thoiGian || written(dayjs())) })),
            }}
          />
        </FormItem>
        <AppTextInput
          label="Nội dung"
          grows
          inputProps={{ value: value.noiDung, onChangeText: noiDung => change({ noiDung }) }}
        />
        <ChoiceChips
          label="Mức độ"
          entries={levels}
          isChosen={id => id === value.mucDo}
          onPress={mucDo => change({ mucDo })}
        />
      </FormScrollView>
      <ButtonBar buttons={[{ label: 'Gửi', disabled: sending, onPress: () => submit() }]} />
    </FeatureScreen>
  );
}
