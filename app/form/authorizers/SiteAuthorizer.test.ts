import { type AuthorizedOrder, isLocked, type SiteAuthorizer } from './SiteAuthorizer';

const order = (need: boolean): AuthorizedOrder => ({
  basic: { authorizers: [{ id: 'a' }] },
  transferEnterpriseOrderData: { need },
});

test.each<[string, SiteAuthorizer, AuthorizedOrder | undefined, boolean]>([
  ['copied from the personal order', { id: 'x', isTransferEnterpriseAuthorizer: true }, undefined, true],
  ['named in an order that replaces a personal one', { id: 'a' }, order(true), true],
  ['added to such an order', { id: 'b' }, order(true), false],
  ['named in any other order', { id: 'a' }, order(false), false],
])('whether an authorizer is locked: %s', (_who, person, from, locked) => {
  expect(isLocked(person, from)).toBe(locked);
});
