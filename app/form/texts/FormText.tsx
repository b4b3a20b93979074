import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { WidgetProps } from '../fields';

/** A read-only value, in as many lines as it needs. */
export const FormText = ({ value }: WidgetProps<string | number>) => (
  <VyText style={{ flex: 1, color: color.text_secondary }}>{String(value ?? '') || '-'}</VyText>
);
