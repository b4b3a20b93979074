import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card, CardSection } from './Card';
import { LabelValue, type LabelValueLayout } from './LabelValue';
import { Node } from './Node';

interface LabelValueCardProps extends LabelValueLayout, ComponentProps<typeof Card> {
  /** The labels have to be unique, because they are used as keys. */
  data: readonly { label: string; value?: ReactNode }[];
  header?: ReactNode;
  footer?: ReactNode;
}

export const LabelValueCard = ({
  data,
  header,
  footer,
  horizontal = true,
  labelWidth = 114,
  labelStyle,
  valueStyle,
  ...card
}: LabelValueCardProps) => (
  <Card {...card}>
    <CardSection style={styles.rows}>
      {header && <Node>{header}</Node>}
      {data.map(row => (
        <LabelValue key={row.label} {...row} {...{ horizontal, labelWidth, labelStyle, valueStyle }} />
      ))}
      {footer && <Node>{footer}</Node>}
    </CardSection>
  </Card>
);

const styles = StyleSheet.create({ rows: { gap: 10 } });
