import { MapType, MapView, type MapViewRef, Marker } from 'expo-gaode-map';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { startAmap } from './amap';
import type { Position } from './phoneLocation';

export interface MapCamera {
  target: Position;
  /** From 3, the continents, to 20, the houses. */
  zoom: number;
}

export interface MapCanvasHandle {
  moveTo: (camera: MapCamera) => void;
}

export interface MapCanvasProps {
  ref?: Ref<MapCanvasHandle>;
  /** What the map shows at first. */
  camera: MapCamera;
  marked?: Position;
  /** Stands on the marked point. */
  mark: ReactNode;
  onPress: (point: Position) => void;
  onPressMark: () => void;
  /** The map has found out where the phone is. */
  onLocation: (position: Position) => void;
}

/** The map, filling the space it is given. Without the SDK it is the empty ground. */
export function MapCanvas(props: MapCanvasProps) {
  const [amap] = useState(startAmap);
  if (amap) return <AmapCanvas {...props} />;
  return <View style={styles.ground}>{props.marked && props.mark}</View>;
}

function AmapCanvas({ ref, camera, marked, mark, onPress, onPressMark, onLocation }: MapCanvasProps) {
  const map = useRef<MapViewRef>(null);
  // Once it has loaded, the map goes to its first place, wherever it was moved before.
  const [first, setFirst] = useState(camera);
  useImperativeHandle(ref, () => ({
    moveTo({ target, zoom }) {
      setFirst({ target, zoom });
      map.current?.moveCamera({ target, zoom }, 100).catch(error => $warn('[Map]', error));
    },
  }));
  // An iPhone puts the middle of a mark on the point, not its lower end.
  const [height, setHeight] = useState(0);

  return (
    <MapView
      ref={map}
      style={StyleSheet.absoluteFill}
      mapType={MapType.Navi}
      zoomControlsEnabled={false}
      myLocationEnabled
      initialCameraPosition={first}
      onMapPress={({ nativeEvent }) => onPress(nativeEvent)}
      onLocation={({ nativeEvent }) => onLocation(nativeEvent)}
    >
      {marked && (
        <Marker
          position={marked}
          anchor={LOWER_END}
          centerOffset={{ x: 0, y: -height / 2 }}
          onMarkerPress={onPressMark}
        >
          <View collapsable={false} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
            {mark}
          </View>
        </Marker>
      )}
    </MapView>
  );
}

const LOWER_END = { x: 0.5, y: 1 };

const styles = StyleSheet.create({
  ground: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f3f1ec',
  },
});
