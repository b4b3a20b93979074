import type { SideName } from '@/modules/component/party/PARTIES';
import { sumBy } from 'es-toolkit';
import { useRef } from 'react';
import { api } from '@/api/api';
import { toList } from '@/api/normalizeReply';
import { EXIT_DEVICE_STATUS } from '@/config/enums/exitEnums';
import { optionFilter } from '@/kit/filters/optionFilter';
import type { FulfillmentRecord } from '@/modules/component/order/fulfillment';
import { FulfillmentCard } from '@/modules/component/order/FulfillmentCard';
import { ListPage } from '@/kit/screen/ListPage';

interface DevicesOfOrderProps {
  id: string;
  side: SideName;
  tenantId?: string;
  /** Whether it is the order of a joint venture. */
  league?: boolean;
  /** Machines that were loaded before. The list shows them first, without loading. */
  loaded?: FulfillmentRecord[];
}

/** Loads the machines of an order, in groups. */
export const devicesOf = async (side: SideName, id: string, deviceServiceStatusEnum?: string) =>
  toList(
    side === 'customer'
      ? await api.order.fulfillmentList({ customerOrderId: id, deviceServiceStatusEnum })
      : await api.order.fulfillmentTenantList({ tenantOrderId: id, deviceServiceStatusEnum }),
  );

const filters = [optionFilter('deviceServiceStatusEnum', '设备状态', EXIT_DEVICE_STATUS)];

/** Lists the machines of an order, with the state of each. */
export function DevicesOfOrder({ id, side, tenantId, league, loaded }: DevicesOfOrderProps) {
  const first = useRef(loaded);
  const operators = league ? 'LeagueFulfillmentSelectOperater' : 'FulfillmentSelectOperater';
  // The rows are groups, but the total counts machines.
  const load = async ({ deviceServiceStatusEnum }: { deviceServiceStatusEnum?: string }) => {
    const records = first.current ?? (await devicesOf(side, id, deviceServiceStatusEnum));
    first.current = undefined;
    const totalElements = sumBy(records, ({ serviceDeviceList }) => serviceDeviceList?.length ?? 0);
    return { records, totalPages: 1, totalElements };
  };
  return (
    <ListPage
      focusRefresh
      load={load}
      filters={filters}
      showsZeroTotal
      totalTitle="台设备"
      card={group => (
        <FulfillmentCard
          dataSource={group}
          orderType={side}
          tenantId={tenantId}
          orderId={league ? undefined : id}
          onPress={({ serviceDeviceId }) => $navigate(operators, { tenantId, serviceDeviceId })}
        />
      )}
    />
  );
}
