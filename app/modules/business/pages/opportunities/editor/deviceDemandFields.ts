import type { FieldsOf } from '@/form/fieldTypes';
import { checkLines } from './deviceLines';
import { BusinessDeviceNeeds } from './BusinessDeviceNeeds';
import type { DeviceLine, OpportunityValues } from './OpportunityValues';
import { updateTotal } from './updateTotal';

/** The machines that the customer wants. */
export const deviceDemandFields: FieldsOf<OpportunityValues> = {
  devices: {
    valueType: 'custom',
    content: BusinessDeviceNeeds,
    sets: updateTotal,
    rules: [{ validator: (lines, _config, _values, options) => checkLines(lines as DeviceLine[], options) }],
  },
};
