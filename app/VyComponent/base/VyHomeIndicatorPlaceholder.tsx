import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleTransformDp } from './styleTransform';
import { VyView, type VyViewProps } from './VyView';

interface VyHomeIndicatorPlaceholderProps extends VyViewProps {
  /** The minimum height, for phones without a home indicator. */
  height?: number;
}

const WHITE = { backgroundColor: 'white' } as const;

/** A spacer below bottom bars and at the end of lists, as high as the phone's home indicator. */
export function VyHomeIndicatorPlaceholder({
  height = 0,
  style = WHITE,
  ...rest
}: VyHomeIndicatorPlaceholderProps) {
  const { bottom } = useSafeAreaInsets();
  return <VyView {...rest} style={[{ height: Math.max(bottom, height) }, StyleTransformDp(style)]} />;
}
