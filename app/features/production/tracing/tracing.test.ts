import { strictlyEncoded } from '@/services/strictlyEncoded';

test('only letters, digits and four marks of a code go out as they are', () => {
  expect(strictlyEncoded("SHU-1.2_3~a b&c!d'(e)*ô")).toBe('SHU-1.2_3~a%20b%26c%21d%27%28e%29%2A%C3%B4');
});
