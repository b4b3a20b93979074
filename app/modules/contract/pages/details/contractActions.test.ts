import { contractActions } from './contractActions';
import { customerContract } from './customerContract';
import { merchantContract } from './merchantContract';

const actions = {
  customer: contractActions(customerContract),
  merchant: contractActions(merchantContract),
};
const ALL = '取消 修改 上传合同 下载带章合同 下载不带章合同';

test.each([
  ['merchant', 'WAIT_SIGN', 'SUBLET_MODE', ALL],
  ['merchant', 'APPROVE_FAIL', 'SUBLET_MODE', ALL],
  ['merchant', 'WAIT_APPROVE', 'SUBLET_MODE', '取消'],
  ['merchant', 'HAVE_SIGN', 'SUBLET_MODE', ''],
  // Contracts of merchants in intermediary mode are managed elsewhere, and can't be changed here.
  ['merchant', 'WAIT_SIGN', 'INTERMEDIATE_MODE', ''],
  ['customer', 'WAIT_SIGN', 'INTERMEDIATE_MODE', ALL],
] as const)('a %s contract with the status %s in %s offers: %s', (side, status, cooperationMode, names) => {
  const offered = actions[side].filter(({ when }) => when?.({ id: '1', status, cooperationMode }));
  expect(offered.map(({ name }) => name).join(' ')).toBe(names);
});
