import { useState } from 'react';

import { type BarButton, ButtonBar } from '@/components/buttons/ButtonBar';
import { ButtonActionF5 } from '@/components/buttons/headerButtons';
import { useAsk } from '@/components/hooks/useAsk';
import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/hooks';

import { getReport_Excel, startEditRound, startNewRound } from './actions';
import { dayOf, detailQuery, reportOf, sampleQuery, shipmentQuery, today } from './record';
import { delete_LanKiem, getAll_DetailData } from './requests';
import { newForm, placeOf, refuseDelete, refuseEdit, storedForm } from './round';
import { type OpenedRound, RoundEditor } from './RoundEditor';
import { RoundOverview } from './RoundOverview';
import { ShipmentRoundsModal } from './ShipmentRoundsModal';
import { PreFinal_FinalSlice } from './slice';
import { inspectionRound, type PreFinalPlan, type RoundDetail, type Shipment } from './types';

interface Props {
  plan: PreFinalPlan;
  shipment: Shipment;
  /** The round on display; 0 for the newest. */
  lanKiem: number;
  isReadOnly: boolean;
  onShow: (lanKiem: number, shipment?: Shipment) => void;
}

const title = 'Chi tiết PreFinal/Final';

/** One round of inspection as it is stored, and the ways to change it. */
export function InspectionScreen({ plan, shipment, lanKiem, isReadOnly, onShow }: Props) {
  const [opened, setOpened] = useState<OpenedRound>();
  const [shipments, setShipments] = useState(false);
  const ask = useAsk();
  const detail = useReply(opened ? undefined : getAll_DetailData(detailQuery(plan, shipment, lanKiem)));
  const about = `${plan.maHang} ${plan.po}`;
  if (opened) {
    return (
      <RoundEditor
        title={title}
        about={about}
        plan={plan}
        shipment={shipment}
        opened={opened}
        onCancel={() => setOpened(undefined)}
        onStored={() => onShow(0)}
      />
    );
  }

  const shown = detail.reply?.results;
  const form = shown && storedForm(shown);
  const round = shown?.Load_DuLieu.at(0);

  const buttonsFor = (held: RoundDetail): BarButton[] => {
    const rounds = held.LoadLanKiemTra;
    const selected = rounds.find(entry => entry.lanKiemTra === lanKiem) ?? rounds.at(0);
    const of = shipmentQuery(plan, shipment);
    const { LoadDuLieu_ViTri: locations, LoadSoLuong_LayKiem: sample } = held;
    const add = () => {
      const check = {
        ...of,
        byLoai: plan.loai_KiemTra,
        byLanKiem: rounds.length,
        noiKiemTra: placeOf(held),
      };
      const begin = startNewRound(of, check, sampleQuery(plan, shipment), start =>
        setOpened({
          form: newForm(held, start.defects, start.sample),
          sample: start.sample,
          locations,
          selected,
          daNgayKiem: today(),
        }),
      );
      void ask(begin);
    };
    const refused = (reason: string | false) => {
      if (reason) void dialogs.tell('Thông báo', reason, 'warning');
      return !!reason;
    };
    const edit = () => {
      if (!selected || !form || refused(refuseEdit(rounds.length, selected))) return;
      const begin = startEditRound(of, () =>
        setOpened({ form, sample, locations, selected, stored: round, daNgayKiem: dayOf(selected) }),
      );
      void ask(begin);
    };
    const remove = async () => {
      if (!selected || !round || refused(refuseDelete(rounds.length, selected))) return;
      const question = 'Bạn có chắc muốn xóa lần kiểm này?';
      if (await dialogs.ask('Thông báo', question, ['Đồng ý', 'Hủy']))
        dispatch(delete_LanKiem(round.kiemTra_HoanThien_ID, () => onShow(0)));
    };
    return [
      ...(round
        ? [
            { label: 'Xóa', role: 'refuse' as const, onPress: () => void remove() },
            { label: 'Sửa', role: 'other' as const, onPress: edit },
          ]
        : []),
      { label: 'Tạo mới', onPress: add },
    ];
  };

  return (
    <FeatureScreen
      slice={PreFinal_FinalSlice}
      title={title}
      about={about}
      right={
        form &&
        round && (
          <ButtonActionF5
            iconName="file-excel"
            onPress={() => {
              const { LoadDuLieu_ViTri: locations, LoadSoLuong_LayKiem: sample } = shown;
              dispatch(getReport_Excel(reportOf(form, { plan, shipment, sample }, round, locations)));
            }}
          />
        )
      }
    >
      <ReplyScroll of={detail}>
        {({ results }) => (
          <RoundOverview
            plan={plan}
            shipment={shipment}
            detail={results}
            lanKiem={lanKiem || (results.LoadLanKiemTra.at(0) ?? inspectionRound).lanKiemTra}
            onChoose={onShow}
            onShipments={isReadOnly ? undefined : () => setShipments(true)}
          />
        )}
      </ReplyScroll>
      {shown && !isReadOnly && <ButtonBar buttons={buttonsFor(shown)} />}
      <ShipmentRoundsModal
        visible={shipments}
        onClose={() => setShipments(false)}
        plan={plan}
        current={shipment.lanXuat}
        onSaved={next => onShow(0, next)}
      />
    </FeatureScreen>
  );
}
