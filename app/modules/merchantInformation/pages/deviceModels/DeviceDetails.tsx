import { api } from '@/api/api';
import { deleteDeviceModel } from '@/modules/component/device/deleteDeviceModel';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import type { Action } from '@/kit/screen/Action';
import { ask } from '@/kit/screen/ask';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import type { PageTab } from '@/kit/screen/PageTabs';
import { RecordSections } from '@/kit/screen/RecordSections';
import { recordGone } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { Authority } from '@/stores/Authority';
import { DeviceItemListTab } from './DeviceItemListTab';
import type { DeviceModel, DeviceModelParam } from './DeviceModel';
import { modelProfile } from './modelProfile';

declare module '@/services/screens' {
  interface Screens {
    DeviceDetails: { id: string; tenantId?: string };
  }
}

const { addDeviceDetail, viewDeviceDetail, editDeviceModel, delDeviceModel } = Authority.merchant;

const actions: Action<DeviceModel>[] = [
  {
    name: '添加设备明细',
    icon: 'bubble_add_devices',
    code: addDeviceDetail,
    run: ({ id: deviceId, tenantId }) => $navigate('NewDeviceDetail', { deviceId, tenantId }),
  },
  {
    name: '编辑设备',
    code: editDeviceModel,
    bar: 'main',
    run: ({ id, tenantId, tenantName }) => $replace('NewDeviceModel', { id, tenantId, tenantName }),
  },
  {
    name: '删除',
    code: delDeviceModel,
    bar: 'second',
    run: async ({ id }) => {
      // The button also stands below the single machines, each of which has a button of the same name.
      const text = '将删除整个型号，包括设备明细中的所有设备。';
      if (!(await ask({ title: '确认删除该设备？', text }))) return;
      await runTask(async () => {
        await deleteDeviceModel(id);
        recordGone(id);
        $toast('删除成功！');
        $goBack();
      });
    },
  },
];

const tabs = (device: DeviceModel): PageTab[] => [
  { name: '详细信息', page: <RecordSections sections={modelProfile(device)} /> },
  { name: '设备明细', code: viewDeviceDetail, page: <DeviceItemListTab deviceId={device.id} /> },
];

const paramText = ({ paramName = '', paramVal, unit = '' }: DeviceModelParam) =>
  `${paramName}: ${paramVal == null ? '' : Number(paramVal).toFixed(2)}${unit}`;

/** A merchant's device model, with the machines of that model. */
export const DeviceDetails = () => (
  <DetailScreen
    title="设备详情"
    titleBar={{ optionsIcon: 'option_icon_add_circle' }}
    load={deviceId => api.devices.details({ deviceId })}
    actions={actions}
    header={({ deviceCategory, params = [] }) => (
      <InfoCard
        header={{
          image: 'device_default_icon',
          title: deviceCategory,
          titleNumberOfLines: 2,
          label: params.map(paramText),
          labelColor: 'brown',
          hollow: true,
        }}
      />
    )}
    tabs={tabs}
  />
);
