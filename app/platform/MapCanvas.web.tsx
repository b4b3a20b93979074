import {
  type CSSProperties,
  type PointerEvent,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type WheelEvent,
} from 'react';
import { drawStreets } from './drawnMap/drawStreets';
import { pan, type Pixel, toPixel, positionOf } from './drawnMap/mercator';
import type { MapCanvasProps } from './MapCanvas';
import type { Position } from './phoneLocation';
import { phoneLocation } from './phoneLocation.web';

/** A pointer that moves by more than this many pixels drags the map. Otherwise it counts as a press. */
const DRAG = 5;

/** Shows a made-up town at the real coordinates. It can be dragged, zoomed with the mouse wheel, and pressed. */
export function MapCanvas({
  ref,
  camera: first,
  marked,
  mark,
  onPress,
  onPressMark,
  onLocation,
}: MapCanvasProps) {
  const [camera, setCamera] = useState(first);
  const [size, setSize] = useState<Pixel>({ x: 0, y: 0 });
  const canvas = useRef<HTMLCanvasElement>(null);
  const drag = useRef<{ last: Pixel; moved: number }>(undefined);
  useImperativeHandle(ref, () => ({ moveTo: setCamera }));

  useLayoutEffect(() => {
    const box = canvas.current?.parentElement;
    if (!box) return;
    const measure = () => setSize({ x: box.clientWidth, y: box.clientHeight });
    measure();
    window.addEventListener('resize', measure);
    return () => window.removeEventListener('resize', measure);
  }, []);

  useLayoutEffect(() => {
    const context = canvas.current?.getContext('2d');
    if (!context) return;
    context.setTransform(devicePixelRatio, 0, 0, devicePixelRatio, 0, 0);
    drawStreets(context, camera, size);
  }, [camera, size]);

  const located = useRef(onLocation);
  located.current = onLocation;
  useEffect(() => {
    const locate = async () => {
      if (!(await phoneLocation.requestPermission())) return;
      // `watchPosition` doesn't work here: while the phone lies still, browsers report nothing to a second watch.
      const position = await phoneLocation.mapPosition();
      located.current(position);
    };
    locate().catch(error => $warn('[Location]', error));
  }, []);

  /** The distance of a point from the middle of the map, in pixels. */
  const offsetOf = (point: Position): Pixel => {
    const [at, middle] = [toPixel(point, camera.zoom), toPixel(camera.target, camera.zoom)];
    return { x: at.x - middle.x, y: at.y - middle.y };
  };

  const begin = (event: PointerEvent) => {
    event.currentTarget.setPointerCapture(event.pointerId);
    drag.current = { last: { x: event.clientX, y: event.clientY }, moved: 0 };
  };
  const move = ({ clientX, clientY }: PointerEvent) => {
    if (!drag.current) return;
    const { last } = drag.current;
    const by = { x: clientX - last.x, y: clientY - last.y };
    drag.current = { last: { x: clientX, y: clientY }, moved: drag.current.moved + Math.hypot(by.x, by.y) };
    if (drag.current.moved > DRAG) setCamera(shown => pan(shown, by));
  };
  const end = ({ clientX, clientY, currentTarget }: PointerEvent) => {
    const isPress = drag.current && drag.current.moved <= DRAG;
    drag.current = undefined;
    if (!isPress) return;
    const box = currentTarget.getBoundingClientRect();
    const middle = toPixel(camera.target, camera.zoom);
    const x = middle.x + clientX - box.left - size.x / 2;
    const y = middle.y + clientY - box.top - size.y / 2;
    onPress(positionOf({ x, y }, camera.zoom));
  };
  const zoom = ({ deltaY }: WheelEvent) =>
    setCamera(shown => ({ ...shown, zoom: Math.min(20, Math.max(3, shown.zoom - Math.sign(deltaY) / 4)) }));

  const place = marked && offsetOf(marked);
  return (
    <div style={FILL}>
      <canvas
        ref={canvas}
        aria-label="地图"
        width={size.x * devicePixelRatio}
        height={size.y * devicePixelRatio}
        style={CANVAS}
        onPointerDown={begin}
        onPointerMove={move}
        onPointerUp={end}
        onWheel={zoom}
      />
      {place && (
        <div
          style={{ ...MARK, transform: `translate(calc(${place.x}px - 50%), calc(${place.y}px - 100%))` }}
          onClick={onPressMark}
        >
          {mark}
        </div>
      )}
    </div>
  );
}

const FILL: CSSProperties = { position: 'absolute', inset: 0, overflow: 'hidden' };
const CANVAS: CSSProperties = { width: '100%', height: '100%', touchAction: 'none', cursor: 'pointer' };
const MARK: CSSProperties = { position: 'absolute', left: '50%', top: '50%', width: 'max-content' };
