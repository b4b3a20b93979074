import { observer } from 'mobx-react-lite';
import { RadioButton } from '@/form/choosers/RadioButton';
import type { OwnWidgetProps } from '@/form/fields';
import { getShowValuationsNeed, getShowValuationSection } from '@/modules/component/valuation/valuationRules';
import type { OpportunityValues } from './OpportunityValues';

/** Leads to the sections of the valuation terms. */
export const SectionChips = observer(function SectionChips({ form }: OwnWidgetProps<undefined>) {
  const { devices } = form.submitted as OpportunityValues;
  const sections = getShowValuationSection(getShowValuationsNeed(devices));
  return (
    <RadioButton
      horizontalScroll
      type="radioButton"
      data={sections}
      defaultValue={sections[0]?.value}
      horizontalProps={{ showsHorizontalScrollIndicator: false }}
      onPress={section => form.show(section as string)}
    />
  );
});
