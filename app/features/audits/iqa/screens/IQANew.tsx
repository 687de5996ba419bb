import { useNavigation } from '@react-navigation/native';

import { CriteriaSubject } from '@/components/criteria/CriteriaSubject';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { useFetchOnDemand } from '@/components/hooks/useLoadOnDemand';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { CriteriaPicker, nothingPicked } from '@/features/audits/auditPlans/CriteriaPicker';
import { PlanForm } from '@/features/audits/auditPlans/PlanForm';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import dayjs from '@/utils/dates';

import {
  createIQAPlan,
  getDSBoTieuChi,
  getDSTieuChi,
  getIQADetails,
  getListForCreateIQA,
  updateTieuChi,
} from '../requests';

/** A new plan, and then what it checks. */
export default function IQANew() {
  const { date, idKeHoach, tenDonVi } = useParams<'IQANew'>() ?? {};
  const texts = Strings.screens.iqa;
  return idKeHoach ? (
    <Criteria of={idKeHoach} unit={tenDonVi} />
  ) : (
    <FeatureScreen title={texts.createPlan}>
      <NewPlan date={date} />
    </FeatureScreen>
  );
}

const hasSame = (some: readonly number[], others: readonly number[]) =>
  some.length === others.length && some.every(id => others.includes(id));

function Criteria({ of, unit }: { of: number; unit: string | undefined }) {
  const leave = useCloseScreen();
  const ask = useFetchOnDemand();
  const form = useForm(
    { ...nothingPicked, tieuChi: [] as number[] },
    {
      about: of,
      send: async ({ set, tieuChi }, _, known) => {
        const newest = await ask(getIQADetails(of));
        if (!newest || !set) return;
        const stored = newest.criterias.map(({ tieuChi_ID }) => tieuChi_ID);
        if (known.some(version => hasSame(version.tieuChi, stored)))
          return updateTieuChi(of, set.boTieuChiID, tieuChi, leave);
        await dialogs.tell('', 'Đồng nghiệp vừa chọn tiêu chí cho kế hoạch này', 'warning');
        leave();
      },
    },
  );
  return (
    <FeatureScreen title={Strings.screens.iqa.selectCriteria} about={unit}>
      <CriteriaSubject of={unit} />
      <CriteriaPicker
        form={form}
        readSets={getDSBoTieuChi}
        readCriteria={getDSTieuChi}
        noneCode="IQA_00"
        onPicked={(_, tieuChi) => {
          form.change({ tieuChi });
          form.submit();
        }}
      />
    </FeatureScreen>
  );
}

function NewPlan({ date }: { date?: string }) {
  const navigation = useNavigation();
  const lists = useFetch(getListForCreateIQA(), { reloads: false });
  const units = lists.data?.donvi;
  return (
    <PlanForm
      about={dayjs(date).format('MM/YYYY')}
      day={dayjs(date)}
      choices={[
        {
          key: 'donViID',
          label: 'Chi nhánh',
          placeholder: 'Chọn đơn vị',
          refusal: 'Chọn đơn vị',
          items: units?.map(({ donViID, tenDonVi }) => ({ id: donViID, name: tenDonVi })),
          read: lists,
        },
      ]}
      send={(days, { donViID }) =>
        createIQAPlan({ ...days, donViID: Number(donViID) }, ({ id }) =>
          navigation.setParams({
            idKeHoach: id,
            tenDonVi: units?.find(unit => unit.donViID === donViID)?.tenDonVi,
          } as never),
        )
      }
    />
  );
}
