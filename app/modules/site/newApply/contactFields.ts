import type { Fields } from '@/form/fieldTypes';

/** The contact on the site when machines arrive or leave. */
export const contactFields = (title: '现场接收人' | '现场交接人') =>
  ({
    firstContactsName: { title, valueType: 'searchInput', required: true, maxLength: 10 },
    firstContactsPhone: {
      title: '联系电话',
      valueType: 'searchInput',
      required: true,
      maxLength: 11,
      keyboardType: 'number-pad',
      rules: [{ type: 'phone' }],
    },
  }) satisfies Fields;
