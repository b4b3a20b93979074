import type { Connection } from '@gateway/connectGateway';
import type { Model } from '@gateway/model/createModel';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '@/api/api';
import type { EndpointName } from '@/api/endpoints';
import { events } from '@/services/events';
import type { FeatureScreen, Screens } from '@/services/screens';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import { runTask } from '@/kit/screen/runTask';

const SALES_BD = '13800000001';
const DELIVERY_BD = '13800000003';
const BOTH_SIDES = '13800000007';

const MAY_BE_DONE = '可能已经提交成功';

/** Opens a screen with parameters from the gateway's data. */
async function openFor<Name extends FeatureScreen>(
  mobile: string,
  name: Name,
  paramsOf: (model: Model) => Partial<Screens[Name]>,
) {
  const gateway = await openScreen('Setting', undefined, mobile);
  act(() => $navigate(name, paramsOf(gateway.model) as never));
  await advanceTime(1500);
  return gateway;
}

/** Simulates the message that a page of the admin web site sends when the user presses its button. */
const pressOnPage = async (answer: object) => {
  act(() => events.emit('H5_QR_CODE_LANDING', answer));
  await advanceTime(1500);
};

const labelled = (qrCode = '') => ({
  device: { qrCode },
  deviceInstanceSimpleLog: {},
  qrCodeInfo: undefined,
});

const isPaperWaiting = (confirmation: Model['enterConfirmations']['all'][number]) =>
  !!confirmation.paper && !confirmation.confirmTime && !confirmation.rejectedReason;

interface Pressed {
  endpoint: EndpointName;
  open: () => Promise<Connection>;
  submit: (gateway: Connection) => Promise<void>;
  answer: string;
  /** The refusal closes the screen: it can't reload its record, or there is nothing left to decide. */
  closes?: boolean;
}

const pressed: Pressed[] = [
  {
    endpoint: 'business.defeat',
    open: async () => {
      const gateway = await openScreen('BusinessDefeat', { id: '340001' });
      await press('请选择一级战败原因', '工程取消');
      fill('请描述战败原因，100字以内', '停建');
      return gateway;
    },
    submit: () => press('提交'),
    answer: '商机状态已变化，请刷新后重试',
  },
  {
    endpoint: 'businessApproval.approval',
    open: async () => {
      const gateway = await openScreen('BusinessApproval');
      await press('法务审批');
      return gateway;
    },
    submit: () => press('审核通过', '审核通过'),
    answer: '商机状态已变化，请刷新后重试',
    closes: true,
  },
  {
    endpoint: 'clue.invalid',
    open: async () => {
      const gateway = await openScreen('InvalidClue', { id: '330001' });
      fill('请输入无效线索原因', '空号');
      return gateway;
    },
    submit: () => press('提交'),
    answer: '线索状态已变化，请刷新后重试',
  },
  {
    endpoint: 'billing.billCustomerConfirm',
    open: async () => {
      const bill = { billId: '610002', isCustomer: true, billCycle: '2026-01', billDay: 5 };
      const gateway = await openFor(SALES_BD, 'BillConfirm', model => {
        const { id } = model.bills.all.find(
          ({ side, status, cooperationMode }) =>
            side === 'customer' && status === 'BILLED' && cooperationMode !== 'INTERMEDIATE_MODE',
        )!;
        return { ...bill, billId: id };
      });
      await press('请选择日期', '确定');
      return gateway;
    },
    submit: () => press('确认并提交审批'),
    answer: '账单状态已变化，请刷新后重试',
  },
  {
    endpoint: 'contract.updateCustomerContract',
    open: () =>
      openFor(SALES_BD, 'CustomerContractForm', ({ customers, customerContracts }) => {
        const { id, customerId } = customerContracts.get('400007');
        Object.assign(customers.get(customerId).profile, { authType: 'AUTHORIZATION_LETTER' });
        return { id, type: 'customerContract', nature: 'ENTERPRISE' };
      }),
    submit: () => press('提交合同审核'),
    answer: '合同正在审核中',
  },
  {
    endpoint: 'contract.tenantContractUpdate',
    open: () =>
      openFor(BOTH_SIDES, 'ContractForm', ({ merchants, tenantContracts }) => {
        const { id, merchantId } = tenantContracts.get('410001');
        merchants.get(merchantId).profile.authType = 'AUTHORIZATION_LETTER';
        return { id, type: 'tenantContract', property: 'ENTERPRISE' };
      }),
    submit: () => press('提交合同审核'),
    answer: '合同正在审核中',
  },
  {
    endpoint: 'contractApprove.enterpriseApprove',
    open: async () => {
      const gateway = await openScreen('ContractReview', undefined, BOTH_SIDES);
      await press('创建审核');
      return gateway;
    },
    submit: () => press('通过', '确认'),
    answer: '该信息已审核',
    closes: true,
  },
  {
    endpoint: 'enter.refuse',
    open: async () => {
      const gateway = await openFor(DELIVERY_BD, 'RefuseEnter', ({ serviceDevices }) => ({
        serviceDeviceId: serviceDevices.all.find(({ status }) => status === 'ALREADY_ARRIVE')!.id,
      }));
      await press('请选择', '设备故障');
      return gateway;
    },
    submit: () => press('确认'),
    answer: '设备状态已变化，请刷新后重试',
  },
  {
    endpoint: 'enter.replaceDevice',
    open: () =>
      openFor(DELIVERY_BD, 'EnterDeviceList', ({ serviceDevices }) => ({
        enterApplyId: serviceDevices.get('390023').enter.applyId,
      })),
    submit: () => {
      const par = { ...labelled('10000008'), serviceDeviceId: '390023' };
      return pressOnPage({ tabStatus: 'ALL', button: '确认更换', device: par, par });
    },
    answer: '该设备不能更换，请重新扫码核对',
  },
  {
    endpoint: 'enterConfirm.enterConfirmAdd',
    open: async () => {
      const gateway = await openFor(DELIVERY_BD, 'EnterApplyDetail', ({ serviceDevices }) => ({
        enterApplyId: serviceDevices.all.find(({ status }) => status === 'WAITING_CONFIRM_APPROACH')!.enter
          .applyId,
      }));
      await press('进场设备清单', '待确认进场', '提醒客户确认', '验证码确认', '获取验证码');
      fireEvent.changeText(screen.getByLabelText('验证码'), '123456');
      return gateway;
    },
    submit: () => press('确定'),
    answer: '没有待客户确认的设备',
  },
  {
    endpoint: 'enterNotice.saveLogistics',
    open: async () => {
      const gateway = await openFor(DELIVERY_BD, 'ChangeLogisticsDevice', ({ vehicles }) => {
        const { id, ...vehicle } = vehicles.get('460015');
        vehicles.add({ ...vehicle, logisticsMethod: 'PLATFORM', transportNumber: '沪A00001' });
        return { enterNoticeId: vehicle.noticeId, logisticsId: id, tenantId: '' };
      });
      await press('商户物流', '平台物流', '请选择物流信息', '沪A00001', '确定');
      return gateway;
    },
    submit: () => press('保存物流信息'),
    answer: '记录不存在或已被删除',
  },
  ...(['enter', 'exit'] as const).map(way => ({
    endpoint: `${way}Confirm.examineReject` as const,
    open: async () => {
      const name = way === 'enter' ? 'EnterConfirmReject' : 'ExitConfirmReject';
      const gateway = await openFor(DELIVERY_BD, name, model => ({
        [`${way}ConfirmId`]: model[`${way}Confirmations`].all.find(isPaperWaiting)!.id,
      }));
      fill('填写驳回原因', '看不清');
      return gateway;
    },
    submit: () => press('确定'),
    answer: '确认单状态已变化，请刷新后重试',
  })),
  {
    endpoint: 'exit.exitScanAdd',
    open: () =>
      openFor(DELIVERY_BD, 'ExitDeviceList', ({ exitApplies }) => ({
        exitApplyId: exitApplies.all.find(({ orderId }) => orderId === '350001')!.id,
      })),
    submit: ({ model }) => {
      const { id: exitApplyId } = model.exitApplies.all.find(({ orderId }) => orderId === '350001')!;
      const par = { ...labelled('10000012'), exitApplyId };
      return pressOnPage({ tabStatus: 'WAITING_QUIT', button: '确认增加', par });
    },
    answer: '该设备不能增加到本次退场',
  },
  {
    endpoint: 'suspension.tenantSubmit',
    open: async () => {
      const gateway = await openFor(DELIVERY_BD, 'TenantApplySuspensionDetail', ({ tenantSuspensions }) => ({
        id: tenantSuspensions.all.find(
          ({ status, type }) => status === 'PENDING' && type !== 'SPRING_FESTIVAL',
        )!.id,
      }));
      await press('提交至商户');
      return gateway;
    },
    submit: () => press('确认提交', '提交'),
    answer: '报停状态已变化，请刷新后重试',
  },
  {
    endpoint: 'customer.deleteAuthorizer',
    open: () =>
      openFor(SALES_BD, 'AddMultipleSelectItem', ({ authorizers }) => ({
        title: '现场授权人',
        item: authorizers.get('820002'),
      })),
    submit: () => press('删除', '确定'),
    answer: '记录不存在或已被删除',
  },
];

test.each(pressed)('$endpoint: a refused retry says that the first try may have succeeded', async form => {
  const { endpoint, open, submit, answer, closes = false } = form;
  const gateway = await open();
  const opened = openScreenNames()!;
  gateway.loseResponse(endpoint);
  await submit(gateway);
  expect(gateway.successfulRequests).toContain(endpoint);
  expect(screen.queryByText(MAY_BE_DONE)).toBeNull();

  await submit(gateway);
  expect(screen.getByText(MAY_BE_DONE)).toBeOnTheScreen();
  expect(screen.getByText(new RegExp(`答复：${answer}`))).toBeOnTheScreen();
  expect(openScreenNames()).toEqual(closes ? opened.slice(0, -1) : opened);
});

test('a user who leaves the form before the retry is sent sees no message about it', async () => {
  const { model, loseResponse, holdResponse } = await openScreen('NewProject', { id: '300001' });
  loseResponse('project.edit');
  await press('保存');
  model.projects.remove('300001');
  const answer = holdResponse('project.details');
  await press('保存');
  act(() => $goBack());
  answer();
  await advanceTime(1000);
  expect(screen.queryByText(MAY_BE_DONE)).toBeNull();
});

const CLUE = '330001';
const giveUp = (id: string) => api.clue.invalid({ id, msg: '空号' });
const reassign = (id: string) => api.clue.deliver({ ids: [id], salesBdId: '1001' });
const passPapers = () => api.approve.pass({ id: '380002' });

test.each<[of: string, lost: EndpointName, first: () => Promise<unknown>, next: () => Promise<unknown>]>([
  ['to a request that only reads', 'clue.details', () => api.clue.details({ id: CLUE }), () => giveUp(CLUE)],
  ['to another change', 'clue.deliver', () => reassign(CLUE), () => giveUp(CLUE)],
  ['to a change of another record', 'clue.invalid', () => giveUp('330002'), () => giveUp(CLUE)],
  ['to a decision that the refusal explains', 'approve.pass', passPapers, passPapers],
])('a lost response %s isn’t mentioned with the next refusal', async (_of, lost, first, next) => {
  const gateway = await openScreen('Setting');
  gateway.model.clues.change(CLUE, { clueStatus: 'INVALID' });
  gateway.loseResponse(lost);
  for (const task of [first, next]) {
    act(() => void runTask(task));
    await advanceTime(1000);
  }
  expect(screen.getByText(/状态已变化|已由/)).toBeOnTheScreen();
  expect(screen.queryByText(MAY_BE_DONE)).toBeNull();
});

test('leaving a form before it has sent anything doesn’t hide the lost response of a change made meanwhile', async () => {
  const gateway = await openScreen('NewClue', { id: CLUE });
  const release = gateway.holdResponse('clue.details');
  await press('提交');
  act(() => $goBack());
  gateway.loseResponse('clue.invalid');
  act(() => void runTask(() => giveUp(CLUE)));
  await advanceTime(1000);
  release();
  await advanceTime(1000);
  act(() => void runTask(() => giveUp(CLUE)));
  await advanceTime(1000);
  expect(screen.getByText(MAY_BE_DONE)).toBeOnTheScreen();
});
