import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { WidgetProps } from '../fields';

/** A value that is only shown, in as many lines as it takes. */
export const FormText = ({ value }: WidgetProps<string | number>) => (
  <VyText style={{ flex: 1, color: color.text_secondary }}>{String(value ?? '') || '-'}</VyText>
);
