import { observer } from 'mobx-react-lite';
import type { ColorValue } from 'react-native';
import { permitted } from '@/stores/permitted';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface BarLinkProps {
  title: string;
  /** The permission it takes. */
  code?: string;
  color?: ColorValue;
  onPress: () => unknown;
}

/** An action that stands in the title bar in words, as its `rightComponent`. */
export const BarLink = observer(function BarLink({ title, code, color = '#333', onPress }: BarLinkProps) {
  if (!permitted([{ code }]).length) return null;
  return (
    <VyTouch onPress={() => void onPress()}>
      <VyText selectable={false} style={{ color }}>
        {title}
      </VyText>
    </VyTouch>
  );
});
