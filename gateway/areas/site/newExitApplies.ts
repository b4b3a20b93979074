import { sortBy, uniq } from 'es-toolkit';
import type { ExitApplyRequest } from '@/modules/site/records/NewExitApply';
import { Authority } from '@/stores/Authority';
import { type Call, area } from '../../Area';
import { where } from '../../lists';
import { time } from '../../model/clock';
import { refuse, requirePermission, requireFields, requireMobile } from '../../refuse';
import { leagueOrderOf } from '../orders/leagueOrders';
import type { Order } from '../orders/Order';
import { customerOrderOf } from '../orders/orders';
import { suspensionOf } from '../suspensions/suspendedDevices';
import { groupByLine } from './deviceRecord';
import { applyForExit } from './exitWorkflow';
import { orderFacts } from './orderOfSite';
import type { ServiceDevice } from './ServiceDevice';
import { leagueContacts } from './siteContacts';

const rentedDevices = ({ model }: Call, { id: orderId }: Order) =>
  where(model.serviceDevices.all, { orderId, status: 'RENTING' });

/** The fields that applications of customers and of joint ventures have in common. */
function preInfo(call: Call, order: Order) {
  const { customerName, customerCode, customerOrderCode } = orderFacts(call, order.id);
  const { valuation } = call.model.opportunities.get(order.opportunityId);
  return { customerOrderId: order.id, customerName, customerCode, customerOrderCode, valuation };
}

type Terms = Omit<ExitApplyRequest, 'serviceDeviceIds' | 'customerOrderId'>;

function apply(call: Call, order: Order, form: Terms, devices: ServiceDevice[]): void {
  const { deliveryAddress, firstContactsName, firstContactsPhone, preLeaseEndTime, preLeaveTime } = form;
  requireFields(form, {
    firstContactsName: '现场交接人',
    firstContactsPhone: '联系电话',
    preLeaseEndTime: '计划退租时间',
    preLeaveTime: '计划离场时间',
  });
  requireMobile(firstContactsPhone, '联系电话');
  if (preLeaveTime < preLeaseEndTime) refuse('计划离场时间不可早于计划退租时间');
  const fields = {
    deliveryAddress,
    firstContactsName,
    firstContactsPhone,
    preLeaseEndTime,
    preLeaveTime,
    orderId: order.id,
    creatorId: call.user.id,
    createTime: time(),
  };
  applyForExit(call.model, fields, devices);
}

/** New exit applications for machines on rent. */
export const newExitApplies = area({
  title: '发起退场',
  handlers: {
    'exit.exitPreApplyInfo': (call, { customerOrderId }) => {
      const { model } = call;
      const order = customerOrderOf(call, customerOrderId);
      return {
        ...preInfo(call, order),
        deliveryAddress: orderFacts(call, order.id).projectAddr,
        applyDevices: groupByLine(model, rentedDevices(call, order)).map(group => ({
          ...group,
          devices: group.devices.map(device => ({
            ...device,
            suspensionDevice: suspensionOf(model, device.serviceDeviceId).suspensionDevice,
          })),
        })),
      };
    },
    'exit.exitApplyLaunch': (call, { customerOrderId, serviceDeviceIds, ...form }) => {
      requirePermission(call.user, Authority.exitApply.exitApply);
      const devices = uniq(serviceDeviceIds).map(id => call.model.serviceDevices.get(id));
      apply(call, customerOrderOf(call, customerOrderId), form, devices);
    },

    'exit.leagueExitPreApplyInfo': (call, { customerOrderId }) => {
      const { model } = call;
      const order = leagueOrderOf(call, customerOrderId);
      const { projectAddr, projectName } = orderFacts(call, order.id);
      const [part] = where(model.subletOrders.all, { opportunityId: order.opportunityId });
      return {
        ...preInfo(call, order),
        projectAddr: { ...projectAddr, detailedAddress: projectAddr.address },
        projectId: model.opportunities.get(order.opportunityId).projectId,
        projectName,
        merchantId: part?.merchantId ?? '',
        contactsList: leagueContacts(model, order.id),
        applyDevices: groupByLine(model, rentedDevices(call, order)).map(group => ({
          subletId: group.id,
          deviceName: group.deviceName,
          customerSellItemName: group.deviceName,
          tags: group.deviceLeasingTags,
          maxCount: group.devices.length,
          leasingModel: group.leasingModel,
        })),
      };
    },
    // The request says only how many machines leave. Those that came first leave first.
    'exit.leagueExitApplyLaunch': (call, { customerOrderId, releaseTime, exitSiteTime, ...form }) => {
      requirePermission(call.user, Authority.leagueEnterApply.exitApply);
      const order = leagueOrderOf(call, customerOrderId);
      const devices = form.customerOrderDeviceRequirements.flatMap(({ subletId, count, ...item }) => {
        const own = sortBy(where(rentedDevices(call, order), { subletId }), [
          ({ enter }) => enter.arriveTime ?? '',
        ]);
        if (!(Number(count) >= 1 && Number(count) <= own.length))
          refuse(`${item.customerSellItemName}可退场${own.length}台，请核对`);
        return own.slice(0, Number(count));
      });
      apply(call, order, { ...form, preLeaseEndTime: releaseTime, preLeaveTime: exitSiteTime }, devices);
    },
  },
});
