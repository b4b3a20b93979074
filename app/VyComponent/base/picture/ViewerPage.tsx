import { Image } from 'expo-image';
import { useMemo, useRef } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { pictureAddress } from './pictureAddress';

interface ViewerPageProps {
  url: string;
  /** Called after a long press on the picture. */
  onHold: () => void;
}

const PAGE = { width: '100%', height: '100%' } as const;

export function ViewerPage({ url, onHold }: ViewerPageProps) {
  const hold = useRef(onHold);
  hold.current = onHold;
  const longPress = useMemo(
    () =>
      Gesture.LongPress()
        .runOnJS(true)
        .onStart(() => hold.current()),
    [],
  );
  return (
    <GestureDetector gesture={longPress}>
      <View style={PAGE}>
        <Image source={{ uri: pictureAddress(url) }} contentFit="contain" style={PAGE} />
      </View>
    </GestureDetector>
  );
}
