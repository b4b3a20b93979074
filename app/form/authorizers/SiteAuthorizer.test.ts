import { type AuthorizedOrder, isLocked, type SiteAuthorizer } from './SiteAuthorizer';

const order = (need: boolean): AuthorizedOrder => ({
  basic: { authorizers: [{ id: 'a' }] },
  transferEnterpriseOrderData: { need },
});

test.each<[string, SiteAuthorizer, AuthorizedOrder | undefined, boolean]>([
  [
    'somebody taken over from the personal order',
    { id: 'x', isTransferEnterpriseAuthorizer: true },
    undefined,
    true,
  ],
  ['somebody whom the replaced order names', { id: 'a' }, order(true), true],
  ['somebody new on that order', { id: 'b' }, order(true), false],
  ['somebody of an ordinary order', { id: 'a' }, order(false), false],
])('%s: locked is %s', (_who, person, from, locked) => {
  expect(isLocked(person, from)).toBe(locked);
});
