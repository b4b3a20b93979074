import { api } from '@/api/api';
import type { ServiceOperator } from '@/modules/component/operator/DeviceOperator';
import { OperatorPicker } from '@/modules/component/operator/OperatorPicker';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { useParams } from '@/kit/screen/useParams';

interface DeviceToOperate {
  tenantId?: string | null;
  serviceDeviceId?: string;
}

declare module '@/services/screens' {
  interface Screens {
    FulfillmentSelectOperater: DeviceToOperate;
    LeagueFulfillmentSelectOperater: DeviceToOperate;
  }
}

/** Adds machine operators to a machine. The user chooses from those of its merchant who can operate this model. */
export function FulfillmentSelectOperater() {
  const { tenantId, serviceDeviceId } = useParams<'FulfillmentSelectOperater'>();
  const add = (dtoList: readonly ServiceOperator[]) =>
    runTask(async () => {
      await api.order.addServiceOperator({ serviceDeviceId, dtoList });
      $toast('添加成功');
      if (serviceDeviceId) recordChanged(serviceDeviceId);
      $goBack();
    });
  return (
    <OperatorPicker
      load={operatorInfo => api.order.listServiceOperator({ tenantId, serviceDeviceId, operatorInfo })}
      tip="已为您筛选出该商户可操作此型号设备的机手~"
      empty="暂无可操作该型号设备的机手，请联系商户添加~"
      button="增加机手"
      needsPeople
      onPick={add}
    />
  );
}

export const LeagueFulfillmentSelectOperater = FulfillmentSelectOperater;
