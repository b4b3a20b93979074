import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

/** Draws why something was refused. */
export const inRed = (text: string) => <VyText style={{ color: color.red }}>{text || '-'}</VyText>;
