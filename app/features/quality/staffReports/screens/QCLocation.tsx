/*
 * Lets the user pick a sewing line and shows its positions. Two things are loaded: the list of
 * lines to choose from, which lands in the store, and the line assigned to the user, which is the
 * choice until another is made. The line is also the key of `LinePositions`, so another line
 * starts it afresh, and a choice passes through its `leave` callback first.
 */
import { useState } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { useLoad } from '@/components/hooks/useLoad';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';
import { useAppSelector } from '@/store/hooks';

import { isQCLineAll } from '../../permissions';
import { getDSDonViPhongBanQC, getDSToMay } from '../../qcLine/actions';
import { getAssignedConfig } from '../../qcLine/requests';
import { LinePositions } from '../LinePositions';

/**
 * Shared by both hooks and created outside the component, so it is the same object on every
 * render.
 */
const once = { reloads: false };

/** Tells which machine stands at each position of a line, and who works there. */
export default function QCLocation() {
  // Decides both which list is loaded and which one the field offers; the two must match.
  const all = isQCLineAll();
  const { dsDonVi, dsPhongBan, dsToMay } = useAppSelector(state => state.QCLineReducer);
  const places = useLoad(all ? getDSDonViPhongBanQC() : getDSToMay(), once);
  const assigned = useFetch(getAssignedConfig(), once);
  const [chosen, choose] = useState<number>();
  // Undefined until the assigned line arrives or the user chooses. A choice made before that wins,
  // since `chosen` comes first.
  const line = chosen ?? assigned.data?.phongBanID;

  // An unknown unit gives an empty text, which `filter(Boolean)` drops, so the label is just the
  // team's name without a trailing dash.
  const unitOf = ({ maDonVi }: (typeof dsPhongBan)[number]) =>
    dsDonVi.find(unit => unit.maDonVi === maDonVi)?.tenTat ?? '';
  return (
    <FeatureScreen title={Strings.screens.quality.locationReport}>
      <LinePositions
        key={line}
        line={line}
        renderChoice={leave => (
          <ChoiceField
            required
            label="Tổ may"
            items={all ? dsPhongBan : dsToMay}
            read={places}
            chosenId={line}
            idOf={({ phongBanID }) => phongBanID}
            textOf={team => [team.tenBoPhan, all && unitOf(team)].filter(Boolean).join(' - ')}
            onChange={({ phongBanID }) => leave(() => choose(phongBanID))}
          />
        )}
      />
    </FeatureScreen>
  );
}
