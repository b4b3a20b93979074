import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FormValues, CustomWidgetProps } from '@/form/fields';
import { GradientTitle } from '@/kit/display/GradientTitle';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import type { Sentence } from '@/kit/sentence/sentence';
import { SentenceText } from '@/kit/sentence/SentenceText';
import { px2dp } from '@/VyComponent/base/metrics';
import { cardTypeOf, deviceTerms } from './deviceTerms';
import type { OpportunityValues } from './OpportunityValues';

export interface Rule {
  fields: readonly (keyof OpportunityValues)[];
  words: (first: string, second: string) => Sentence;
}

interface Head {
  title?: string;
  /** The contract's clause for the values of two fields below. */
  rule?: Rule;
  /** Which terms of the devices are shown in this section. */
  devices?: Parameters<typeof cardTypeOf>[0];
}

/** The clause for two fields. While one of them is empty, the clause shows its last value. */
const RuleText = observer(function RuleText({ fields, words, values }: Rule & { values: FormValues }) {
  const agreed = useRef<string[]>([]).current;
  fields.forEach((field, index) => {
    if (values[field]) agreed[index] = values[field] as string;
  });
  const [first = '', second = ''] = agreed;
  return <SentenceText isNote pieces={words(first, second)} />;
});

/** Creates the head of a section of the valuation terms. */
export const valuationHead = ({ title, rule, devices: section }: Head) =>
  observer(function ValuationHead({ form }: CustomWidgetProps<undefined>) {
    const { devices = [] } = form.submitted as OpportunityValues;
    const cards = devices.flatMap(line => {
      const type = section && cardTypeOf(section, line);
      return type ? [{ line, rows: deviceTerms[type](line) }] : [];
    });
    return (
      <View style={styles.head}>
        {!!title && <GradientTitle title={title} />}
        {rule && <RuleText {...rule} values={form.submitted} />}
        {cards.map(({ line, rows }) => (
          <InfoCard key={line.key} horizontalLayout linearTitle={line.deviceName || '--'} content={rows} />
        ))}
      </View>
    );
  });

const styles = StyleSheet.create({ head: { gap: px2dp(8), paddingVertical: px2dp(8) } });
