import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { DecisionBar } from '@/components/documents/DecisionBar';
import { useWhenStale } from '@/components/hooks/useAsOpened';
import { useFetch } from '@/components/hooks/useFetch';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { TextSheet } from '@/components/layers/TextSheet';
import { ImageGallery } from '@/components/media/ImageGallery';
import { VideoGallery } from '@/components/media/VideoGallery';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { StaleBanner } from '@/components/unsaved/StaleBanner';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { isNullOrEmpty } from '@/utils/common';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { getListIdeaV2Pending_Detail, onDuyetYTuong } from './requests';
import { authorOf, isRefused, levelName, levelOf, mayDecide } from './rules';
import { DUYET, type IdeaAction, type IdeaV2Detail, type IdeaV2Item, KHOI_PHUC, TU_CHOI } from './types';

const WARNING = 'CẢNH BÁO';
const refusalQuestion =
  'Bạn có chắc muốn TỪ CHỐI ý tưởng này không?\n\nNếu muốn khôi phục chuyển qua tab Từ Chối';
const done: Record<IdeaAction, string> = {
  DUYET: 'DUYỆT THÀNH CÔNG',
  TU_CHOI: 'TỪ CHỐI THÀNH CÔNG',
  KHOI_PHUC: 'KHÔI PHỤC THÀNH CÔNG',
};
const [yes, no] = ['Xác nhận', 'Hủy'];
/** `about` names the level, as the text is the same at every level. */
const question = (text: string) => (record: IdeaV2Detail) => ({
  title: WARNING,
  text,
  yes,
  no,
  about: levelName(record),
});

interface Props {
  /** The sheet is open while this is set. */
  idea: IdeaV2Item | undefined;
  onClose: () => void;
  /** Called after a decision, which changes the lists. */
  onDecided: () => void;
}

/** An idea with what its reviewers have said, and what can be decided about it. */
export const IdeaV2DetailSheet = ({ idea, onClose, onDecided }: Props) => (
  <BottomSheet
    visible={idea !== undefined}
    onClose={onClose}
    title="Ý tưởng vàng"
    scrolls={false}
    style={styles.sheet}
  >
    {idea && <Detail key={idea.idPost} idea={idea} onDecided={onDecided} />}
  </BottomSheet>
);

const isOpen = (record: IdeaV2Detail) => mayDecide(record) && !isRefused(record);
const isReopened = (record: IdeaV2Detail) => mayDecide(record) && isRefused(record);

function Detail({ idea, onDecided }: { idea: IdeaV2Item; onDecided: () => void }) {
  const { data, ...of } = useFetch(getListIdeaV2Pending_Detail(idea.idPost));
  const detail = data?.results;
  /** The idea as it is being refused. The form for the reason is hidden once the idea is at another level. */
  const [refused, setRefused] = useState<IdeaV2Detail>();
  useWhenStale(() => setRefused(undefined), refused !== undefined);
  const level = detail && isOpen(detail) ? levelOf(detail) : undefined;

  const decide = (record: IdeaV2Detail, action: IdeaAction, reason: string | null = null) =>
    onDuyetYTuong(record, action, reason, answer => {
      setRefused(undefined);
      of.change(() => answer);
      onDecided();
      AppGlobals.showToast({
        type: 'success',
        text1: 'THÔNG BÁO',
        text2: phrase`${done[action]}: ${authorOf(idea)}`,
      });
    });
  return (
    <>
      <StaleBanner />
      <FetchedScroll dataSource={{ ...of, data }}>
        {({ results: { files, reviewers } }) => (
          <>
            <Text style={AppTexts.note}>
              {phrase`${authorOf(idea)} · ${formatDate(idea.ngayTao, 'DD/MM/YYYY HH:mm')}`}
            </Text>
            {detail && mayDecide(detail) && <Text style={AppTexts.strong}>{levelName(detail)}</Text>}
            <Text style={styles.text}>{idea.noiDung}</Text>
            <ImageGallery
              images={files.filter(({ type }) => type === 'image').map(({ link }) => ({ data: link }))}
            />
            <VideoGallery
              videos={files
                .filter(({ type }) => type === 'video')
                .map(({ idFile, link }) => ({ id: idFile, urlVideo: link }))}
            />
            {reviewers.map((reviewer, index) => (
              <Reviewer key={index} {...reviewer} />
            ))}
          </>
        )}
      </FetchedScroll>
      <DecisionBar
        record={detail}
        decisions={[
          {
            label: 'Duyệt',
            visible: isOpen,
            question: question('Bạn có chắc muốn DUYỆT ý tưởng này không?'),
            send: record => decide(record, DUYET),
          },
          {
            label: 'Từ chối',
            role: 'refuse',
            visible: isOpen,
            open: async record => {
              if (await dialogs.ask(WARNING, refusalQuestion, [yes, no])) setRefused(record);
            },
          },
          {
            label: 'Khôi phục',
            role: 'other',
            visible: isReopened,
            question: question(
              'Bạn có chắc muốn KHÔI PHỤC ý tưởng này không? \n\nÝ tưởng này sẽ được khôi phục về tab CHỜ DUYỆT trước đó',
            ),
            send: record => decide(record, KHOI_PHUC),
          },
          {
            label: 'Duyệt',
            visible: isReopened,
            question: question('Bạn có muốn DUYỆT luôn ý tưởng này không?'),
            send: record => decide(record, DUYET),
          },
        ]}
      />
      <TextSheet
        visible={refused !== undefined && levelOf(refused) === level}
        onClose={() => setRefused(undefined)}
        about={[idea.idPost, level]}
        title="Nhận xét"
        placeholder="Nội dung nhận xét"
        multiline
        validate={text => (isNullOrEmpty(text) ? 'Chưa có nội dung nhận xét' : undefined)}
        button="Xác nhận từ chối"
        fill={AppColors.danger}
        onSave={reason => refused && decide(refused, TU_CHOI, reason)}
      />
    </>
  );
}

const Reviewer = ({ maNS, hoTen, tenPhongBan, tenDonViCha, reason }: IdeaV2Detail['reviewers'][number]) => (
  <View style={styles.reviewer}>
    <Text style={AppTexts.body}>
      <Text style={AppTexts.strong}>Người duyệt: </Text>
      {[maNS, hoTen, tenPhongBan, tenDonViCha].join('\n')}
    </Text>
    {!isNullOrEmpty(reason) && (
      <Text style={AppTexts.body}>
        <Text style={AppTexts.strong}>Nhận xét: </Text>
        {reason}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  text: { ...AppTexts.body, marginTop: scaleSize(10) },
  reviewer: {
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: 1,
    marginTop: scaleSize(12),
    paddingTop: scaleSize(10),
    rowGap: scaleSize(6),
  },
});
