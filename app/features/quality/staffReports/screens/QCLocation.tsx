import { useState } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useForm } from '@/components/hooks/useForm';
import { useRead } from '@/components/hooks/useRead';
import { useReply } from '@/components/hooks/useReply';
import { RowsInView } from '@/components/lists/RowsInView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyForm } from '@/components/screens/ReplyForm';
import { ChoiceField } from '@/components/select/ChoiceField';
import { askToDrop } from '@/components/unsaved/leaving';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { perform } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { commonStyles } from '@/theme';

import { isQCLineAll } from '../../permissions';
import { getDSDonViPhongBanQC, getDSToMay } from '../../qcLine/actions';
import { getAssignedConfig } from '../../qcLine/requests';
import { PositionRow } from '../PositionRow';
import { deletePosition, getPositions, getStaffOfLine, savePositions } from '../requests';
import type { Position } from '../types';

const once = { reloads: false };

/** Tells which machine stands at each position of a line, and who works there. */
export default function QCLocation() {
  const all = isQCLineAll();
  const { dsDonVi, dsPhongBan, dsToMay } = useAppSelector(state => state.QCLineReducer);
  const places = useRead(all ? getDSDonViPhongBanQC() : getDSToMay(), once);
  const assigned = useReply(getAssignedConfig(), once);
  const [chosen, choose] = useState<number>();
  const line = chosen ?? assigned.reply?.phongBanID;

  const { value, change, load, fill, unsaved, sending, submit } = useForm(
    { positions: [] as Position[] },
    {
      refuse: ({ positions }) => {
        const blank = positions.find(({ soTheTaiSan }) => !soTheTaiSan.trim());
        return blank && `Vị trí ${blank.soTT} chưa có số thẻ tài sản`;
      },
      send: ({ positions }) =>
        line === undefined ? undefined : savePositions(line, positions, () => stored.change(() => positions)),
    },
  );
  const stored = useReply<Position[]>(
    answer =>
      line === undefined
        ? undefined
        : getPositions(line, positions => {
            answer(positions);
            fill({ positions });
          }),
    once,
  );
  const staff = useReply(line === undefined ? undefined : getStaffOfLine(line), once);

  const edit = (soTT: number, fields: Partial<Position>) =>
    change(held => ({
      positions: held.positions.map(one => (one.soTT === soTT ? { ...one, ...fields } : one)),
    }));
  const add = () =>
    change(({ positions }) => ({
      positions: [
        ...positions,
        { soTT: Math.max(0, ...positions.map(({ soTT }) => soTT)) + 1, soTheTaiSan: '', maNS_ID: undefined },
      ],
    }));
  const remove = async ({ soTT }: Position) => {
    if (!(await dialogs.ask('Xác nhận xoá vị trí nhân sự', '', ['OK', 'CANCEL']))) return;
    const isStored = stored.reply?.some(held => held.soTT === soTT);
    if (isStored && !(await perform(deletePosition(line!, soTT)))) return;
    load(({ positions }) => ({ positions: positions.filter(held => held.soTT !== soTT) }));
  };

  const unitOf = ({ maDonVi }: (typeof dsPhongBan)[number]) =>
    dsDonVi.find(unit => unit.maDonVi === maDonVi)?.tenTat ?? '';
  return (
    <FeatureScreen title={Strings.screens.quality.locationReport}>
      <ReplyForm of={stored} contentContainerStyle={commonStyles.form}>
        <ChoiceField
          label="Chuyền"
          items={all ? dsPhongBan : dsToMay}
          read={places}
          chosenId={line}
          idOf={({ phongBanID }) => phongBanID}
          textOf={team => [team.tenBoPhan, all && unitOf(team)].filter(Boolean).join(' - ')}
          onChange={({ phongBanID }) =>
            askToDrop(unsaved, () => {
              load({ positions: [] });
              choose(phongBanID);
            })
          }
        />
        {stored.reply && (
          <RowsInView
            rows={value.positions}
            renderRow={position => (
              <PositionRow
                key={position.soTT}
                position={position}
                staff={staff}
                onChange={fields => edit(position.soTT, fields)}
                onDelete={() => void remove(position)}
              />
            )}
          />
        )}
      </ReplyForm>
      {stored.reply && (
        <ButtonBar
          buttons={[
            { label: 'Thêm vị trí', role: 'other', onPress: add },
            { label: Strings.common.buttonSave, disabled: sending || !unsaved, onPress: () => submit() },
          ]}
        />
      )}
    </FeatureScreen>
  );
}
