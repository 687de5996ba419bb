import { Fragment } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { InfoRow } from '@/components/rows/InfoRow';
import { StateChip } from '@/components/rows/StateChip';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { opinionDecisions } from '../decisions';
import { canTongHopYKienNguoiLaoDong } from '../permissions';
import { getSupportCongDoanDetail } from '../requests';
import { SupportCongDoanSlice } from '../slice';
import { answers, stateOf, type WholeOpinion } from '../types';

export default function SupportCD_Detail() {
  const { id_Support } = useParams<'SupportCD_Detail'>();
  const opinion = useFetch(getSupportCongDoanDetail(id_Support));
  const mayAct = canTongHopYKienNguoiLaoDong();
  return (
    <DocumentScreen
      slice={SupportCongDoanSlice}
      title="Chi tiết ý kiến NLĐ"
      about={opinion.data?.noiDung_PhanAnh}
      dataSource={opinion}
      renderContent={reload =>
        opinion.data && (
          <ScrollView contentContainerStyle={styles.page} refreshControl={pullToRefresh(reload)}>
            <Opinion opinion={opinion.data} canEdit={mayAct && opinion.data.trangThai !== 2} />
          </ScrollView>
        )
      }
      decisions={mayAct ? opinionDecisions : undefined}
    />
  );
}

const Opinion = ({ opinion, canEdit }: { opinion: WholeOpinion; canEdit: boolean }) => (
  <>
    <View style={styles.head}>
      <View style={styles.line}>
        <Text style={[AppTexts.title, styles.name]}>{opinion.tenNguoi_YeuCau || 'Ẩn danh'}</Text>
        <Text style={AppTexts.note}>{formatDate(opinion.thoiGian_YeuCau, 'DD/MM/YYYY')}</Text>
      </View>
      <View style={styles.line}>
        <Text style={[AppTexts.note, styles.name]}>
          {[opinion.tenChucVu, opinion.tenPhongBan, opinion.tenDonVi].filter(Boolean).join(' - ')}
        </Text>
        <StateChip {...stateOf(opinion)} />
      </View>
    </View>
    <InfoRow name="Nội dung phản ánh" />
    <Text style={styles.text}>{opinion.noiDung_PhanAnh || '-'}</Text>
    {answers.map(({ field, title }) => (
      <Fragment key={field}>
        <InfoRow
          name={title}
          renderDescription={() =>
            canEdit && (
              <IconButton
                icon="create-outline"
                label={`Sửa ${title.toLowerCase()}`}
                style={styles.edit}
                onPress={() =>
                  navigate('SupportCD_Update', { id_Support: opinion.id_Support, [field]: opinion[field] })
                }
              />
            )
          }
        />
        <Text style={styles.text}>{opinion[field] || '-'}</Text>
      </Fragment>
    ))}
    <InfoRow name="Người giải quyết" />
    {opinion.listNguoiGiaiQuyet.length ? (
      opinion.listNguoiGiaiQuyet.map(({ maNS, hoTen, tenChucVu }) => (
        <InfoListItem key={maNS} title={hoTen} description={tenChucVu} style={styles.handler} />
      ))
    ) : (
      <Text style={styles.text}>-</Text>
    )}
  </>
);

const styles = StyleSheet.create({
  page: { paddingBottom: scaleSize(20) },
  head: { padding: scaleSize(12), rowGap: scaleSize(6) },
  line: { alignItems: 'center', columnGap: scaleSize(8), flexDirection: 'row' },
  name: { flex: 1 },
  text: { ...AppTexts.body, padding: scaleSize(12) },
  // Negative margins, so that the button doesn't make its row higher.
  edit: { marginVertical: scaleSize(-12) },
  handler: { paddingHorizontal: scaleSize(12) },
});
