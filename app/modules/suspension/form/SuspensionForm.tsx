import { omit } from 'es-toolkit';
import { type RefObject, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { toList } from '@/api/normalizeReply';
import type { SuspensionType } from '@/config/enums/suspensionEnums';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import { useListSelection } from '@/kit/choosing/useListSelection';
import { SelectAllBar } from '@/modules/component/deviceGroups/SelectAllBar';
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
  /** Sent in addition to the form's values. */
  moreFields?: object;
  /** The devices to choose from; missing until they have loaded. */
  groups?: SuspensionDeviceGroup[];
  /** The request that loads the groups. Its state is shown until they are there. */
  request?: { failure?: string; refresh: () => unknown };
  listed: DevicesField;
  /** The devices that the suspension already has, which therefore stay selectable. */
  own?: readonly string[];
  /** The devices that are ticked at first. */
  start?: readonly string[];
  /** Says which devices can be suspended. */
  limit?: string;
  buttonTitle: string;
}

/** The form of a suspension for customers and merchants alike, with the devices to choose below it. */
export function SuspensionForm<Declared extends Fields, Rec extends object, Reply>({
  form,
  type,
  moreFields,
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
    ...moreFields,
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
  // Cancels the form's padding, as the cards have their own.
  devices: { marginHorizontal: px2dp(-8) },
  groups: { gap: px2dp(8) },
});
