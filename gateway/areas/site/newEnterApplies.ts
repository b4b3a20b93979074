import dayjs from 'dayjs';
import { sumBy } from 'es-toolkit';
import type { ChosenDevice, EnterApplyRequest, PreApplyDevice } from '@/modules/site/records/NewEnterApply';
import { Authority } from '@/stores/Authority';
import { type Call, area } from '../../Area';
import { where } from '../../lists';
import { time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { refuse, requirePermission, requireFields, requireMobile } from '../../refuse';
import type { Order } from '../orders/Order';
import { requireSigned } from '../orders/entryChecks';
import { leagueOrderRecord } from '../orders/orderRecord';
import { leagueOrderOf } from '../orders/leagueOrders';
import { customerOrderOf } from '../orders/orders';
import { lineOf } from './deviceRecord';
import { applyForMachines } from './enterWorkflow';
import { orderFacts } from './orderOfSite';
import { leagueContacts } from './siteContacts';

/** The lines of an order, including machines that were added to it later. */
function linesOf({ opportunities, subletOrders }: Model, { opportunityId }: Order) {
  const added = where(opportunities.all, { relationBusinessId: opportunityId, statusCode: 'APPROVED' });
  return where(subletOrders.all, { opportunityId: [opportunityId, ...added.map(({ id }) => id)] }).map(
    ({ id, devices: [line = {}] }) => ({ id, line }),
  );
}

const orderedDevices = (model: Model, order: Order): PreApplyDevice[] =>
  linesOf(model, order).map(({ id, line }) => ({
    ...lineOf(model, id),
    customerOrderDeviceId: id,
    num: Number(line.num ?? 0),
    leasingDays: Number(line.leasingDays ?? 1),
  }));

/** How many machines of a line were applied for, whether they have come yet or not. */
const appliedCount = (model: Model, subletId: string) =>
  where(model.awaitedMachines.all, { subletId }).length +
  where(model.serviceDevices.all, { subletId }).filter(({ status }) => status !== 'REFUSE_APPROACH').length;

const FREIGHT = ['3', '5'];
const MAX = { num: 10_000, freight: 10_000_000, name: 10 };

/** The freight for both ways, if the customer pays it. */
function freightOf(model: Model, { opportunityId }: Order): number {
  const { costs } = model.opportunities.get(opportunityId);
  const own = costs.filter(
    ({ costId = '', undertakeObject }) => FREIGHT.includes(costId) && undertakeObject === 'PARTY_B',
  );
  return sumBy(own, ({ money }) => Math.round(Math.max(0, Number(money)) * 100)) / 100;
}

type ApplyForm = Omit<EnterApplyRequest, 'deviceList' | 'customerOrderId'> & { deviceList: ChosenDevice[] };

function readApply({ enterLimitDate }: Model, form: ApplyForm) {
  requireFields(form, {
    deviceList: '进场设备',
    deliveryAddress: '用车地址',
    firstContactsName: '现场接收人',
    firstContactsPhone: '联系电话',
    preEntryTime: '预期进场时间',
    logisticsAmount: '往返运费',
  });
  requireMobile(form.firstContactsPhone, '联系电话');
  if (form.firstContactsName.length > MAX.name) refuse(`现场接收人最多${MAX.name}个字`);
  if (form.preEntryTime < enterLimitDate) refuse(`系统只接受${enterLimitDate}及之后的进场`);
  const freight = String(form.logisticsAmount);
  if (!/^\d+(\.\d{1,2})?$/.test(freight) || Number(freight) > MAX.freight) refuse('往返运费金额有误');
  const lines = form.deviceList.map(({ customerOrderDeviceId: subletId, remarks, ...line }) => {
    const [num, unitValue] = [Number(line.num), Number(line.unitValue)];
    if (!Number.isInteger(num) || num < 1 || num > MAX.num) refuse(`${line.deviceName}申请进场台数有误`);
    if (!(unitValue > 0)) refuse(`${line.deviceName}预计使用时长有误`);
    return { subletId, num, unitValue, remarks };
  });
  const { deliveryAddress, firstContactsName, firstContactsPhone, preEntryTime } = form;
  return {
    deliveryAddress,
    firstContactsName,
    firstContactsPhone,
    preEntryTime,
    lines,
    logisticsAmount: Number(freight),
  };
}

function apply(call: Call, order: Order, form: ApplyForm): string {
  const { model, user } = call;
  requireSigned(order);
  const fields = readApply(model, form);
  const own = linesOf(model, order).map(({ id }) => id);
  if (!fields.lines.every(({ subletId }) => own.includes(subletId))) refuse('设备不属于该订单');
  return applyForMachines(model, { ...fields, orderId: order.id, creatorId: user.id, createTime: time() }).id;
}

/** The app warns of the end of a joint venture's lease this many days before. */
const REMINDER_DAYS = 30;

/** New entry applications for signed orders. */
export const newEnterApplies = area({
  title: '发起进场',
  handlers: {
    'enter.preEnterApply': (call, { customerOrderId }) => {
      const order = customerOrderOf(call, customerOrderId);
      requireSigned(order);
      const { customerName, customerCode, customerOrderCode, projectAddr } = orderFacts(call, order.id);
      return {
        customerName,
        customerCode,
        customerOrderCode,
        deliveryAddress: projectAddr,
        devices: orderedDevices(call.model, order),
        valuation: call.model.opportunities.get(order.opportunityId).valuation,
      };
    },
    'enter.getDefaultLogisticsAmount': (call, { orderId, deliveryAddress, deviceList }) => {
      const order = customerOrderOf(call, orderId);
      const lines = orderedDevices(call.model, order).filter(({ num }) => num);
      return {
        defaultLogisticsAmount: freightOf(call.model, order),
        sameAddress: deliveryAddress?.address === orderFacts(call, orderId).projectAddr.address,
        sameDeviceCount: deviceList.length === lines.length,
        sameDeviceNumber: sumBy(deviceList, ({ num }) => Number(num)) === sumBy(lines, ({ num }) => num),
      };
    },
    'enter.addEnterApply': (call, { customerOrderId, ...form }) => {
      requirePermission(call.user, Authority.enterApply.enterApply);
      return apply(call, customerOrderOf(call, customerOrderId), form);
    },

    'enter.leaguePreEnterApply': (call, { customerOrderId }) => {
      const { model } = call;
      const order = leagueOrderOf(call, customerOrderId);
      const { customerName, customerCode, customerOrderCode, projectAddr } = orderFacts(call, order.id);
      const { expDate } = leagueOrderRecord(call, order);
      const expDateRemainDays = dayjs(expDate).diff(time().slice(0, 10), 'day');
      return {
        customerOrderId,
        customerName,
        customerCode,
        customerOrderCode,
        expDate,
        expDateRemainDays,
        projectAddr: { ...projectAddr, detailedAddress: projectAddr.address },
        expReminder: expDateRemainDays <= REMINDER_DAYS,
        devices: orderedDevices(model, order).map(({ num, ...line }) => ({
          ...line,
          tags: line.deviceLeasingTags,
          orderDeviceNum: num,
          enterNum: appliedCount(model, line.customerOrderDeviceId),
          num: Math.max(0, num - appliedCount(model, line.customerOrderDeviceId)),
        })),
        valuation: model.opportunities.get(order.opportunityId).valuation,
        contactsList: leagueContacts(model, order.id),
      };
    },
    'enter.leagueAddEnterApply': (call, { customerOrderId, ...form }) => {
      const { model } = call;
      requirePermission(call.user, Authority.leagueEnterApply.enterApply);
      const order = leagueOrderOf(call, customerOrderId);
      const lines = orderedDevices(model, order);
      for (const { customerOrderDeviceId: id, deviceName, num } of form.deviceList) {
        const agreed = lines.find(line => line.customerOrderDeviceId === id)?.num ?? 0;
        if (Number(num) > agreed - appliedCount(model, id)) refuse(`${deviceName}超出还可进场的台数`);
      }
      apply(call, order, form);
    },
  },
});
