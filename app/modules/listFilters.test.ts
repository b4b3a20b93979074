import { fireEvent, screen } from '@testing-library/react-native';
import { mapValues, omit } from 'es-toolkit';
import { http } from '@/api/fetchFactory';
import type { FeatureScreen } from '@/services/screens';
import { openScreen, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';

const BOTH_SIDES = '13800000007';

/** The options to choose in a list's filters, and the query that is sent for them and the search text 甲. */
const lists: [FeatureScreen, tab: string, chosen: string, asked: string][] = [
  ['CustomerList', '', '大区销售/华东大区/陈志远', 'salesBdId=1001 regionId=11 unionSearch=甲'],
  ['MerchantList', '', '大区招商/华东招商区/郑凯', 'merchantsBdId=1009 regionId=21 unionSearch=甲'],
  [
    'ProjectList',
    '',
    '所在城市/江苏省/苏州市/吴中区',
    'onlyMe=true provinceCode=320000 cityCode=320500 districtCode=320506 projectName=甲',
  ],
  ['OperatorList', '', '', 'operatorInfo=甲'],
  ['EnterpriseList', '', '', 'name=甲'],
  ['VisitTabList', '客户拜访', '拜访目的/洽谈签约', 'visitObjective=SIGN search=甲'],
  [
    'VisitTabList',
    '商户拜访',
    '拜访目的/拓展商户/洽谈签约',
    'visitPurposeId=1 visitSubPurposeId=12 search=甲',
  ],
  ['VisitTabList', '工程拜访', '拜访目的/现场勘查', 'visitObjective=SITE search=甲'],
  ['ApproveList', '个人信息', '审核状态/已驳回', 'type=PERSONAL_INFO status=REJECTED search=甲'],
  ['ContractReview', '个人合同', '审批类型/上传审核', 'auditType=UPLOAD_AUDIT'],
  ['ClueTab', '我的线索', '线索分级/A', 'clueLevel=A customerName=甲'],
  ['ClueTab', '渠道线索', '线索状态/战败', 'clueStatus=DEFEAT customerName=甲'],
  ['BusinessList', '客端商机', '商机阶段/战败', 'status=DEFEAT customerName=甲'],
  ['BusinessList', '商户转租单', '商机阶段/客端战败', 'status=CLIENT_DEFEAT tenantName=甲'],
  ['BusinessApproval', '', '', 'code=甲'],
  [
    'ContractList',
    '客端合同',
    '合同状态/已签约 签署类型/纸质合同',
    'status=HAVE_SIGN type=PAPER_CONTRACT customerName=甲',
  ],
  [
    'ContractList',
    '商端合同',
    '合同状态/已签约 签署类型/纸质合同',
    'status=HAVE_SIGN contractKind=PAPER_CONTRACT conditionName=甲',
  ],
  ['Order', '客户订单', '大区销售/华南大区/周伟', 'salesBdId=1007 regionId=12 unionSearch=甲'],
  ['Order', '商户订单', '大区招商/华东招商区/郑凯', 'merchantsBdId=1009 regionId=21 unionSearch=甲'],
  ['LeagueOrder', '', '大区销售/华南大区/周伟', 'salesBdId=1007 regionId=12 unionSearch=甲'],
  ['Billing', '客户账单', '账单状态/已支付', 'queryStatus=PAY_SUCCESS appCustomer=甲'],
  ['Billing', '商户账单', '账单状态/结算完成', 'queryStatus=SETTLE_COMPLETED appMerchant=甲'],
  ['EnterWork', '进场申请', '交付BD/未分配', 'status=ALL deliverBdId=0 condition=甲'],
  ['ExitWork', '退场申请', '交付BD/黄立新', 'status=ALL deliverBdId=1010 condition=甲'],
  ['ApplySuspensionList', '客户报停', '报停状态/已签署', 'statusCustomer=SIGNED condition=甲'],
  ['ApplySuspensionList', '商户报停', '报停状态/已确认', 'status=CONFIRMED tenantCondition=甲'],
  ['WorkOrderList', '客户台班单', '台班单状态/已确认', 'customerStatus=CONFIRMED condition=甲'],
  ['WorkOrderList', '商户台班单', '台班单状态/已确认', 'tenantStatus=CONFIRMED condition=甲'],
];

async function choose(filter: string) {
  const [name = '', ...options] = filter.split('/');
  // Filter panels open below the bar, so the bar needs a layout.
  const layout = { x: 0, y: 0, width: 375, height: 44 };
  fireEvent(screen.getByText(name), 'layout', { nativeEvent: { layout } });
  fireEvent.press(screen.getByText(name));
  await advanceTime(500);
  for (const option of options) {
    fireEvent.press(screen.getAllByRole('menuitem', { name: option }).at(-1)!);
    await advanceTime(500);
  }
}

test.each(lists)('%s %s can be searched, and filtered by %s', async (name, tab, chosen, asked) => {
  let query: Record<string, unknown> = {};
  await openScreen(name, undefined, BOTH_SIDES);
  http.interceptors.request.use(request => {
    query = (request.params ?? request.data) as typeof query;
    return request;
  });
  if (tab) await press(tab);
  for (const filter of chosen.split(' ').filter(Boolean)) await choose(filter);
  screen.queryAllByPlaceholderText(/./).forEach(box => fireEvent.changeText(box, '甲'));
  await advanceTime(1500);
  const fields: unknown = Object.fromEntries(asked.split(' ').map(field => field.split('=')));
  expect(mapValues(omit(query, ['page', 'size']), String)).toEqual(fields);
});
