import { omit } from 'es-toolkit';
import { type RefObject, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { toList } from '@/api/normalizeReply';
import type { SuspensionType } from '@/config/enums/suspensionEnums';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import { SelectAllBar } from '@/modules/component/deviceGroups/SelectAllBar';
import { useListSelection } from '@/modules/component/deviceGroups/useListSelection';
import { EmptyView } from '@/kit/display/EmptyView';
import { SectionTitle } from '@/kit/display/SectionTitle';
import { FormScreen, type FormScreenProps } from '@/kit/screen/FormScreen';
import { LoadState } from '@/kit/screen/LoadState';
import { px2dp } from '@/VyComponent/base/metrics';
import { type DevicesField, listedDevices, type SuspensionDeviceGroup, tickedText } from '../Suspension';
import { SuspensionDeviceCard } from '../SuspensionDeviceCard';
import { ruleBanner } from './ruleBanner';

interface SuspensionFormProps<Declared extends Fields, Rec extends object, Reply> extends Omit<
  FormScreenProps<Declared, Rec, Reply>,
  'form' | 'header' | 'children' | 'footer' | 'request'
> {
  form: RefObject<FormHandle | null>;
  type: SuspensionType;
  /** Goes out beside what was entered. */
  along?: object;
  /** The devices to choose from, when they are there. */
  groups?: SuspensionDeviceGroup[];
  /** Stands in their place until then. */
  request?: { failure?: string; refresh: () => unknown };
  listed: DevicesField;
  /** Those that the suspension has already: it doesn't keep them from itself. */
  own?: readonly string[];
  /** Those that are chosen from the start. */
  start?: readonly string[];
  /** Which devices there are to choose. */
  limit?: string;
  buttonTitle: string;
}

/** What is entered of a suspension of either side, and the devices that it is about. */
export function SuspensionForm<Declared extends Fields, Rec extends object, Reply>({
  form,
  type,
  along,
  groups,
  request = { refresh: () => undefined },
  listed,
  own = [],
  start,
  limit,
  buttonTitle,
  ...screen
}: SuspensionFormProps<Declared, Rec, Reply>) {
  const devices = groups && listedDevices(groups, listed);
  const ticks = useListSelection({
    items: devices,
    start,
    idOf: device => device.serviceDeviceId,
    isLocked: ({ suspendedInSpring, serviceDeviceId }) =>
      !!suspendedInSpring && !own.includes(serviceDeviceId),
  });
  const { chosen, checkboxFor } = ticks;
  const count = chosen.filter(({ disabled }) => !disabled).length;
  const ticked = groups && tickedText(chosen);
  useEffect(() => {
    if (ticked !== undefined) form.current?.change('ticked', ticked);
  }, [form, ticked]);
  const toRequest = (values: FormValues) => ({
    ...omit(values, ['chosenEnd', 'ticked']),
    ...along,
    type,
    serviceDeviceIds: chosen.map(({ serviceDeviceId }) => serviceDeviceId),
  });
  return (
    <FormScreen<Declared, Rec, Reply>
      {...screen}
      form={form}
      header={ruleBanner(type)}
      request={toRequest}
      footer={save => (
        <SelectAllBar
          checkbox={checkboxFor(devices ?? [])}
          count={count}
          button={{ title: buttonTitle, disabled: !count, onPress: () => save() }}
        />
      )}
    >
      <View style={styles.devices}>
        <SectionTitle title="选择报停设备" desc={limit} />
        {groups ? (
          <View style={styles.groups}>
            {toList<SuspensionDeviceGroup>(groups).map((group, index) => (
              <SuspensionDeviceCard key={index} group={group} listed={listed} ticks={ticks} />
            ))}
            {!devices?.length && <EmptyView tip="暂无可报停的设备" />}
          </View>
        ) : (
          <LoadState request={request} />
        )}
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  // As wide as the page: its cards keep their distance themselves.
  devices: { marginHorizontal: px2dp(-8) },
  groups: { gap: px2dp(8) },
});
