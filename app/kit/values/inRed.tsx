import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

/** Shows the reason for a refusal. */
export const inRed = (text: string) => <VyText style={{ color: color.red }}>{text || '-'}</VyText>;
