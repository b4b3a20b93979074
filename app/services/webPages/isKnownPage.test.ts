const CRM = 'https://crm.example.com';
const ADMIN = 'https://admin.example.com';

beforeAll(() => {
  process.env.EXPO_PUBLIC_CRM_URL = `${CRM}/#/home?platform=h5`;
  process.env.EXPO_PUBLIC_WEB_URL_PROD = ADMIN;
});

test.each([
  [`${CRM}/#/home`, true, false],
  [`${ADMIN}/native/order?id=1`, true, true],
  [`${ADMIN}.example.org/native`, false, false],
  [`https://example.org/?from=${ADMIN}`, false, false],
  [`http://admin.example.com/`, false, false],
  ['about:blank', false, false],
  ['null', false, false],
  ['', false, false],
])('%s is on a known host: %s, and on the admin web site: %s', (address, isOwn, isAdmin) => {
  type Judge = (address: string) => boolean;
  const { isKnownPage } = jest.requireActual<{ isKnownPage: Judge }>('./isKnownPage');
  const { isAdminPage } = jest.requireActual<{ isAdminPage: Judge }>('./isAdminPage');
  expect([isKnownPage(address), isAdminPage(address)]).toEqual([isOwn, isAdmin]);
});
