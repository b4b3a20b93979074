import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { api } from '@/api/api';
import { isRefusal } from '@/api/ApiError';
import { messageOf } from '@/api/messageOf';
import type { FormValues } from '@/form/fields';
import type { FormHandle } from '@/form/FormStore';
import type { QrScanResult } from '@/modules/component/device/deviceLabel';
import { ask } from '@/kit/screen/ask';
import { BarLink } from '@/kit/screen/BarLink';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordChanged } from '@/kit/screen/recordChanges';
import { useParams } from '@/kit/screen/useParams';
import { EventIds } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import { color } from '@/VyComponent/base/theme';
import { bindDevice, checkDevice } from './bindDevice';
import {
  type DeviceInstance,
  deviceRequest,
  type DeviceValues,
  deviceValues,
  deviceNumberText,
  ownerOf,
} from './deviceForm';
import { deviceFields } from './deviceFields';
import { unbindDevice } from './unbindDevice';
import { useWarehouseChoice } from './useWarehouseChoice';

declare module '@/services/screens' {
  interface Screens {
    DeviceInfoEntry: Partial<QrScanResult> & {
      /** The device that already has the label; missing for an unused label. */
      id?: string;
      /** Where the label was scanned. */
      location?: { lat: number; lng: number };
      merchantId?: string;
      merchantName?: string;
      contractSignerPhone?: string;
      contractSignerName?: string;
      /** The device belongs to another merchant, so it can't be edited. */
      onlyView?: boolean;
      /** Where the screen was opened from, for analytics. */
      enterType?: number;
    };
  }
}

const ONLY_VIEW = 5;

/** Binds a label to a device, or edits a device that already has one. */
export function DeviceInfoEntry() {
  const {
    id,
    qrcode,
    boundData,
    location,
    onlyView = false,
    enterType = -1,
    ...params
  } = useParams<'DeviceInfoEntry'>();
  const { merchantId, merchantName, contractSignerName, contractSignerPhone } = params;
  const form = useRef<FormHandle>(null!);
  const { warehouses, addWarehouse } = useWarehouseChoice(form);
  const unbind = () => {
    const { owner }: DeviceValues = form.current.getData();
    void unbindDevice({ id, location, merchantId: merchantId ?? owner?.merchantId });
  };

  useFocusEffect(
    useCallback(() => {
      const from = { enterType: onlyView ? ONLY_VIEW : enterType };
      void Omega.onEvent(EventIds.Device.ope_input_devinfo_sw, from);
    }, [onlyView, enterType]),
  );

  const load = async (): Promise<FormValues> => {
    // For another merchant's device, `merchantName` is the merchant for whom it was scanned, not its owner.
    const owner = ownerOf(boundData, { merchantId, merchantName: onlyView ? undefined : merchantName });
    if (!id) return { owner, qrcodeId: qrcode?.id, locationModel: location };
    try {
      const device = await api.merchantCenter.device.getDeviceInstanceDetail({ id });
      return { ...deviceValues(device), owner: ownerOf(device, owner) };
    } catch (failure) {
      // A user who may not see the device can still go to its owner.
      if (!onlyView || !isRefusal(failure)) throw failure;
      $toast(messageOf(failure));
      return { owner };
    }
  };

  return (
    <FormScreen
      title={id ? '设备信息' : '设备信息录入'}
      titleBar={{
        rightComponent: id && !onlyView && <BarLink title="解除绑定" color={color.red} onPress={unbind} />,
      }}
      form={form}
      id={id}
      load={load}
      fields={deviceFields({ isNew: !id, onlyView, warehouses })}
      pickClickListener={() => void addWarehouse()}
      saveTitle="提交信息"
      footer={onlyView ? () => null : undefined}
      check={checkDevice}
      request={deviceRequest}
      confirm={request =>
        ask({
          title: '确认设备编号信息',
          text: `${deviceNumberText(request)}，请再次确认，提交后将无法修改 。`,
        })
      }
      save={async (device: DeviceInstance & { id: string }) =>
        id ? api.merchantCenter.device.editBindingInstance(device) : bindDevice(device)
      }
      onSaved={bound => {
        if (id) {
          $toast('设备信息已更新');
          return $goBack();
        }
        if (!bound) return;
        recordChanged(bound);
        const signer = { contractSignerName, contractSignerPhone };
        $replace('DeviceBindingResult', { id: bound, locationModel: location, ...signer });
      }}
    />
  );
}
