/*
 * Shows the pickers and uploaders of a component library with working values. All of them share
 * one record in state, keyed by the Chinese title or name of the field. The helpers row and files
 * connect a component to its entry in that record, so a new sample needs no state of its own, only
 * a name not yet used.
 */
import { type ReactNode, useRef, useState } from 'react';
import {
  Button,
  DatePicker,
  EnterprisePicker,
  Field,
  IDUploader,
  ImageUploader,
  LocationPicker,
  Node,
  Picker,
  PickerModal,
  type PickerModalHandle,
  RegionPicker,
  Uploader,
} from '@/app-components';
import { Sample } from '../Sample';

/**
 * The index is turned into a string: '0' is 核心客户 and '1' is 普通客户. The initial value of 客户级别 and
 * the value of the disabled picker rely on this.
 */
const levels = ['核心客户', '普通客户'].map((label, value) => ({ label, value: String(value) }));
/**
 * Describes a tree of two levels whose labels sit under different keys: regions are labelled by
 * name, the people in users by realName. Both levels take id as their value.
 */
const regions = {
  level: 2,
  options: [
    { id: '1', name: '上海区', users: [{ id: '11', realName: '陈志远' }] },
    { id: '2', name: '杭州区', users: [{ id: '21', realName: '林晓' }] },
  ],
  childrenKey: 'users',
  labelKey: 'name',
  valueKey: 'id',
  childrenLabelKey: 'realName',
  childrenValueKey: 'id',
};

/** The props of a picker here: its value is whatever it has last reported. */
interface Owned {
  title: string;
  /**
   * The type never can be assigned to a prop of any type, so the same object fits pickers with
   * different value types. The price is that the compiler does not check the value.
   */
  value: never;
  onChange: (value: unknown) => void;
}

/** The fields of the second component library. */
export function LibraryFields() {
  const sheet = useRef<PickerModalHandle>(null);
  const [values, setValues] = useState<Record<string, unknown>>({ 客户级别: '0' });
  // The updater form merges into the newest record, so two fields that report before the next
  // render do not overwrite each other.
  const setValue = (name: string) => (value: unknown) => setValues(all => ({ ...all, [name]: value }));
  // The title is also the key of the value, so two rows with the same title would show and change
  // the same entry.
  const row = (title: string, picker: (owned: Owned) => ReactNode) => (
    <Field
      title={title}
      right={picker({ title, value: values[title] as never, onChange: setValue(title) })}
    />
  );
  // The uploaders report an object with the value inside, while the pickers report the value
  // itself. This unwraps it, so the record holds plain values for both.
  const files = (name: string) => ({
    value: values[name] as never,
    onChange: (change: { value: unknown }) => setValue(name)(change.value),
  });
  return (
    <>
      <Sample wide name="Picker, DatePicker, EnterprisePicker, LocationPicker, RegionPicker">
        {row('客户级别', owned => (
          <Picker {...owned} options={levels} />
        ))}
        {row('客户BD', owned => (
          <Picker {...owned} {...regions} />
        ))}
        {row('进场日期', owned => (
          <DatePicker {...owned} />
        ))}
        {row('开工时间', owned => (
          <DatePicker {...owned} mode="time" format="HH:mm" />
        ))}
        {row('所属企业', owned => (
          <EnterprisePicker {...owned} />
        ))}
        {row('工程地址', owned => (
          <LocationPicker {...owned} />
        ))}
        {row('所在城市', owned => (
          <RegionPicker {...owned} />
        ))}
        <Field title="不可修改" right={<Picker disabled options={levels} value="1" />} />
      </Sample>
      <Sample row name="PickerModal">
        <Button size="sm" onPress={() => sheet.current?.show()}>
          打开
        </Button>
        <PickerModal ref={sheet} label="说明">
          <Node style={{ padding: 24, textAlign: 'center' }}>高度随内容而定</Node>
        </PickerModal>
      </Sample>
      <Sample name="Uploader">
        <Uploader maxFiles={2} {...files('附件')} />
      </Sample>
      <Sample name="ImageUploader">
        <ImageUploader maxFiles={3} {...files('图片')} />
      </Sample>
      <Sample name="IDUploader">
        <IDUploader {...files('身份证')} />
      </Sample>
    </>
  );
}
