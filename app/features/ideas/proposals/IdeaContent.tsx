/*
 * Renders one idea in full from the record and files it is given, and loads nothing itself. The
 * files are split by their status into those from after and from before the idea. The row with the
 * points leads to their details, while grading and registering are handed to the parent through
 * callbacks.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { AvatarImage } from '@/components/people/AvatarImage';
import { FoldPanel } from '@/components/rows/FoldPanel';
import { InfoRow } from '@/components/rows/InfoRow';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppMetrics, AppTexts, font, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import replaceChiNhanh from '@/utils/shorteners';

import { inCapitals } from '../inCapitals';
import { IdeaMedia } from './IdeaMedia';
import { mediaOf } from './rules';
import { type IdeaFileRecord, type IdeaRecord, SAU_YTUONG, TRUOC_YTUONG } from './types';

interface Props {
  id: number;
  idea: IdeaRecord;
  /**
   * A file that has neither of the two statuses, or is neither picture nor video, isn't shown
   * here.
   */
  files: IdeaFileRecord[];
  /** Missing for whoever may not grade. */
  onRate?: () => void;
  onRegister: () => void;
}

/** An idea with its author, pictures and points, and what can be done about it. */
export function IdeaContent({ id, idea, files, onRate, onRegister }: Props) {
  const [after, before] = [mediaOf(files, SAU_YTUONG), mediaOf(files, TRUOC_YTUONG)];
  // Pictures and videos count alike: no picture and one video still show the panel. Without this
  // check, an empty panel would stand under ideas that have nothing from before.
  const hasBefore = before.images.length + before.videos.length > 0;
  // An idea counts as graded by isRate or by points other than 0, so a grade of 0 with isRate set
  // still reads as points. The date is that of the last update, or of creation if there was none.
  return (
    <View style={styles.page}>
      <View style={styles.author}>
        <AvatarImage user={idea} />
        <View style={styles.names}>
          <Text style={AppTexts.strong}>{idea.hoTen}</Text>
          <Text style={AppTexts.aside}>{replaceChiNhanh(idea.tenDonVi)}</Text>
        </View>
        <Text style={AppTexts.aside}>
          {formatDate(idea.updated_at ?? idea.created_at, 'DD/MM/YYYY HH:mm') || 'N/A'}
        </Text>
      </View>
      <Text style={AppTexts.title} role="heading">
        {inCapitals(idea.tieude)}
      </Text>
      <Text style={styles.text}>{idea.noidung}</Text>
      <IdeaMedia {...after} />
      {hasBefore && (
        <FoldPanel title="Hình ảnh trước khi có ý tưởng">
          <IdeaMedia {...before} />
        </FoldPanel>
      )}
      <InfoRow
        name={idea.isRate || idea.diem ? `Điểm: ${idea.diem} điểm` : 'Chưa chấm điểm'}
        description="Chi tiết"
        onPressDescription={() => navigate('Ideas_detail_score', { id_Ytuong: id })}
      />
      <View style={styles.buttons}>
        {onRate && <AppButton label="Chấm điểm" role="other" onPress={onRate} style={styles.button} />}
        <AppButton label="Đăng ký sử dụng" role="do" onPress={onRegister} style={styles.button} />
      </View>
    </View>
  );
}

/**
 * The names take the free width and push the date to the edge. Both buttons share their row
 * evenly, so registering fills it alone when there is no onRate.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: AppColors.white, gap: scaleSize(12), padding: AppMetrics.padding },
  author: { alignItems: 'center', columnGap: scaleSize(10), flexDirection: 'row' },
  names: { flex: 1 },
  text: font(16),
  buttons: { columnGap: scaleSize(10), flexDirection: 'row' },
  button: { flex: 1, minHeight: AppMetrics.thumb },
});
