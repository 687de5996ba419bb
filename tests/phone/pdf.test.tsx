import { type ReactElement, useEffect } from 'react';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { PdfFile } from '@/components/files/PdfFile';
import { PdfPage } from '@/platform/pdf';

const mockScreen = { focused: true };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => mockScreen.focused,
}));

const mockViewer = jest.fn();
interface ViewerProps {
  page?: number;
  onError?: () => void;
  source: { cache?: boolean };
}
function MockPdf({ page, onError, source: { cache } }: ViewerProps) {
  useEffect(() => mockViewer(page, onError, cache), [page, onError, cache]);
  return null;
}
jest.mock('react-native-pdf', () => MockPdf);
beforeEach(() => mockViewer.mockClear());

let screen!: ReactTestRenderer;
const draw = (content: ReactElement) =>
  act(async () => {
    screen = create(content);
  });
afterEach(() => act(async () => screen.unmount()));

test('redraws a page when the user returns to the screen, as Android would show the first page', async () => {
  const page = () => <PdfPage uri="file:///a.pdf" page={4} />;
  await draw(page());
  for (const [focused, times] of [
    [false, 1],
    [true, 2],
    [true, 2],
  ] as const) {
    mockScreen.focused = focused;
    await act(async () => screen.update(page()));
    expect(mockViewer).toHaveBeenCalledTimes(times);
  }
  expect(mockViewer).toHaveBeenLastCalledWith(5, undefined, undefined);
});

test('reports an unreadable file, and downloads it again only when the user asks', async () => {
  const reload = jest.fn();
  await draw(<PdfFile file={{ uri: 'file:///a.pdf' }} reload={reload} />);
  const shown = () => JSON.stringify(screen.toJSON());
  expect(mockViewer).toHaveBeenLastCalledWith(undefined, expect.anything(), true);
  await act(async () => mockViewer.mock.lastCall![1]());
  expect(shown()).toContain('Không đọc được tệp PDF');
  expect(reload).not.toHaveBeenCalled();
  await act(async () => screen.root.findAll(({ props }) => props.onPress)[0].props.onPress());
  expect(reload).toHaveBeenCalledTimes(1);
  expect(mockViewer).toHaveBeenCalledTimes(2);
  expect(mockViewer).toHaveBeenLastCalledWith(undefined, expect.anything(), false);
  expect(shown()).not.toContain('Không đọc được tệp PDF');
});
