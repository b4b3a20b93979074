import { groupBy } from 'es-toolkit';
import { endpoints } from './endpoints';

const route = ([, { method, path }]: (typeof endpoints)[number]) => `${method} /${path.replace(/^\//, '')}`;

/** Endpoints that have two names on purpose. */
const TWINS = [
  ['common.getThirdPartyDictList', 'thirdParty.dictList'],
  ['common.getCustomerData', 'customer.selectList'],
  ['common.merchantScanQrCode', 'common.qrCode.scan'],
  ['server.getRegionList', 'server.regionSelectList'],
  ['user.getCaptchaCode', 'user.sendSmsCaptchaThird'],
  ['user.getImageCode', 'user.getImageCodeThird'],
  ['channel.userClueList', 'clue.channelList'],
  ['enter.bdList', 'exit.bdList'],
  ['enter.editDevice', 'enterNotice.updateDevice'],
];

it('lists each endpoint only once, except for the known duplicates', () => {
  const shared = Object.values(groupBy(endpoints, route)).filter(entries => entries.length > 1);
  const names = shared.map(entries => entries.map(([name]) => name).sort());
  expect(names.sort()).toEqual(TWINS.sort());
});
