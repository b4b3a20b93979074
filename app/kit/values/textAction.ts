import { clipboard } from '@/platform/clipboard';
import { GEO } from '@/services/places/GEO';
import { TEL } from '@/services/phone/TEL';
import type { PictureName } from '@/VyComponent/common/images/images';
import type { ShownItem } from './ShownItem';
import { valueText } from './valueText';

/** What a press on a text does, and the icon for it. */
interface TextAction {
  icon: PictureName | null;
  run: () => void;
}

async function copy(text: string): Promise<void> {
  if (await clipboard.write(text)) $toast('已复制');
}

/** Returns undefined if a press does nothing, as on a missing text. */
export function textAction(item: ShownItem): TextAction | undefined {
  const text = valueText(item.value);
  const phone = item.telPhone || text;
  const { icon = 'form_icon_right' } = item;
  if (item.type === 'phone' && phone) return { icon: 'form_icon_phone', run: () => TEL(phone) };
  if (!text) return undefined;
  if (item.type === 'location') return { icon: 'form_icon_location', run: () => void GEO(item) };
  if (item.onPress) return { icon, run: item.onPress };
  return item.type === 'clipboard' ? { icon: 'new_copy', run: () => void copy(text) } : undefined;
}
