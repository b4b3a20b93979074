import { observer } from 'mobx-react-lite';
import { RadioButton } from '@/form/choosers/RadioButton';
import type { CustomWidgetProps } from '@/form/fields';
import { getShowValuationsNeed, getShowValuationSection } from '@/modules/component/valuation/valuationRules';
import type { OpportunityValues } from './OpportunityValues';

/** Scrolls to a section of the valuation terms. */
export const SectionChips = observer(function SectionChips({ form }: CustomWidgetProps<undefined>) {
  const { devices } = form.submitted as OpportunityValues;
  const sections = getShowValuationSection(getShowValuationsNeed(devices));
  return (
    <RadioButton
      horizontalScroll
      type="radioButton"
      data={sections}
      defaultValue={sections[0]?.value}
      horizontalProps={{ showsHorizontalScrollIndicator: false }}
      onPress={section => form.scrollToField(section as string)}
    />
  );
});
