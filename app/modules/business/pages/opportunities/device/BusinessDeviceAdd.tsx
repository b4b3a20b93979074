import { useEffect, useRef } from 'react';
import type { FormHandle } from '@/form/FormStore';
import { ask } from '@/kit/screen/ask';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import { deviceStore } from '@/stores/deviceStore';
import type { DeviceDemand, DemandValues } from './DeviceDemand';
import { deviceForm } from './deviceForm';
import type { RatesOf } from './deviceRules';
import { deviceFormValues, deviceFromForm, NEW_DEVICE, typedPrices } from './deviceFormValues';
import { devicesSharingPreference } from './freightPreference';
import { correction, dailyPricesFor } from './monthlyTerms';
import { parametersOfCategory } from './parametersOfCategory';
import { agreedMinimum, PRICES, suggestedMinimum } from './prices';

declare module '@/services/screens' {
  interface Screens {
    BusinessDeviceAdd: {
      /** The device to edit. */
      dataSource?: DeviceDemand;
      onSuccess: (device: SavedDevice) => void;
      getTaxRateOptionsForLeasingModel: RatesOf;
      /** Loads the tax rates if they are missing. */
      loadTaxRates?: () => Promise<void>;
      otherDevices: readonly DeviceDemand[];
    };
  }
}

/** A device as the form returns it. `matchDevices` are other devices that take over its choice of 三免两减半. */
export interface SavedDevice extends DeviceDemand {
  matchDevices?: readonly DeviceDemand[];
}

/** The form for a device of an opportunity. It returns the device to the opportunity's form, which saves it. */
export function BusinessDeviceAdd() {
  const params = useParams<'BusinessDeviceAdd'>();
  const {
    dataSource,
    onSuccess,
    getTaxRateOptionsForLeasingModel: ratesOf = () => null,
    loadTaxRates,
    otherDevices = [],
  } = params;
  const form = useRef<FormHandle>(null!);
  const start: DemandValues = dataSource ? deviceFormValues(dataSource) : NEW_DEVICE;
  /** The values that were stored or typed. What the form calculates from them isn't included. */
  const agreed = useRef(start);
  /** The agreed minimum amount. Without one, the amount follows the prices. A stored 0 stands for none. */
  const minimum = useRef(
    dataSource && Number(dataSource.minimumPrice)
      ? agreedMinimum({ ...dataSource, ...typedPrices(dataSource) })
      : undefined,
  );
  useEffect(() => void deviceStore.getHeightWorkDeviceIds(), []);

  // A device may have been saved without parameters because they had failed to load. They are loaded now.
  useEffect(() => {
    const { deviceCategory, deviceParameters } = dataSource ?? {};
    if (!deviceCategory || deviceParameters?.length) return;
    const fillIn = form.current.expectData();
    const showFailure = ({ message }: Error) => {
      // If the user has chosen another category meanwhile, the parameters of this one no longer matter.
      if (!form.current.getData().deviceParameters) form.current.showMessage(message, 'deviceCategory');
    };
    form.current.waitFor(parametersOfCategory.load(deviceCategory).then(fillIn, showFailure));
  }, [dataSource]);

  return (
    <FormScreen
      form={form}
      title={`${dataSource ? '编辑' : '添加'}租赁设备`}
      load={() => Promise.resolve(start)}
      fields={(line: DemandValues) => deviceForm(line, ratesOf, loadTaxRates)}
      onChangeListener={(field, value) => {
        agreed.current = { ...agreed.current, [field]: value };
        const line: DemandValues = form.current.getData();
        // A new minimum time or work has already replaced the amount, by its rule.
        if (field.startsWith('minimum')) minimum.current = agreedMinimum(line);
        else if (field === 'valuationWay' || Object.values(PRICES).some(({ typed }) => typed === field))
          form.current.setData({ minimumPrice: minimum.current ?? suggestedMinimum(line) });
        if (field === 'monthPriceShow') form.current.setData(dailyPricesFor(line, agreed.current));
      }}
      onBlur={field => {
        const wrong = correction(field, form.current.getData());
        if (!wrong) return;
        $toast(wrong.message);
        form.current.setData({ [field]: wrong.value });
      }}
      request={(values: DemandValues) => {
        const device = deviceFromForm(values);
        const matchDevices = devicesSharingPreference(device, otherDevices);
        return matchDevices.length ? { ...device, matchDevices } : device;
      }}
      confirm={confirmPreference}
      save={(device: SavedDevice) => Promise.resolve(onSuccess?.(device))}
      onSaved={() => $goBack()}
    />
  );
}

async function confirmPreference({
  threeOrTwoPreferentialPolicy,
  matchDevices,
}: SavedDevice): Promise<boolean> {
  if (!matchDevices) return true;
  const [is, offers] = threeOrTwoPreferentialPolicy ? ['选择', '提供'] : ['未选择', '不提供'];
  return ask({
    title: `${offers}优惠`,
    text: `${is}三免两减半优惠，所有【${matchDevices[0]?.deviceName ?? '-'}】都将${offers}此优惠，确认后保存。`,
    confirm: '确认并保存',
  });
}
