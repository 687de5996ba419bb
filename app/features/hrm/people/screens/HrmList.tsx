import { Contacts } from '../Contacts';

/** The tab of the directory. */
export default function HrmList() {
  return <Contacts />;
}
