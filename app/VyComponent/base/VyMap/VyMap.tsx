import { type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MapCanvas, type MapCanvasHandle, type MapCamera } from '@/platform/MapCanvas';
import type { Position } from '@/platform/phoneLocation';
import { getLocationPermission } from '@/services/places/location';
import type { Point } from '@/services/places/mapServices';
import { MapMark } from './MapMark';
import { toPosition } from './toPosition';

export interface VyMapHandle {
  /** Moves the map and its mark to a point. */
  locationChange: (point: Point) => void;
}

interface VyMapProps {
  ref?: Ref<VyMapHandle>;
  /** The marked point, in the middle of the map. */
  region?: Partial<Point>;
  /** What the map shows while nothing is marked. */
  initialCameraPosition?: MapCamera;
  styles?: StyleProp<ViewStyle>;
  onPress?: (point: Position) => void;
  /** Called when the map has located the phone. */
  onLocation?: (position: Position) => void;
  /** The address shown above the mark. A press on the mark hides it. */
  currentAddressDesc?: string;
}

const CHINA: MapCamera = { target: { latitude: 39.91095, longitude: 116.37296 }, zoom: 8 };
const CLOSE = 18;

const ignore = () => undefined;

/** A map with one mark, which moves to where the user presses. */
export function VyMap({
  ref,
  region,
  initialCameraPosition = CHINA,
  styles: style,
  onPress,
  onLocation = ignore,
  currentAddressDesc,
}: VyMapProps) {
  const canvas = useRef<MapCanvasHandle>(null);
  const [marked, setMarked] = useState<Position>();
  const [tapped, setTapped] = useState<Position>();

  const show = useCallback((point?: Partial<Point>) => {
    const target = toPosition(point);
    if (!target) return;
    setMarked(target);
    canvas.current?.moveTo({ target, zoom: CLOSE });
  }, []);
  useImperativeHandle(ref, () => ({ locationChange: show }), [show]);

  useEffect(() => void getLocationPermission(), []);

  const { latitude, longitude } = region ?? {};
  useEffect(() => show({ latitude, longitude }), [show, latitude, longitude]);

  const isHidden = marked?.latitude === tapped?.latitude || marked?.longitude === tapped?.longitude;
  return (
    <View style={[styles.map, style]}>
      <MapCanvas
        ref={canvas}
        camera={initialCameraPosition}
        marked={marked}
        mark={<MapMark text={isHidden ? undefined : currentAddressDesc} />}
        onPress={point => {
          onPress?.(point);
          show(point);
        }}
        onPressMark={() => setTapped(marked)}
        onLocation={onLocation}
      />
    </View>
  );
}

const styles = StyleSheet.create({ map: { width: '100%', height: 300, overflow: 'hidden' } });
