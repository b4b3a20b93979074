import { pick } from 'es-toolkit';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import type { MultiOptionSelection } from '@/form/choosers/chosenOptions';
import { OptionSelectModal } from '@/form/choosers/OptionSelectModal';
import type { SheetHandle } from '@/form/choosers/usePopup';
import type { CustomWidgetProps } from '@/form/fields';
import { IconTextButton } from '@/form/IconTextButton';
import { px2dp } from '@/VyComponent/base/metrics';
import { riskCosts } from './costs';
import type { OpportunityValues } from './OpportunityValues';

/** The button that adds optional costs to an opportunity. */
export const AddCosts = observer(function AddCosts({ form }: CustomWidgetProps<undefined>) {
  const popup = useRef<SheetHandle>(null);
  const [choices, setChoices] = useState(0);
  const { costs = [], costCatalog = [] } = form.submitted as OpportunityValues;
  const offered = riskCosts(costCatalog);
  const [added, setAdded] = useState<number>();
  useEffect(() => {
    // Scrolls to the added costs, which are right above this button.
    if (added) form.scrollToField('addCosts');
  }, [added, form]);

  const add = ({ value: ids }: MultiOptionSelection) => {
    setChoices(choices + 1);
    const key = Date.now();
    const chosen = ids
      .flatMap(id => offered.filter(({ costId }) => costId === id))
      .map(cost => ({ ...pick(cost, ['costId', 'costName', 'priceStatus', 'money']), key }));
    const isThere = chosen.some(cost => costs.some(({ costName }) => costName === cost.costName));
    if (isThere) return $toast('不能重复添加');
    if (!chosen.length) return;
    form.change('costs', [...costs, ...chosen]);
    setAdded(key);
  };

  return (
    <>
      <IconTextButton
        text="添加风险费用项"
        style={{ borderRadius: px2dp(8) }}
        onPress={() => (offered.length ? popup.current?.show() : $toast('暂无可选项！'))}
      />
      <OptionSelectModal
        ref={popup}
        data={offered}
        pickerType="multiple"
        maxSize={2}
        // Opens with nothing ticked each time. Costs added before would otherwise be refused as duplicates.
        value={{ value: [], choices }}
        itemKey="costName"
        itemValue="costId"
        onPress={choice => add(choice as MultiOptionSelection)}
      />
    </>
  );
});
