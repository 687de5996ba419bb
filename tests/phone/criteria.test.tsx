import { useState } from 'react';
import { TextInput } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { CriterionRow } from '@/components/criteria/CriterionRow';
import { detailsOf } from '@/components/criteria/detailsOf';

function Criterion() {
  const [row, setRow] = useState({ ghiChu: 'Chỉ thừa' });
  const edit = (change: object) => setRow(held => ({ ...held, ...change }));
  return (
    <CriterionRow title="Đường may" passed opens={row.ghiChu !== ''}>
      {detailsOf(row, edit, [{ label: 'Ghi chú', text: 'ghiChu' }])}
    </CriterionRow>
  );
}

test('keeps an emptied note open for typing until its criterion is folded', async () => {
  let drawn!: ReactTestRenderer;
  await act(async () => {
    drawn = create(<Criterion />);
  });
  const fields = () => drawn.root.findAllByType(TextInput);
  for (const typed of ['', 'V', 'Vải']) {
    await act(async () => fields()[0].props.onChangeText(typed));
    expect(fields().map(({ props }) => props.value)).toEqual([typed]);
  }
  const head = drawn.root.find(({ props }) => props['aria-expanded'] === true && props.onPress);
  await act(async () => head.props.onPress());
  expect(fields()).toEqual([]);
});
