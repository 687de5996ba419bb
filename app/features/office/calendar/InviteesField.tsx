import { useRef } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { RowsInView } from '@/components/lists/RowsInView';
import { PersonPicker } from '@/components/people/PersonPicker';
import { SelectField } from '@/components/select/SelectField';
import type { SelectHandle } from '@/components/select/SelectModal';
import { useUser } from '@/store/hooks';

import { getListUsersGiaoViec } from './actions';
import { InviteeRow } from './InviteeRow';
import type { CalendarInvitee } from './types';

interface Props {
  /**
   * Missing if they couldn't be loaded. Nobody can be selected then, as the selection would replace the unknown
   * invitees.
   */
  invites: CalendarInvitee[] | undefined;
  /** Text shown if `invites` is missing; pressing it calls `onRetry`. */
  unknown: string;
  onRetry: () => void;
  onChange: (invites: CalendarInvitee[]) => void;
}

const nobody: CalendarInvitee[] = [];

/** Who takes part in an entry besides the user. */
export function InviteesField({ invites, unknown, onRetry, onChange }: Props) {
  const picker = useRef<Pick<SelectHandle, 'showModal'>>(null);
  const { maNSID } = useUser();
  const staff = useFetch<CalendarInvitee[]>(getListUsersGiaoViec, { reloads: false });
  return (
    <>
      <SelectField
        label="Người tham gia"
        value={invites ? `${invites.length} người` : unknown}
        onPress={() => (invites ? picker.current?.showModal() : onRetry())}
      />
      <RowsInView
        rows={invites ?? nobody}
        renderRow={invitee => <InviteeRow key={invitee.maNS_ID} {...invitee} />}
      />
      <PersonPicker
        ref={picker}
        title="Người tham gia"
        items={staff.data?.filter(({ maNS_ID }) => maNS_ID !== maNSID)}
        read={staff}
        chosen={invites ?? nobody}
        onConfirm={onChange}
        by="maNS_ID"
        several
      />
    </>
  );
}
