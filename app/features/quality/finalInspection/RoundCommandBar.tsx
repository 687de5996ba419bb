import { type BarButton, ButtonBar } from '@/components/buttons/ButtonBar';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';

import { startEditRound, startNewRound } from './actions';
import { dayOf, detailQuery, sampleQuery, shipmentQuery, today } from './record';
import { delete_LanKiem } from './requests';
import { newForm, placeOf, validateDelete, validateEdit } from './round';
import type { OpenedRound } from './RoundEditor';
import type { ShownRound } from './RoundOverview';

interface Props extends ShownRound {
  onOpen: (round: OpenedRound) => void;
  onRemoved: () => void;
}

/** What can be done with the rounds of a shipment. */
export function RoundCommandBar({ plan, shipment, detail, selected, form, onOpen, onRemoved }: Props) {
  const ask = useLoadOnDemand();
  const { LoadLanKiemTra: rounds, LoadDuLieu_ViTri: locations, LoadSoLuong_LayKiem: sample } = detail;
  const stored = detail.Load_DuLieu.at(0);
  const of = shipmentQuery(plan, shipment);

  const add = () => {
    const check = {
      ...of,
      byLoai: plan.loai_KiemTra,
      byLanKiem: rounds.length,
      noiKiemTra: placeOf(detail),
    };
    const begin = startNewRound(of, check, sampleQuery(plan, shipment), start =>
      onOpen({
        lanKiemTra: rounds.length + 1,
        form: newForm(detail, start.defects, start.sample),
        sample: start.sample,
        locations,
        selected,
        daNgayKiem: today(),
      }),
    );
    void ask(begin);
  };
  const buttons: BarButton[] = [{ label: 'Tạo mới', onPress: add }];

  if (selected && stored && form) {
    const unless = (refusal: string | false, goOn: () => void) =>
      refusal ? void dialogs.tell('Thông báo', refusal, 'warning') : goOn();
    const edit = () =>
      void ask(
        startEditRound(of, () =>
          onOpen({
            lanKiemTra: selected.lanKiemTra,
            form,
            sample,
            locations,
            selected,
            stored,
            daNgayKiem: dayOf(selected),
          }),
        ),
      );
    const remove = async () => {
      const question = 'Bạn có chắc muốn xóa lần kiểm này?';
      if (await dialogs.ask('Thông báo', question, ['Đồng ý', 'Hủy']))
        dispatch(delete_LanKiem(detail, detailQuery(plan, shipment, { ...selected, ...stored }), onRemoved));
    };
    buttons.unshift(
      {
        label: 'Xóa',
        role: 'refuse',
        waits: true,
        onPress: () => unless(validateDelete(rounds.length, selected), () => void remove()),
      },
      { label: 'Sửa', role: 'other', onPress: () => unless(validateEdit(rounds.length, selected), edit) },
    );
  }
  return <ButtonBar buttons={buttons} />;
}
