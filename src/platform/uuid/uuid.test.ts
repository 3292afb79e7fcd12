/*
 * Checks fifty random UUIDs, including their version and variant digits.
 */
import { randomUUID } from './uuid.web';

it('makes version 4 UUIDs', () => {
  for (let count = 0; count < 50; count++) {
    expect(randomUUID()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  }
});
