/*
 * Shows one person's record section by section and runs the changes to it. `editing` says which
 * form is open and for which entry; the section's type picks one of two forms. A save or a
 * confirmed removal sends a request from `changes`, and `answerTo` takes the outcome: on success
 * it closes the form, keeps what was sent, and reloads the record, in that order. The forms
 * themselves neither send requests nor reload anything.
 */
import { Fragment, useState } from 'react';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { useFetch } from '@/components/hooks/useFetch';
import { useLateReload } from '@/components/hooks/useReloadListener';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { Divider } from '@/components/rows/Divider';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { dispatchAndWait } from '@/store/dispatch';
import { useUser } from '@/store/hooks';

import { canAdminHrm } from '../../permissions';
import { HrmSlice } from '../../slice';
import { type ChangeableType, changes, type Saves, type Step } from '../changes';
import { FormerEmployerModal } from '../FormerEmployerModal';
import { ProfileSectionBlock } from '../ProfileSectionBlock';
import { RelativeFormModal } from '../RelativeFormModal';
import { entryIn, getHrm_Detail, getHrm_Relatives, type Outcome, SUCCESS } from '../requests';
import { keepAdded, keepEdited } from '../sentEntries';
import type { FormerEmployer, Relative } from '../types';

interface Editing {
  type?: ChangeableType;
  entry?: Relative | FormerEmployer;
  /** Number of the opening, used as the form's `key`: each opening starts from what is saved. */
  opening: number;
}

/**
 * Looks at own keys only, so a type such as "toString" from the back end doesn't pass. The casts
 * to `ChangeableType` further down concern sections for which this was asked before adding was
 * offered.
 */
const isChangeable = (type: string): type is ChangeableType => Object.hasOwn(changes, type);

/** A form begun for one person never stores under another who is opened over it. */
export default function HrmDetail() {
  const { maNSID } = useParams<'HrmDetail'>().data;
  // Another `maNSID` means another key, so React mounts a new `Profile`, and `editing` starts
  // empty.
  return <Profile key={maNSID} maNSID={maNSID} />;
}

/** Somebody's personnel record; relatives and former employers are kept up to date here. */
function Profile({ maNSID }: { maNSID: number }) {
  const user = useUser();
  const [editing, setEditing] = useState<Editing>({ opening: 0 });
  // The callbacks made in this render hold on to this `opening`. If form 1 is answered when form 2
  // is already open, `close` compares 2 with 1 and leaves the second form alone.
  const { type, opening } = editing;
  const profile = useFetch(getHrm_Detail({ maNS_ID: maNSID }), { reloads: false });
  /** The entry as it was last loaded. */
  const entry =
    (type && editing.entry && entryIn(profile.data ?? [], type, editing.entry.id)) ?? editing.entry;
  // The relations are read apart from the record: the sections get just the data, the form also
  // the state of the read.
  const kinds = useFetch(getHrm_Relatives(), { reloads: false });
  const reloadLate = useLateReload();
  // Administrators may change any record, others their own. Both IDs are compared as text, so 12
  // and "12" are the same person.
  const mayChange = canAdminHrm() || String(user.maNSID) === String(maNSID);

  // Counts up from the state that is held at that moment, not from this render, so two openings
  // never share a number. Without an `entry` the form is for adding.
  const open = (type: ChangeableType, entry?: Editing['entry']) =>
    setEditing(({ opening }) => ({ type, entry, opening: opening + 1 }));
  /** Another form may have been opened before this one was answered. */
  const close = () => setEditing(held => (held.opening === opening ? { opening, entry } : held));

  /** Handles the response to a change. If it wasn't saved, the form stays open. */
  const answerTo =
    (type: ChangeableType, step: Step, notStored?: () => void, keep?: () => void) => (outcome: Outcome) => {
      // The wording for this kind of entry and step begins the toast, whether the change was saved
      // or not.
      const told = changes[type].told[step];
      const tell = (kind: string, text1: string, text2?: string) =>
        AppGlobals.showToast({ type: kind, text1, text2, position: 'bottom' });
      // Any message but `SUCCESS` counts as not saved. The form is told first, nothing is kept,
      // and the record isn't reloaded; the back end's message becomes the second line of the
      // toast.
      if (outcome.message !== SUCCESS) {
        notStored?.();
        return tell('error', `${told} KHÔNG THÀNH CÔNG`, outcome.message);
      }
      close();
      // Has to come before the reload: `withEntered` fills in a new response from what has been
      // kept by then.
      keep?.();
      profile.reload();
      tell('success', `${told} THÀNH CÔNG`);
    };
  // Takes the section's type and its two requests first, and returns the callback for the form.
  // `R` ties the two together, so a form for relatives can't be given the requests for employers.
  const save =
    <R extends object>(type: ChangeableType, { add, edit }: Saves<R>) =>
    (param: R, notStored: () => void, known: readonly R[]) => {
      const maNS_ID = maNSID;
      if (!editing.entry) {
        // `before` is the record as this render had it. If it held the IDs 4 and 7 and the
        // reloaded one holds 4, 7 and 9, the entry just added is 9. With two new IDs it couldn't
        // be told which one it is, and nothing would be filled in.
        const keep = () => keepAdded(maNS_ID, { type, entry: param, before: profile.data ?? [] });
        return add({ param, maNS_ID }, answerTo(type, 'add', notStored, keep));
      }
      const { id } = editing.entry;
      // Kept by type and ID, as a relative and an employer may have the same number.
      const keep = () => keepEdited(type, id, param);
      return edit({ id, param, known, maNS_ID }, answerTo(type, 'edit', notStored, keep));
    };
  const remove = async (type: ChangeableType, { id }: Relative | FormerEmployer) => {
    const question = `Bạn có chắc chắn muốn xoá thông tin ${changes[type].name}`;
    if (!(await dialogs.ask('CẢNH BÁO', question))) return;
    // `answerTo` has already handled the outcome, toast and reload included. `reloadLate` is
    // called in addition, and only if the dispatch resolves to something truthy.
    if (await dispatchAndWait(changes[type].remove({ id }, answerTo(type, 'remove')))) reloadLate();
  };

  return (
    <FeatureScreen
      slice={HrmSlice}
      title={Strings.screens.Hrm.titleDetailUser}
      right={<ButtonAction iconName="refresh" label="Tải lại" onPress={profile.reload} />}
    >
      <FetchedScroll dataSource={profile}>
        {sections =>
          !sections.length ? (
            <EmptyState text={Strings.common.emptyList} />
          ) : (
            sections.map((section, index) => (
              <Fragment key={`${index} ${section.type}`}>
                {index > 0 && <Divider />}
                <ProfileSectionBlock
                  data={section}
                  relations={kinds.data}
                  canAdd={mayChange && isChangeable(section.type)}
                  onAdd={() => open(section.type as ChangeableType)}
                  onEdit={held => open(section.type as ChangeableType, held)}
                  onDelete={held => void remove(section.type as ChangeableType, held)}
                />
              </Fragment>
            ))
          )
        }
      </FetchedScroll>
      {type === 'family' && (
        <RelativeFormModal
          key={opening}
          editData={entry as Relative}
          relatives={kinds.data}
          read={kinds}
          myMaNSID={maNSID}
          onExit={close}
          onSave={save('family', changes.family)}
        />
      )}
      {type === 'companies' && (
        <FormerEmployerModal
          key={opening}
          editData={entry as FormerEmployer}
          maNSID={maNSID}
          onExit={close}
          onSave={save('companies', changes.companies)}
        />
      )}
    </FeatureScreen>
  );
}
