import { useState } from 'react';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { CommentedRecord } from '@/components/threads/comments/CommentedRecord';
import { useIsBlocked } from '@/components/unsaved/stale';
import { canAcceptComment } from '@/features/office/news/permissions';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { useAppSelector, useUser } from '@/store/hooks';
import { scaleSize } from '@/theme';
import { asText } from '@/utils/common';

import { canAdminIdea, canRateIdea } from '../../permissions';
import { comments } from '../actions';
import { IdeaContent } from '../IdeaContent';
import { RateSheet } from '../RateSheet';
import {
  deleteIdea,
  getIdeasDetail,
  offersComments,
  onChangeDangKySuDungYTuong,
  onChangeHuyDangKySuDungYTuong,
} from '../requests';
import { IdeasDetailSlice } from '../slice';
import { type IdeaDetailRecord, REGISTERED } from '../types';

const WARNING = 'Cảnh báo';
const DONE = 'Thành công';

export default function IdeasDetail() {
  const { id_Ytuong, nguoiTao } = useParams<'IdeasDetail'>().idea;
  const id = Number(id_Ytuong);
  const maNS = asText(useUser().maNS);
  const thread = useAppSelector(state => state.IdeasDetailReducer);
  const detail = useFetch(getIdeasDetail(id));
  const [rating, setRating] = useState(false);
  const ask = useLoadOnDemand();
  const leave = useCloseScreen();
  const isOutdated = useIsBlocked();

  const [idea] = detail.data?.results.idea ?? [];
  const isOwn = !!nguoiTao && nguoiTao === maNS;

  /** Reloads the idea and calls `goOn` with it, unless somebody has graded it meanwhile. */
  const unlessRated = (refusal: string, goOn: (fresh: IdeaDetailRecord) => void) =>
    ask(
      getIdeasDetail(id, ({ results }) => {
        if (!results.idea[0]?.isRate) return goOn(results);
        detail.renew({ results });
        void dialogs.tell(WARNING, refusal, 'error');
      }),
    );
  const edit = async () => {
    if (!(await dialogs.ask(WARNING, 'Bạn có muốn sửa ý tưởng này không?', ['Sửa', 'Không']))) return;
    void unlessRated('Ý tưởng đã được chấm điểm nên không thể sửa', editData =>
      navigate('IdeasAdd', { editData }),
    );
  };
  const remove = async () => {
    if (!(await dialogs.ask(WARNING, 'Bạn có chắc muốn xóa ý tưởng này không?', ['Xóa', 'Không']))) return;
    void unlessRated('Ý tưởng đã được chấm điểm nên không thể xóa', () =>
      dispatch(
        deleteIdea(
          id,
          () => void dialogs.tell(DONE, `Đã xóa ý tưởng "${idea.tieude}"`, 'success').then(leave),
        ),
      ),
    );
  };

  const withdraw = () =>
    dispatch(
      onChangeHuyDangKySuDungYTuong(
        { idYTuong: id, nguoiTao: idea.hoTen, nguoiDangKy: maNS, tieude: idea.tieude },
        () => void dialogs.tell(DONE, 'Đã hủy đăng ký sử dụng ý tưởng', 'success'),
      ),
    );
  const register = () => {
    if (isOwn)
      return void dialogs.tell(WARNING, 'Bạn không thể đăng ký sử dụng ý tưởng của chính mình', 'warning');
    const added = { idYTuong: id, nguoiTao, nguoiDangKy: maNS };
    dispatch(
      onChangeDangKySuDungYTuong(added, async ({ results }) => {
        if (results.code !== REGISTERED)
          return void dialogs.tell(DONE, 'Đã đăng ký sử dụng ý tưởng', 'success');
        const question = 'Bạn đã đăng ký sử dụng ý tưởng này. Bạn có muốn hủy đăng ký không?';
        if (await dialogs.ask(WARNING, question, ['Hủy đăng ký', 'Không'])) withdraw();
      }),
    );
  };

  const showRated = (diem: number) => {
    detail.change(({ results }) => ({
      results: { ...results, idea: results.idea.map(held => ({ ...held, diem, isRate: true })) },
    }));
    void dialogs.tell(DONE, 'Đã chấm điểm ý tưởng', 'success');
  };
  return (
    <FeatureScreen
      slice={IdeasDetailSlice}
      title="Chi tiết ý tưởng"
      about={idea?.tieude}
      right={
        idea &&
        isOwn &&
        !idea.isRate &&
        !isOutdated && (
          <>
            <ButtonAction
              iconName="create-outline"
              iconSize={26}
              label="Sửa ý tưởng"
              onPress={() => void edit()}
              style={{ marginRight: scaleSize(10) }}
            />
            <ButtonAction
              iconName="trash-outline"
              iconSize={26}
              label="Xóa ý tưởng"
              onPress={() => void remove()}
            />
          </>
        )
      }
    >
      <CommentedRecord
        id={id}
        kind="idea"
        dataSource={{ ...detail, data: idea }}
        offered={offersComments}
        thread={thread}
        actions={comments}
        deletesAll={canAdminIdea()}
        accepted={canAcceptComment()}
        open={idea?.isRate}
      >
        {shown => (
          <IdeaContent
            id={id}
            idea={shown}
            files={detail.data!.results.files}
            onRate={canAdminIdea() || canRateIdea() ? () => setRating(true) : undefined}
            onRegister={register}
          />
        )}
      </CommentedRecord>
      {rating && (
        <RateSheet
          idYTuong={id}
          graded={idea?.isRate ? idea.diem : undefined}
          onClose={() => setRating(false)}
          onRated={showRated}
        />
      )}
    </FeatureScreen>
  );
}
