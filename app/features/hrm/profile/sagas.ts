/*
 * Connects the actions of a personnel record with the requests that serve them. What the reads of
 * the record and of the relations return goes into the shared slice before the caller is answered.
 * Adding, editing and deleting share one worker that takes the action's `data` to a service; no
 * entry is written to the slice here, so the screen has to reload the record after a change.
 */
import type { AxiosResponse } from 'axios';

import { call, put } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, handOver, sliceWorker } from '@/store/workers';

import { HrmSlice, updateHrmState } from '../slice';
import * as actions from './actions';
import * as services from './services';

type Change<D> = { data: D; onSuccess?: (outcome: actions.Outcome) => void };

/**
 * `D` is inferred from the service, so the data of an action has to fit the request that it is
 * sent with.
 */
const changes = <D>(make: (data: D) => Promise<AxiosResponse<actions.Outcome>>) =>
  sliceWorker(
    HrmSlice,
    handOver(({ data }: Change<D>) => make(data)),
  );

export const ProfileSagas: WatcherList = [
  latest(
    actions.getHrm_Detail,
    sliceWorker(HrmSlice, function* ({ payload, onSuccess }) {
      const { data } = yield* call(services.getProfile, payload);
      // The person's ID goes in with the record in one update, so that nobody reads the record of
      // one person under the ID of another. It is stored as text: 12 becomes "12".
      yield* put(updateHrmState({ dataDetail: data, lastmaNSID: String(payload.maNS_ID) }));
      answer(onSuccess, data);
    }),
  ),
  latest(
    actions.getHrm_Relatives,
    // Only a form needs them: the record can be read meanwhile.
    asideWorker(HrmSlice, function* ({ onSuccess }) {
      const { data } = yield* call(services.getRelationKinds);
      yield* put(updateHrmState({ relatives: data }));
      answer(onSuccess, data);
    }),
  ),
  latest(
    actions.onSearchRelativeHrm,
    sliceWorker(
      HrmSlice,
      handOver(({ data }) => services.searchRelative(data)),
    ),
  ),
  send(actions.onAddHrm_Relative, changes(services.addRelative)),
  send(actions.onEditHrm_Relative, changes(services.editRelative)),
  send(actions.onDeleteHrm_Relative, changes(services.removeRelative)),
  send(actions.onAddHrm_CongTyCu, changes(services.addEmployer)),
  send(actions.onEditHrm_CongTyCu, changes(services.editEmployer)),
  send(actions.onDeleteHrm_CongTyCu, changes(services.removeEmployer)),
];
