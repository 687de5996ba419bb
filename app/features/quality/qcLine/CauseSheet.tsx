import { use, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import type { Loadable } from '@/components/hooks/useLoad';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { BottomSheet, SheetScroll } from '@/components/layers/BottomSheet';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { useAppSelector } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';

import { onGetListXuLy_LoiChinh_Notify } from '../qaLeader/actions';
import type { NotifiedDepartment } from '../qaLeader/types';
import { type Causes, hasSolution, noCauses, withCause, withSolution } from './causes';
import type { QCLineConfig } from './types';

interface FieldsProps {
  /** ID of the garment's entry; a draft belongs to it. */
  garment: string;
  value: Causes;
  config: QCLineConfig;
  /** Load state of the causes. */
  read: Loadable;
  onApply: (causes: Causes) => void;
}

interface Props extends FieldsProps {
  visible: boolean;
  onClose: () => void;
}

/** Why the garment has its errors, and what is done about it. */
export function CauseSheet({ visible, onClose, onApply, ...fields }: Props) {
  return (
    <BottomSheet visible={visible} onClose={onClose} title="Nguyên nhân và giải pháp">
      <Fields
        {...fields}
        onApply={causes => {
          onClose();
          onApply(causes);
        }}
      />
    </BottomSheet>
  );
}

const isReached = ({ message }: NotifiedDepartment) => !message || message === 'OK';

function Fields({ garment, value, config, read, onApply }: FieldsProps) {
  const scroll = use(SheetScroll);
  const all = useAppSelector(state => state.QALeaderReducer.nguyenNhan_GiaiPhap);
  const form = useForm(value, { about: garment, name: 'causes', send: onApply });
  const { value: draft, change } = form;
  const notices = useFetch<NotifiedDepartment[]>(answer => {
    const { donViID, phongBanID: phongBanId, maHang } = config;
    const id_GiaiPhap = draft.solutions.map(solution => solution.id_GiaiPhap).join(',');
    return id_GiaiPhap
      ? onGetListXuLy_LoiChinh_Notify({ id_GiaiPhap, donViID, phongBanId, maHang }, answer)
      : undefined;
  });
  const notified = notices.data;
  const departments = notified ?? [];
  /**
   * Set when the user has pressed a cause: the sheet then scrolls down, as the departments to notify may be out
   * of sight.
   */
  const leadsOn = useRef(false);
  useEffect(() => {
    if (notified && leadsOn.current) scroll.current?.scrollToEnd();
    leadsOn.current &&= !notified;
  }, [notified, scroll]);
  const departmentOf = (called: string) => departments.find(({ name }) => name === called)!;
  const solutionOf = (id: number) => all.find(({ id_GiaiPhap }) => id_GiaiPhap === id)!;
  const causes = new Map(all.map(({ id_NguyenNhan, nguyenNhan }) => [id_NguyenNhan, nguyenNhan]));

  return (
    <View style={styles.fields}>
      <ChoiceChips
        label="Nguyên nhân"
        read={read}
        several
        entries={[...causes].map(([id, name]) => ({ id, name }))}
        isChosen={id => draft.causes.includes(id)}
        onPress={id => {
          leadsOn.current = true;
          change(withCause(all, draft, id));
        }}
      />
      <ChoiceChips
        label="Giải pháp"
        several
        entries={all
          .filter(({ id_NguyenNhan }) => draft.causes.includes(id_NguyenNhan))
          .map(({ id_GiaiPhap, giaiPhap }) => ({ id: id_GiaiPhap, name: giaiPhap }))}
        isChosen={id => hasSolution(draft, solutionOf(id))}
        onPress={id => change(withSolution(draft, solutionOf(id)))}
      />
      <ChoiceChips
        label="Báo cho"
        read={notices}
        several
        entries={departments.map(({ name }) => ({ id: name, name }))}
        isChosen={name => isReached(departmentOf(name))}
        isOff={name => !isReached(departmentOf(name))}
        onPress={name => {
          const department = departmentOf(name);
          AppGlobals.showToast(
            isReached(department)
              ? { type: 'success', text1: `Sẽ báo cho ${name}` }
              : { type: 'error', text1: department.message! },
          );
        }}
      />
      <View style={styles.buttons}>
        <AppButton
          label="Thiết lập lại"
          colorSet="secondary"
          style={styles.reset}
          onPress={() => change(noCauses)}
        />
        <AppButton
          label={Strings.common.buttonApply}
          role="do"
          style={styles.apply}
          onPress={() => form.submit()}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: scaleSize(14) },
  buttons: { flexDirection: 'row', gap: scaleSize(10) },
  reset: { borderColor: AppColors.orangeMVA, flex: 1, minHeight: scaleSize(46) },
  apply: {
    backgroundColor: AppColors.orangeMVA,
    borderColor: AppColors.orangeMVA,
    flex: 1,
    minHeight: scaleSize(46),
  },
});
