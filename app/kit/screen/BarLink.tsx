import { observer } from 'mobx-react-lite';
import type { ColorValue } from 'react-native';
import { permitted } from '@/stores/permitted';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface BarLinkProps {
  title: string;
  /** The permission that the user needs. */
  code?: string;
  color?: ColorValue;
  onPress: () => unknown;
}

/** A text button for the title bar. Pass it as `rightComponent`. */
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
