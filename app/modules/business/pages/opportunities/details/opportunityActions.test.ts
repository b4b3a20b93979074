import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import type { OpportunitySide } from '@/modules/component/opportunity/opportunity';
import { contractObstacle, leagueObstacle } from './orderObstacles';
import { opportunityActions } from './opportunityActions';

/** The names of the actions for a user with all permissions. Those in the bottom bar are in brackets. */
const offered = (fields: Partial<BusinessOpportunity>, side: OpportunitySide = 'business') =>
  opportunityActions(side)
    .filter(({ when }) => !when || when({ id: '1', cooperationMode: 'SUBLET_MODE', ...fields }))
    .map(({ name, bar }) => (bar ? `(${name})` : name))
    .join(' ');

const ESTIMATE = { profitEstimate: {} };
const LEAGUE = { cooperationMode: 'JOINT_VENTURE_MODE' };

test.each<[Partial<BusinessOpportunity>, string]>([
  [{ status: 'FOLLOWING_UP' }, '编辑商机 战败 转交'],
  [{ status: 'WAIT_SCHEDULE' }, '转交 再来一单'],
  [{ status: 'ESTIMATE_WAIT_APPROVAL', ...ESTIMATE }, '测算结果 发起审批 转交 再来一单'],
  [{ status: 'WAIT_APPROVAL', ...ESTIMATE }, '测算结果 转交 审批进度 再来一单'],
  [{ status: 'APPROVAL_FAILED' }, '转交 审批结果 再来一单'],
  [{ status: 'APPROVED', ...ESTIMATE }, '测算结果 转交 创建订单 再来一单'],
  [{ status: 'SIGNED_CONTRACT', customerOrderId: '7' }, '转交 查看订单 再来一单'],
  [{ status: 'APPROVED', businessType: 'ADD_MACHINE' }, '再来一单'],
  [{ status: 'APPROVED', customerOrderId: '7', ...LEAGUE, ...ESTIMATE }, '转交 (创建订单) 再来一单'],
  [{ status: 'WAIT_SIGN_CONTRACT', customerOrderId: '7', ...LEAGUE }, '转交 (查看订单) 再来一单'],
])('an opportunity %j offers %s', (fields, names) => {
  expect(offered(fields)).toBe(names);
});

test.each([
  [{ status: 'FOLLOWING_UP' }, ''],
  [{ status: 'APPROVED' }, '创建订单'],
  [{ status: 'APPROVED', customerOrderId: '7' }, '创建订单'],
  [{ status: 'WAIT_SIGN_CONTRACT' }, '查看订单'],
  [{ status: 'WAIT_APPROVAL' }, '审批进度'],
])('a merchant’s part %j offers %s', (fields, names) => {
  expect(offered(fields, 'sublet')).toBe(names);
});

test.each([
  [contractObstacle('customer', 'PASS'), undefined, undefined],
  [
    contractObstacle('customer', 'UNREVIEWED_REVIEWED_FAIL', '栎帆'),
    'showContract',
    /^该客户要求与【栎帆】合作，框架合同已创建/,
  ],
  [
    contractObstacle('tenant', 'NOT_EXIST', ''),
    'createContract',
    /^商户要求与【-】合作，请先为客户\/商户创建/,
  ],
  [leagueObstacle({ infoIsPerfect: true, addressIsPerfect: true }), undefined, undefined],
  [leagueObstacle({ infoIsPerfect: true, customerNature: 'PERSONAL' }), 'editCustomer', /^个人客户/],
])('an obstacle to an order has a text and the screen that fixes it: %j', (obstacle, fix, text) => {
  expect(obstacle?.fix).toBe(fix);
  if (text) expect(obstacle?.text).toMatch(text);
});
