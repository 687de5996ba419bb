/*
 * Tests the order that `inOrder` gives routes, and its refusal of ambiguous tables.
 */
import { inOrder } from './http';

const order = (...names: string[]) => inOrder(names.map(name => [name, () => {}])).map(({ name }) => name);

test('prefers an exact route to one with a parameter', () => {
  const names = ['GET /a/:id/:part', 'GET /a/:id/rolls', 'GET /a/new/:part', 'GET /a/new/rolls'];
  expect(order(...names)).toEqual([...names].reverse());
});

test('rejects two routes for the same addresses, and names both', () => {
  // A different method or fixed part is enough to keep routes apart, despite equal placeholders.
  expect(order('GET /a/:id', 'PUT /a/:id', 'GET /b/:id')).toHaveLength(3);
  expect(() => order('GET /a/:id', 'GET /a/:code')).toThrow('GET /a/:id and GET /a/:code');
});
