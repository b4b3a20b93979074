import { omitBy } from 'es-toolkit';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OwnWidgetProps } from '@/form/fields';
import { isEmptyValue } from '@/form/validateFormFields';
import { GradientTitle } from '@/modules/component/display/GradientTitle';
import { InfoCard } from '@/modules/component/InfoCard/InfoCard';
import type { Sentence } from '@/modules/component/sentence/sentence';
import { SentenceText } from '@/modules/component/sentence/SentenceText';
import { px2dp } from '@/VyComponent/base/metrics';
import { cardTypeOf, deviceTerms } from './deviceTerms';
import type { OpportunityValues } from './OpportunityValues';

interface Head {
  title?: string;
  /** The rule that the fields below make, in the words of the contract. */
  rule?: (values: OpportunityValues) => Sentence;
  /** The devices whose own terms belong to the section. */
  devices?: Parameters<typeof cardTypeOf>[0];
}

/** Begins a section of the valuation terms. */
export const valuationHead = ({ title, rule, devices: section }: Head) =>
  observer(function ValuationHead({ form }: OwnWidgetProps<undefined>) {
    const values = form.getData() as OpportunityValues;
    // While a field is emptied, the rule reads as it did.
    const agreed = useRef<OpportunityValues>({}).current;
    Object.assign(agreed, omitBy(values, isEmptyValue));
    const cards = (values.devices ?? []).flatMap(line => {
      const type = section && cardTypeOf(section, line);
      return type ? [{ line, rows: deviceTerms[type](line) }] : [];
    });
    return (
      <View style={styles.head}>
        {!!title && <GradientTitle title={title} />}
        {rule && <SentenceText isNote pieces={rule(agreed)} />}
        {cards.map(({ line, rows }) => (
          <InfoCard key={line.key} horizontalLayout linearTitle={line.deviceName || '--'} content={rows} />
        ))}
      </View>
    );
  });

const styles = StyleSheet.create({ head: { gap: px2dp(8), paddingVertical: px2dp(8) } });
