/*
 * Checks how steps are merged into a list and that a search word reaches only the slice it is
 * meant for.
 */
import * as actions from './actions';
import { newStep, withStep } from './rules';
import { RequestSlice, TaskManagementGroupSlice, TaskManagementSlice } from './slice';

test('a step that is edited keeps its place and its tick, a new one goes last', () => {
  const steps = [
    { id: 'a', text: 'Cắt', finished: true },
    { id: 'b', text: 'May', finished: false },
  ];
  expect(withStep(steps, { ...steps[0], text: 'Cắt vải' })).toEqual([
    { id: 'a', text: 'Cắt vải', finished: true },
    steps[1],
  ]);
  // Its id isn't in the list, so the step is appended; the edited step above shares id "a" and
  // replaces the first one.
  const added = { ...newStep(), text: 'Là' };
  expect(withStep(steps, added)).toEqual([...steps, added]);
  expect(newStep().id).not.toBe(added.id);
});

test('changes only the list that is searched, and nothing for actions that need a back end', () => {
  const sent = [
    actions.updateREQUESTState({ searchingWord: 'kho' }),
    actions.getListREQUEST(true, 'vải'),
    actions.onAddTaskManagement({}),
    actions.onDeleteTaskManagementGroup({ id: 1 }),
  ];
  // Runs all four actions through each slice, starting from its initial state, so an action that
  // leaked into another slice would show up.
  const after = [TaskManagementSlice, TaskManagementGroupSlice, RequestSlice].map(slice =>
    sent.reduce(slice, slice.initial),
  );
  expect(after).toEqual([
    TaskManagementSlice.initial,
    TaskManagementGroupSlice.initial,
    { ...RequestSlice.initial, searchingWord: 'kho' },
  ]);
});
