import { VyText } from '@/VyComponent/base/VyText';
import type { WidgetProps } from '../fields';

/** A value that is only shown. */
export const FormText = ({ value }: WidgetProps<string | number>) => (
  <VyText style={{ flex: 1 }}>{value}</VyText>
);
