import { Keyboard, Text } from 'react-native';
import { act, create, type ReactTestRenderer, type ReactTestRendererNode } from 'react-test-renderer';

import { ModalLayer } from '@/components/layers/ModalLayer';
import { UnderLayers } from '@/components/layers/UnderLayers';

test('a layer puts the keyboard away, and screen readers stay in the one that lies on top', async () => {
  const app = (...open: string[]) => (
    <>
      <UnderLayers>
        <Text>screen</Text>
      </UnderLayers>
      {['sheet', 'question'].map(name => (
        <ModalLayer key={name} visible={open.includes(name)} slide={0} inPlace>
          <Text>{name}</Text>
        </ModalLayer>
      ))}
    </>
  );
  let drawn!: ReactTestRenderer;
  /** What Android's reader finds. iPhones' leave the rest out by themselves. */
  const textsIn = (node: ReactTestRendererNode): string[] =>
    typeof node === 'string'
      ? [node]
      : node.props.importantForAccessibility === 'no-hide-descendants'
        ? []
        : (node.children ?? []).flatMap(textsIn);
  const read = () => [drawn.toJSON() ?? []].flat().flatMap(textsIn);
  const show = (...open: string[]) =>
    act(async () => (drawn ? drawn.update(app(...open)) : void (drawn = create(app(...open)))));
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  await show();
  expect(read()).toEqual(['screen']);
  expect(dismiss).not.toHaveBeenCalled();
  await show('sheet');
  expect(dismiss).toHaveBeenCalledTimes(1);
  expect(read()).toEqual(['sheet']);
  await show('sheet', 'question');
  expect(read()).toEqual(['question']);
  await show('sheet');
  expect(read()).toEqual(['sheet']);
  await show();
  expect(read()).toEqual(['screen']);
  await act(async () => drawn.unmount());
}, 120_000);
