import { useRef, useState } from 'react';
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

const levels = ['核心客户', '普通客户'].map((label, value) => ({ label, value: String(value) }));
const regions = [
  { id: '1', name: '上海区', users: [{ id: '11', realName: '陈志远' }] },
  { id: '2', name: '杭州区', users: [{ id: '21', realName: '林晓' }] },
];

/** The fields of the second component library. Each hands its value back to its owner. */
export function LibraryFields() {
  const sheet = useRef<PickerModalHandle>(null);
  const [held, setHeld] = useState<Record<string, never>>({ level: '0' as never });
  const take = (name: string) => (value: unknown) => setHeld(all => ({ ...all, [name]: value as never }));
  const takeFiles = (name: string) => (change: { value: unknown }) => take(name)(change.value);
  return (
    <>
      <Sample wide name="Picker, DatePicker, EnterprisePicker, LocationPicker, RegionPicker">
        <Field
          title="客户级别"
          right={<Picker title="客户级别" options={levels} value={held.level} onChange={take('level')} />}
        />
        <Field
          title="客户BD"
          right={
            <Picker
              title="客户BD"
              level={2}
              options={regions}
              childrenKey="users"
              labelKey="name"
              valueKey="id"
              childrenLabelKey="realName"
              childrenValueKey="id"
              value={held.bd}
              onChange={take('bd')}
            />
          }
        />
        <Field
          title="进场日期"
          right={<DatePicker title="进场日期" value={held.day} onChange={take('day')} />}
        />
        <Field
          title="开工时间"
          right={
            <DatePicker
              title="开工时间"
              mode="time"
              format="HH:mm"
              value={held.time}
              onChange={take('time')}
            />
          }
        />
        <Field
          title="所属企业"
          right={<EnterprisePicker title="所属企业" value={held.company} onChange={take('company')} />}
        />
        <Field
          title="工程地址"
          right={<LocationPicker title="工程地址" value={held.place} onChange={take('place')} />}
        />
        <Field
          title="所在城市"
          right={<RegionPicker title="所在城市" value={held.region} onChange={take('region')} />}
        />
        <Field title="不可修改" last right={<Picker disabled options={levels} value="1" />} />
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
        <Uploader maxFiles={2} value={held.papers} onChange={takeFiles('papers')} />
      </Sample>
      <Sample name="ImageUploader">
        <ImageUploader maxFiles={3} value={held.pictures} onChange={takeFiles('pictures')} />
      </Sample>
      <Sample name="IDUploader">
        <IDUploader value={held.card} onChange={takeFiles('card')} />
      </Sample>
    </>
  );
}
