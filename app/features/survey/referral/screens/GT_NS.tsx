/*
 * Shows the referrals as a searchable list in sections by day, with a modal for a single one. The
 * rows come from the slice, which `getList` fills, while `opened` decides what the modal holds.
 * Whoever entered a referral gets the form, others get the read-only record. Storing, deleting and
 * hiding all hand `closeStored` to their action, which closes the modal and reloads the list.
 */
import { useCallback, useEffect, useState } from 'react';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { SlideUpModal } from '@/components/layers/SlideUpModal';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { useAppSelector, useUser } from '@/store/hooks';
import { reloadShown } from '@/store/shown';
import { formatDate } from '@/utils/dates';

import { ReferralCard } from '../ReferralCard';
import { ReferralForm } from '../ReferralForm';
import { ReferralRecord } from '../ReferralRecord';
import { getDM_KhuVucLamViec, getList, onArchive_GTNS, onDelete_GTNS } from '../requests';
import { ReferralSlice } from '../slice';
import type { GTNSItem } from '../types';

const INVITATION =
  'Nếu bạn có người quen chưa có việc làm, thì có thể nhập thông tin giới thiệu vào đây để công ty kiểm tra mức độ phù hợp và phỏng vấn';
const HIDING = '\nBẠN CÓ CHẮC CHẮN\nMUỐN ẨN NHÂN SỰ NÀY\n\nBẠN SẼ KHÔNG TÌM THẤY ĐƯỢC NỮA';
const DELETING = 'BẠN CÓ CHẮC CHẮN MUỐN XÓA';

/**
 * Referrals with the same day text belong to the same section, whatever their time.
 */
const dayOf = ({ createdAt }: GTNSItem) => formatDate(createdAt, 'DD/MM/YYYY');

export default function GT_NS() {
  const { data } = useAppSelector(state => state.GT_NSReducer);
  const { maNS_ID } = useUser();
  const { search, props } = useSearch('submit');
  // Fetched here once for both the form and the record, so opening another referral doesn't ask
  // again.
  const areas = useFetch(getDM_KhuVucLamViec(), { reloads: false });
  // Undefined means closed, `{}` a new referral and `{ referral }` an existing one.
  const [opened, setOpened] = useState<{ referral?: GTNSItem }>();
  // Compares objects, not IDs: each opening sets a new object, so even the same referral, closed
  // and opened again, stays open when an earlier request ends.
  const closeStored = () => {
    // The user may have opened another referral meanwhile.
    setOpened(now => (now === opened ? undefined : now));
    // Outside the condition, as the list has changed even if the modal now shows something else.
    reloadShown();
  };
  // The empty list makes it run once per mount. `void` drops the promise, as an effect may return
  // only a cleanup function or nothing.
  useEffect(() => void dialogs.tell('Thông báo', INVITATION), []);

  // Needs no dependencies, as it uses just `setOpened`, which React keeps the same. The rows thus
  // get an unchanged function on each render.
  const renderReferral = useCallback(
    ({ item }: { item: GTNSItem }) => (
      <ReferralCard referral={item} onPress={() => setOpened({ referral: item })} />
    ),
    [],
  );
  const referral = opened?.referral;
  // Deletes or hides after a confirmation. `referral` and `closeStored` are those of the render in
  // which the button was pressed, so the action applies to the referral that the question was
  // about.
  const takeOut = async (question: string, action: typeof onDelete_GTNS) => {
    if (referral && (await dialogs.ask('CẢNH BÁO', question, ['Xác nhận', 'Hủy'])))
      dispatch(action(referral.id, closeStored));
  };
  return (
    <PagedListScreen
      slice={ReferralSlice}
      title="Danh sách"
      search={{ ...props, placeHolder: 'Tên nhân sự' }}
      query={search}
      held={data}
      ask={getList}
      renderItem={renderReferral}
      renderList={list => <SectionedRows {...list} sectionOf={dayOf} />}
    >
      <FloatingButton label="Giới thiệu nhân sự" onPress={() => setOpened({})} />
      <SlideUpModal
        modalVisible={opened !== undefined}
        title="Giới thiệu nhân sự"
        onExitModal={() => setOpened(undefined)}
        childComponent={
          referral && referral.created_MaNS_ID !== maNS_ID ? (
            <ReferralRecord
              referral={referral}
              areas={areas}
              onHide={() => void takeOut(HIDING, onArchive_GTNS)}
            />
          ) : (
            opened && (
              <ReferralForm
                referral={referral}
                areas={areas}
                onStored={closeStored}
                onDelete={() => void takeOut(DELETING, onDelete_GTNS)}
              />
            )
          )
        }
      />
    </PagedListScreen>
  );
}
