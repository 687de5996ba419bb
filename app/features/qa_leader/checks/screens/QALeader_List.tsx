/*
 * Lists single checks page by page, under headings made of day and branch. The route data is the
 * query as it stands, and the rows come from the `data` of the QA leader state, while the paged
 * screen is given the request to ask with. Pressing a row opens the check's detail with the row's
 * own fields plus the kind and the branch name.
 */
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { InfoListItem } from '@/components/rows/rows';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { AppMetrics, AppTexts, inkOn, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh, { replaceChucVu, replaceToMay } from '@/utils/shorteners';

import { QALeaderSlice } from '../../slice';
import { get_ListKiemTraByDonViID } from '../actions';
import { checkGrade } from '../grade';
import { shownDay } from '../results';
import type { QALeaderCheckRow } from '../types';

/**
 * A check may have no result yet; `checkGrade` has to give a letter and a colour for undefined
 * too. The letter's ink is derived from that colour, so that it stays readable on it.
 */
const Grade = ({ result }: { result: number | undefined }) => {
  const { letter, color } = checkGrade(result);
  return (
    <View style={[styles.grade, { backgroundColor: color }]}>
      <Text style={[AppTexts.heading, { color: inkOn(color) }]}>{letter}</Text>
    </View>
  );
};

/**
 * The returned text decides which section a check belongs to, so checks of one day at two branches
 * come under two headings.
 */
const dayOf = ({ ngayKiemTra, tenDonVi }: QALeaderCheckRow) =>
  phrase`Ngày ${shownDay(ngayKiemTra)} - ${replaceChiNhanh(tenDonVi)}`;

/** The checks of a branch in a month, or of a team's hour, with what each was worth. */
export default function QALeader_List() {
  // Two fallbacks: one for a route opened without params, one for params without `data`. Both end
  // in an empty query.
  const { data = {} } = useParams<'QALeader_List'>() ?? {};
  const { idLoaiKiem, tenDonVi, thangKiemTra } = data;
  const { data: held } = useAppSelector(state => state.QALeaderReducer);
  // Kept stable between renders unless the kind or the branch changes. Numbers start at 1, so
  // index 0 reads "1.". For the detail, the branch name of the route goes before that of the row,
  // which serves when the route names none.
  const renderCheck = useCallback(
    ({ item, index }: { item: QALeaderCheckRow; index: number }) => (
      <InfoListItem
        style={styles.row}
        leftIcon={<Grade result={item.ketQua} />}
        title={phrase`${index + 1}. ${replaceToMay(item.tenPhongBan)} - ${item.maHang}`}
        description={replaceChucVu(item.updatedUser)}
        topRight={item.mocGio}
        topRightStyle={AppTexts.body}
        onPress={() =>
          navigate('QALeaderDetail', {
            data: { idLoaiKiem, ...item, tenChiNhanh: tenDonVi ?? item.tenDonVi },
          })
        }
      />
    ),
    [idLoaiKiem, tenDonVi],
  );
  // The title names branch and month only if the route gives a branch; otherwise it is the general
  // one.
  return (
    <PagedListScreen
      slice={QALeaderSlice}
      title={tenDonVi ? phrase`${replaceChiNhanh(tenDonVi)} - ${thangKiemTra}` : 'Danh sách kiểm tra'}
      query={data}
      held={held}
      ask={get_ListKiemTraByDonViID}
      idOf={({ id_KiemTra }) => id_KiemTra}
      renderItem={renderCheck}
      renderList={list => <SectionedRows {...list} sectionOf={dayOf} />}
    />
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(10) },
  grade: {
    alignItems: 'center',
    borderRadius: scaleSize(8),
    height: scaleSize(36),
    justifyContent: 'center',
    width: scaleSize(36),
  },
});
