import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { ListRow } from './ListRow';

interface Person {
  ten: string | null;
}

const draw = ({ item }: { item: Person }) => item.ten!.trim();

test('hides only a row that can’t be rendered, and shows it again once its data is valid', async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const rows = (...people: Person[]) =>
    people.map((item, index) => <ListRow key={index} info={{ item, index }} draw={draw} extra={null} />);
  let drawn!: ReactTestRenderer;
  await act(async () => {
    drawn = create(<>{rows({ ten: 'Lan' }, { ten: null })}</>);
  });
  expect(JSON.stringify(drawn.toJSON())).toMatch(/Lan.*Không hiển thị được dòng này/);
  await act(async () => drawn.update(<>{rows({ ten: 'Lan' }, { ten: 'Mai' })}</>));
  expect(drawn.toJSON()).toEqual(['Lan', 'Mai']);
});
