import { MapType, MapView, type MapViewRef, Marker } from 'expo-gaode-map';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { startAmap } from './amap';
import type { Position } from './phoneLocation';

export interface MapCamera {
  target: Position;
  /** From 3 (continents) to 20 (houses). */
  zoom: number;
}

export interface MapCanvasHandle {
  moveTo: (camera: MapCamera) => void;
}

export interface MapCanvasProps {
  ref?: Ref<MapCanvasHandle>;
  /** The initial view. */
  camera: MapCamera;
  marked?: Position;
  /** Shown on the marked point, which its lower end touches. */
  mark: ReactNode;
  onPress: (point: Position) => void;
  onPressMark: () => void;
  /** Called when the map has located the phone. */
  onLocation: (position: Position) => void;
}

/** A map that fills its parent view. If the map SDK can't start, it only shows the mark. */
export function MapCanvas(props: MapCanvasProps) {
  const [amap] = useState(startAmap);
  if (amap) return <AmapCanvas {...props} />;
  return <View style={styles.ground}>{props.marked && props.mark}</View>;
}

function AmapCanvas({ ref, camera, marked, mark, onPress, onPressMark, onLocation }: MapCanvasProps) {
  const map = useRef<MapViewRef>(null);
  // When it has loaded, the map jumps to its initial position, even if it was moved before. So each move updates that.
  const [first, setFirst] = useState(camera);
  useImperativeHandle(ref, () => ({
    moveTo({ target, zoom }) {
      setFirst({ target, zoom });
      map.current?.moveCamera({ target, zoom }, 100).catch(error => $warn('[Map]', error));
    },
  }));
  // iPhones put the centre of a marker on its point. The offset puts its lower end there.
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
