/*
 * Shows a reported problem with its later entries and lets the user close it with a note. One
 * fetch supplies everything: result is the report and detail its entries, of which saysMore keeps
 * those that add something. The button for closing opens a sheet, whose text goes through close to
 * putPatrolProblem. That call also gets the fetch's reload, so the screen can show the new state
 * without keeping a copy of its own.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RecordRows } from '@/components/documents/RecordRows';
import { useFetch } from '@/components/hooks/useFetch';
import { TextSheet } from '@/components/layers/TextSheet';
import { PhotoField } from '@/components/photos/PhotoField';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { getPatrolProblemDetail, putPatrolProblem } from '../requests';
import { PatrolProblemSlice } from '../slice';
import { CLOSED, type PatrolProblemItem, type problemEntry } from '../types';

const MOMENT = 'HH:mm DD/MM/YYYY';

/** Whether an entry adds anything to the report shown above: a note, photos, or who closed the problem. */
const saysMore =
  (reported: PatrolProblemItem) =>
  ({ hoTen, thoiGian, ghiChu, hinhAnh }: typeof problemEntry) =>
    ghiChu !== '' || hinhAnh.length > 0 || (hoTen !== '' && thoiGian !== reported.thoiGian);

/**
 * The report itself is among the entries. Without a note or photos, and with the same thoiGian as
 * the report, that entry is dropped because it would repeat the head. An entry that has just a
 * name and a different time stays, as it tells who acted and when. Entries carry no id, so their
 * index in the filtered list serves as the key.
 */
export default function ProblemDetail() {
  const { id } = useParams<'ProblemDetail'>();
  const texts = Strings.screens.smartGuard;
  const read = useFetch(getPatrolProblemDetail(id));
  // Undefined until the fetch has a result. Until then the title has no addition and the button
  // for closing isn't drawn.
  const problem = read.data?.result;
  const [closing, setClosing] = useState(false);
  // Hides the sheet before sending. The note is trimmed, so one made of spaces is sent as ''. The
  // result of putPatrolProblem is returned to the sheet, or undefined if no problem is loaded.
  // After the reload a trangThai equal to CLOSED changes the status row and removes the button, so
  // the problem can't be closed twice from here.
  const close = (ghiChu: string) => {
    setClosing(false);
    return problem && putPatrolProblem(problem, ghiChu.trim(), read.reload);
  };
  return (
    <FeatureScreen slice={PatrolProblemSlice} title={texts.problemDetail} about={problem?.tieuDe}>
      <FetchedScroll dataSource={read}>
        {({ result: reported, detail }) => (
          <>
            <View style={styles.head}>
              <Text style={AppTexts.title}>{reported.tieuDe}</Text>
              <Text style={AppTexts.body}>{reported.noiDung}</Text>
            </View>
            <RecordRows
              rows={[
                { label: 'Loại vấn đề', value: reported.tenVanDe },
                { label: 'Người báo', value: reported.hoTen },
                { label: 'Thời gian', value: formatDate(reported.thoiGian, MOMENT) },
                {
                  label: 'Trạng thái',
                  state:
                    reported.trangThai === CLOSED
                      ? { name: 'Đã đóng', tone: 'done' }
                      : { name: 'Chưa xử lý', tone: 'waits' },
                },
              ]}
            />
            {detail.filter(saysMore(reported)).map(({ hoTen, thoiGian, ghiChu, hinhAnh }, index) => (
              <View key={index} style={styles.entry}>
                <Text style={AppTexts.strong}>{hoTen}</Text>
                <Text style={AppTexts.caption}>{formatDate(thoiGian, MOMENT)}</Text>
                {ghiChu !== '' && <Text style={AppTexts.body}>{ghiChu}</Text>}
                <PhotoField
                  photos={hinhAnh.map((uri, photo) => ({ id: photo, uri, saved: true }))}
                  tile={scaleSize(96)}
                />
              </View>
            ))}
          </>
        )}
      </FetchedScroll>
      {problem && problem.trangThai !== CLOSED && (
        <ButtonBar buttons={[{ label: texts.dropProblem, waits: true, onPress: () => setClosing(true) }]} />
      )}
      <TextSheet
        visible={closing}
        onClose={() => setClosing(false)}
        title={texts.dropProblem}
        about={id}
        placeholder="Nhập ghi chú"
        multiline
        button="OK"
        onSave={close}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  head: { padding: scaleSize(14), rowGap: scaleSize(8) },
  entry: {
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: 1,
    padding: scaleSize(14),
    rowGap: scaleSize(4),
  },
});
