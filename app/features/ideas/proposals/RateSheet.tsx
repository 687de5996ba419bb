/*
 * Grades an idea by stars, a category and a remark. The form holds the input, checks it with
 * validate and hands it to send, which first loads the idea again to see whether somebody else has
 * graded it meanwhile. If so, the user must agree to overwrite that grade. With the reply to the
 * saved grade, the sheet closes and the parent learns the new points.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { useFetchOnDemand } from '@/components/hooks/useLoadOnDemand';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { RatingStars } from '@/components/inputs/RatingStars';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { ChoiceField } from '@/components/select/ChoiceField';
import { confirmOverwrite } from '@/conflicts/confirmOverwrite';
import { Strings } from '@/i18n';
import { AppTexts, scaleSize } from '@/theme';
import { collectErrors } from '@/utils/validation';

import { getIdeasDetail, getListNgachYTuong, onChangeDanhGiaYTuong } from './requests';
import type { Category } from './types';

interface RateForm {
  stars: number;
  category?: Category;
  /** Category as typed, if none on the list fits. */
  other: string;
  nhanXet: string;
  /** Points that the user saw when the sheet opened: they can't see a reload of the screen behind it. */
  seen: number | null;
}

/**
 * Points for one star, so 4 stars make 80. The check for the user's own grade in send multiplies
 * by it too.
 */
const POINTS = 20;
/**
 * Ignores case and outer spaces, so ' khác ' matches as well. Without a category the answer is
 * false.
 */
const isOther = (name: string | undefined) => name?.trim().toLocaleUpperCase('vi') === 'KHÁC';

interface Props {
  idYTuong: number;
  /** The points it has had until now; missing before the first grade. */
  graded: number | undefined;
  onClose: () => void;
  onRated: (diem: number) => void;
}

/** Grades an idea. The input is kept until it is saved. */
export function RateSheet({ idYTuong, graded, onClose, onRated }: Props) {
  const ask = useFetchOnDemand();
  const categories = useFetch(getListNgachYTuong(), { reloads: false });
  // The stars start at 0 even for an idea that has points; the old grade is kept in seen just for
  // comparison.
  const form = useForm<RateForm>(
    { stars: 0, other: '', nhanXet: '', seen: graded ?? null },
    {
      // For the category KHÁC the typed name counts instead. It must not be blank, nor KHÁC again,
      // which would say nothing about the kind of idea.
      validate: ({ stars, category, other, nhanXet }) => {
        const kind = isOther(category?.tenNgach) ? other.trim() : category?.tenNgach;
        return collectErrors({
          stars: [!stars, 'Vui lòng chọn điểm'],
          category: [!kind || isOther(kind), 'Vui lòng chọn loại ý tưởng'],
          nhanXet: [!nhanXet.trim(), 'Vui lòng nhập nhận xét'],
        });
      },
      send: async ({ stars, category, other, nhanXet, seen }, _, known) => {
        // The grade behind the sheet may be out of date, so the idea is asked for once more. If
        // none comes back, nothing is sent.
        const now = (await ask(getIdeasDetail(idYTuong)))?.results.idea[0];
        if (!now) return;
        // The grade may be the user's own: an earlier request can be saved although it got no response.
        const isOthers =
          now.isRate && now.diem !== seen && !known.some(version => version.stars * POINTS === now.diem);
        // Say the sheet opened at 60 points and the idea now has 80. A known version with 4 stars
        // explains the 80, so no question is asked; otherwise a refusal ends here with nothing
        // sent. An idea still at 60 goes straight on.
        if (isOthers && !(await confirmOverwrite([`Điểm: ${now.diem}`]))) return;
        // The assertion rests on validate, which reports an error as long as no category is
        // chosen.
        const { id_ytuong_ngach, tenNgach } = category!;
        const rating = {
          idYTuong,
          diem: stars * POINTS,
          idNgach: id_ytuong_ngach,
          chiTietNgachYTuong: isOther(tenNgach) ? other.trim() : tenNgach,
          nhanXet,
        };
        // The parent gets the points from the reply, not those worked out from the stars here.
        return onChangeDanhGiaYTuong(rating, ({ results }) => {
          onClose();
          onRated(results.danhGia.diem);
        });
      },
      about: ['rating', idYTuong],
    },
  );
  const { value, change, errors, sending, submit } = form;
  // A tap on the last lit star takes it away: with 3 stars, tapping the third leaves 2, and
  // tapping the first of one leaves 0. The text for another category stays in the form when the
  // user picks a listed one, but isn't sent then.
  return (
    <BottomSheet visible onClose={onClose} title="Chấm điểm ý tưởng" form={form}>
      <View style={styles.fields}>
        <FormItem error={errors.stars}>
          <Text style={AppTexts.strong}>Điểm: {value.stars * POINTS}</Text>
          <RatingStars
            rate={value.stars}
            onChangeRate={star => change({ stars: star === value.stars ? star - 1 : star })}
            size={34}
          />
        </FormItem>
        <FormItem error={errors.category}>
          <ChoiceField
            required
            label="Loại ý tưởng"
            items={categories.data?.results}
            read={categories}
            value={value.category}
            idOf={({ id_ytuong_ngach }) => id_ytuong_ngach}
            textOf={({ tenNgach }) => tenNgach}
            onChange={category => change({ category })}
            placeholder="Chọn loại ý tưởng"
          />
          {isOther(value.category?.tenNgach) && (
            <AppTextInput
              inputProps={{
                value: value.other,
                onChangeText: other => change({ other }),
                placeholder: 'Nhập tên loại khác',
              }}
            />
          )}
        </FormItem>
        <FormItem error={errors.nhanXet}>
          <AppTextInput
            label="Nhận xét"
            grows
            inputProps={{ value: value.nhanXet, onChangeText: nhanXet => change({ nhanXet }) }}
          />
        </FormItem>
        <AppButton label={Strings.common.buttonSave} role="do" disabled={sending} onPress={() => submit()} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  fields: { gap: scaleSize(14) },
});
