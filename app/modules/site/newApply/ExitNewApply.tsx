import { useRef } from 'react';
import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import type { ItemId } from '@/kit/choosing/listSelection';
import { SelectAllBar } from '@/modules/component/deviceGroups/SelectAllBar';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import type { SiteAddress } from '@/modules/component/siteRecord/siteRows';
import type { ExitPreApplyInfo } from '../records/NewExitApply';
import { FieldWarnTip } from '../FieldWarnTip';
import { DevicesToLeave, exitSelection } from './DevicesToLeave';
import type { ExitNewApplyConfirmParams } from './ExitNewApplyConfirmParams';
import { siteChoice, placeField } from './placeField';

declare module '@/services/screens' {
  interface Screens {
    ExitNewApply: { customerOrderId: string; orderType?: string };
  }
}

const fields = {
  deliveryAddress: {
    ...placeField('装车地址', place => place),
    footer: () => <FieldWarnTip text="请确认装车地址是否正确" />,
  },
  serviceDeviceIds: { valueType: 'custom', content: DevicesToLeave },
} satisfies Fields;

interface Leaving {
  orderData: ExitPreApplyInfo;
  deliveryAddress?: SiteAddress;
  serviceDeviceIds?: readonly ItemId[];
}

/** The chosen devices, grouped by model for the second step. */
const linesOf = ({ orderData, serviceDeviceIds = [] }: Leaving) =>
  (orderData.applyDevices ?? [])
    .map(group => ({
      name: group.deviceName,
      tags: group.deviceLeasingTags,
      leasingModel: group.leasingModel,
      serviceDeviceIds: (group.devices ?? [])
        .map(({ serviceDeviceId }) => serviceDeviceId)
        .filter(id => serviceDeviceIds.includes(id)),
    }))
    .map(line => ({ ...line, count: line.serviceDeviceIds.length }));

/** The first step of an exit application: the user ticks the devices of an order that are to leave its site. */
export function ExitNewApply() {
  const { customerOrderId = '', orderType } = useParams<'ExitNewApply'>();
  const form = useRef<FormHandle>(null!);
  return (
    <FormScreen
      title="选择装车地址与设备"
      form={form}
      load={() => api.exit.exitPreApplyInfo({ customerOrderId })}
      fill={orderData => ({ deliveryAddress: siteChoice(orderData.deliveryAddress), orderData })}
      fields={fields}
      request={(values: Partial<Leaving>) => {
        const leaving = values as Leaving;
        return {
          customerOrderId,
          orderType,
          orderData: leaving.orderData,
          deliveryAddress: leaving.deliveryAddress,
          devicesList: linesOf(leaving),
          checkedNum: leaving.serviceDeviceIds?.length,
        };
      }}
      save={(machines: ExitNewApplyConfirmParams<ExitPreApplyInfo>) => Promise.resolve(machines)}
      onSaved={machines => $navigate('ExitNewApplyConfirm', machines)}
      footer={(next, values) => {
        const { orderData, serviceDeviceIds = [] } = values as Partial<Leaving>;
        const { chosen, checkboxFor } = exitSelection(orderData ?? {}, serviceDeviceIds, ticked =>
          form.current.setData({ serviceDeviceIds: ticked }),
        );
        return (
          <SelectAllBar
            checkbox={checkboxFor((orderData?.applyDevices ?? []).flatMap(({ devices }) => devices ?? []))}
            count={chosen.length}
            button={{ title: '下一步', disabled: !chosen.length, onPress: () => next() }}
          />
        );
      }}
    />
  );
}
