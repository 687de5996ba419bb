import { Contacts } from '../../people/Contacts';
import { GroupForm } from '../GroupForm';

/** A new group: its name, and its members out of the directory. */
export default function HrmChatCreateGroup() {
  return (
    <Contacts choosing>
      <GroupForm />
    </Contacts>
  );
}
