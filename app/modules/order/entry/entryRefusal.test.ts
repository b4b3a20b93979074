import type { OrderDetail } from '../OrderDetail';
import { type EnterApproveCheck, entryRefusal, type EntryRefusal, type PrepayCheck } from './entryRefusal';

const pair = { cooperationMode: 'INTERMEDIATE_MODE' };
const transferred = { orderType: 'TRANSFER_ENTERPRISE' };
const signed = { status: 'COMPLETED_SIGN' };
const open = (approveResult: EnterApproveCheck['approveResult']) => ({
  approval: { validResult: false, approveResult },
});

test.each<
  [
    string,
    Partial<OrderDetail>,
    { approval?: EnterApproveCheck; prepay?: PrepayCheck },
    Partial<EntryRefusal> | undefined,
  ]
>([
  ['an ordinary order', signed, {}, undefined],
  ['an order transferred to an enterprise, and signed', { ...transferred, ...signed }, {}, undefined],
  [
    'a transferred order, signed but still being migrated',
    { ...transferred, ...signed, canOperateEnter: false },
    {},
    { text: '原个人签订单数据迁移中，请稍后再次尝试' },
  ],
  [
    'a transferred order that isn’t signed',
    { ...transferred, status: 'WAIT_SIGN' },
    {},
    { text: '当前为个人转企业订单，请完成签约后再次尝试' },
  ],
  [
    'a person’s order whose transfer to an enterprise is in progress',
    signed,
    open({ transfering: true, enterpriseId: '5', enterpriseName: '宏远' }),
    { fix: 'approve', enterprise: { id: '5', name: '宏远' } },
  ],
  ['a person’s order without an enterprise', signed, open(null), { fix: 'approve', enterprise: undefined }],
  [
    'a pending approval',
    signed,
    open({ startApprove: true, transfering: true }),
    { text: '审批过程中，不能发起新的进场。' },
  ],
  [
    'a prepayment that is still due',
    signed,
    { prepay: { validResult: false, remainPrePayAmount: '1200.50' } },
    { text: '个人客户还需预付1200.50元，才可发起进场。', fix: 'pay' },
  ],
  ['a sufficient prepayment', signed, { prepay: { validResult: true } }, undefined],
  [
    'intermediary mode, not signed',
    { ...pair, status: 'WAIT_SIGN' },
    {},
    { text: '居间订单必须完成签约后才能发起进场' },
  ],
  [
    'a missing prepayment is reported before a missing signature',
    { ...pair, status: 'WAIT_SIGN' },
    { prepay: { validResult: false, remainPrePayAmount: 1 } },
    { fix: 'pay' },
  ],
])('whether machines can enter: %s', (_which, order, facts, refusal) => {
  const found = entryRefusal({ id: '1', ...order }, facts);
  if (refusal) expect(found).toMatchObject(refusal);
  else expect(found).toBeUndefined();
});
