/*
 * Renders two small forms with map fields: one starts without a value, the other gets an address
 * title with coordinates as its default, to show a place that is already filled in.
 */
import { Form } from '@/form/Form';
import type { Fields } from '@/form/fieldTypes';
import { Sample } from '../Sample';

const places = {
  visited: { valueType: 'location' },
  site: { title: '详细地址', valueType: 'map', required: true },
} satisfies Fields;

const stored = {
  site: {
    title: '详细地址',
    valueType: 'map',
    defaultValue: { addressTitle: '世纪大道100号', latitude: 31.235, longitude: 121.505 },
  },
} satisfies Fields;

export const Maps = () => (
  <>
    <Sample name="定位">
      <Form fields={places} />
    </Sample>
    <Sample name="已有地址">
      <Form fields={stored} />
    </Sample>
  </>
);
