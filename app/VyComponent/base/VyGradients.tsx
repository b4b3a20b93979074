import { LinearGradient, type LinearGradientPoint } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleTransformDp, type VyStyle } from './styleTransform';

const DIRECTION = {
  row: { start: { x: 0, y: 1 }, end: { x: 1, y: 1 } },
  column: { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } },
} satisfies Record<string, { start: LinearGradientPoint; end: LinearGradientPoint }>;

export type GradientColors = readonly [string, string, ...string[]];

interface VyGradientsProps {
  /** Without colours, only the content is drawn. */
  colors?: GradientColors;
  type?: keyof typeof DIRECTION;
  start?: LinearGradientPoint;
  end?: LinearGradientPoint;
  locations?: readonly [number, number, ...number[]];
  style?: VyStyle;
  children?: ReactNode;
}

/** Draws a gradient behind its content, from left to right by default. */
export function VyGradients({
  colors,
  type,
  start = DIRECTION.row.start,
  end = DIRECTION.row.end,
  locations,
  style,
  children,
}: VyGradientsProps) {
  if (!colors) return children;
  return (
    <LinearGradient
      start={start}
      end={end}
      {...(type && DIRECTION[type])}
      colors={colors}
      locations={locations}
      style={StyleTransformDp(style)}
    >
      {children}
    </LinearGradient>
  );
}
