import { Provider, useSelector } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { BusyAndError } from '@/components/screens/BusyAndError';
import { AuthSlice } from '@/features/account/auth/slice';
import { AppStore, startStore } from '@/store/AppStore';
import { featureSlice } from '@/store/featureSlice';

import { guardScreen } from './lazyScreen';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({}),
  usePreventRemove: () => {},
}));

const NoteSlice = featureSlice('Note', { note: { lines: ['sound'] } as any });
const { updateNoteState } = NoteSlice.actions;

function Note() {
  const { note } = useSelector((state: any) => state.NoteReducer);
  return (
    <>
      {note.lines.map((line: string) => line.trim())}
      <BusyAndError slice={NoteSlice} />
    </>
  );
}

test('a screen that couldn’t be drawn starts from fresh data when it is tried again', async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  jest.spyOn(console, 'error').mockImplementation();
  startStore([AuthSlice, NoteSlice]);
  const navigation = { canGoBack: () => false, goBack: () => {} };
  let drawn!: ReactTestRenderer;
  const text = () => JSON.stringify(drawn.toJSON());
  await act(async () => {
    drawn = create(
      <Provider store={AppStore}>
        {guardScreen({ route: { key: 'Note' }, navigation, children: <Note /> })}
      </Provider>,
    );
  });
  expect(text()).toContain('sound');
  await act(async () => void AppStore.dispatch(updateNoteState({ note: { lines: [null] } })));
  expect(text()).toContain('Không mở được màn hình này');
  await act(async () => drawn.root.findByProps({ label: 'Thử lại' }).props.onPress());
  expect(text()).toContain('sound');
});
