import { compact, uniq } from 'es-toolkit';
import { where } from '../lists';

afterEach(() => jest.useRealTimers());

// Before and after bills are issued, at the ends of months, and right after midnight.
test.each(['2027-01-04 23:59', '2027-01-05 00:01', '2027-03-01 12:00', '2028-02-29 08:00'])(
  'the samples are consistent when created at %s',
  async now => {
    jest.useFakeTimers({ now: new Date(now) });
    jest.resetModules();
    const model = (await import('./createModel')).createModel();
    const wrong: string[] = [];
    /** Reports the moments if they aren't in this order, or if one is in the future. */
    const inOrder = (what: string, ...moments: (string | undefined)[]) => {
      const known = compact([...moments, `${now}:00`]);
      const isPossible = known.every(
        (moment, index) => (known[index - 1] ?? '').slice(0, moment.length) <= moment,
      );
      if (!isPossible) wrong.push(`${what}: ${known.join(', ')}`);
    };

    const signed = where(model.customerOrders.all, { status: 'COMPLETED_SIGN' });
    const parties = [...model.customers.all, ...model.merchants.all];
    const contracts = [...model.customerContracts.all, ...model.tenantContracts.all];
    for (const order of [...signed, ...model.tenantOrders.all]) {
      const { id, customerId, createTime, signDate } = order;
      const [party] = where(parties, { id: 'merchantId' in order ? order.merchantId : customerId });
      const contract = contracts.find(({ id }) => id === order.contractId);
      inOrder(`order ${id}`, party?.createTime, contract?.createTime, createTime, signDate);
      if (signDate && contract?.status !== 'HAVE_SIGN') wrong.push(`order ${id} has no signed contract`);
    }
    for (const { id, orderId, enter, exit } of model.serviceDevices.all) {
      const [order] = where(signed, { id: orderId });
      const [came, left] = [model.enterConfirmations, model.exitConfirmations].map(({ all }, index) =>
        where(all, { applyId: [enter, exit][index]!.applyId ?? 'none' }).find(
          ({ deviceIds, rejectedReason }) => deviceIds.includes(id) && !rejectedReason,
        ),
      );
      const { createTime } = model.enterApplies.get(enter.applyId);
      inOrder(
        `entry of ${id}`,
        order?.signDate,
        createTime,
        enter.departTime,
        enter.arriveTime,
        came?.createTime,
      );
      inOrder(
        `exit of ${id}`,
        came?.createTime,
        came?.confirmTime,
        left?.createTime,
        left?.confirmTime,
        exit.leaveTime,
      );
    }
    for (const { id, deviceId, workDate, submitTime, checkTime } of model.timesheets.all)
      inOrder(
        `timesheet ${id}`,
        model.serviceDevices.get(deviceId).enter.leaseBeginTime,
        workDate,
        submitTime,
        checkTime,
      );
    for (const { id, month, log } of model.bills.all)
      inOrder(`bill ${id}`, month, ...log.map(({ operatorTime }) => operatorTime).reverse());
    expect(wrong).toEqual([]);

    // Nobody works on two machines at once, or hands in two timesheets for one day.
    const drivers = model.serviceDevices.all.flatMap(({ operators }) => operators.map(one => one.operatorId));
    const days = model.timesheets.all.map(({ operatorId, workDate }) => `${operatorId} ${workDate}`);
    expect([uniq(drivers), uniq(days)]).toEqual([drivers, days]);
  },
);
