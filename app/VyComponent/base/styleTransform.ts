import { isEqual, isPlainObject } from 'es-toolkit';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { px2dp } from './metrics';
import { color, FontSize, type ThemeColor, type ThemeFontSize } from './theme';

const COLOR_KEYS = [
  'color',
  'backgroundColor',
  'borderColor',
  'borderLeftColor',
  'borderBottomColor',
  'borderRightColor',
  'borderTopColor',
  'tintColor',
] as const;

type ColorKey = (typeof COLOR_KEYS)[number];
type Px = `${number}px`;
type Named<Style> = {
  [Key in keyof Style]?: Key extends ColorKey
    ? Style[Key] | ThemeColor
    : Key extends 'fontSize'
      ? Style[Key] | ThemeFontSize | Px
      : [Extract<Style[Key], number>] extends [never]
        ? Style[Key]
        : Style[Key] | Px;
};

/** A style that may also use theme colour names, theme font-size names and lengths such as "12px". */
export type VyStyle<Style = ViewStyle> = Named<Style> | StyleProp<Style>;
export type VyTextStyle = VyStyle<TextStyle>;
export type VyImageStyle = VyStyle<ImageStyle>;

type Record_ = Record<string, unknown>;

/** The theme colour with this name. Other colours are returned unchanged. */
export function returnColor(value = ''): string | undefined {
  return /#|rgb/.test(value) ? value : color[value as ThemeColor];
}

export function returnColorStyle<Style extends object>(style: Style): Style {
  const colors = COLOR_KEYS.filter(key => (style as Record_)[key]).map(key => [
    key,
    returnColor(String((style as Record_)[key])),
  ]);
  return { ...style, ...(Object.fromEntries(colors) as Partial<Style>) };
}

export function returnFontSize<Value>(value: Value): Value | number {
  return FontSize[value as ThemeFontSize] || value;
}

/** Converts "12px" to a length on this phone, in nested values too. Leaves out undefined members. */
function scale(value: unknown): unknown {
  if (typeof value === 'string') return /^[\d.]+px$/.test(value) ? px2dp(parseFloat(value)) : value;
  if (Array.isArray(value)) return value.map(scale);
  if (!isPlainObject(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, member]) => member !== undefined)
      .map(([key, member]) => [key, scale(member)]),
  );
}

function transform(style: object): unknown {
  const { fontSize } = style as Record_;
  return scale(returnColorStyle(fontSize ? { ...style, fontSize: returnFontSize(fontSize) } : style));
}

/**
 * Caches the result for each style, as most styles are constants. A style that needs no change stays the same object,
 * so that browsers can use the CSS class that was generated for it.
 */
function cachedByStyle(work: (style: object) => unknown) {
  const results = new WeakMap<object, unknown>();
  return (style: unknown): unknown => {
    if (!style || typeof style !== 'object') return style;
    if (!results.has(style)) {
      const result = work(style);
      results.set(style, isEqual(result, style) ? style : result);
    }
    return results.get(style);
  };
}

const transformed = cachedByStyle(transform);
const scaled = cachedByStyle(scale);

/** Converts theme names and "px" lengths to a plain style. In an array of styles, only the lengths are converted. */
export function StyleTransformDp<Style>(style: VyStyle<Style> = NO_STYLE): StyleProp<Style> {
  return (Array.isArray(style) ? style.map(scaled) : transformed(style)) as StyleProp<Style>;
}

const NO_STYLE = {};

export const typeDetect = (value: string | number) => (typeof value === 'string' ? value : px2dp(value));

/** Lightens a hexadecimal colour, or darkens it if the amount is negative. */
export function LightenDarkenColor(colour: string, amount: number): string {
  if (!colour) return '';
  const hash = colour.startsWith('#') ? '#' : '';
  const channels = parseInt(colour.slice(hash.length), 16);
  const moved = [16, 8, 0].map(shift => {
    const channel = Math.min(255, Math.max(0, ((channels >> shift) & 255) + amount));
    return channel.toString(16).padStart(2, '0');
  });
  return hash + moved.join('');
}

/** Deep equality. Lists compare every text at each render, so identical members skip the slower comparison. */
function isDeepEqual(previous: object, next: object): boolean {
  const members = Object.entries(next);
  return (
    members.length === Object.keys(previous).length &&
    members.every(([name, value]) => {
      const before = (previous as Record_)[name];
      return Object.is(before, value) || isEqual(before, value);
    })
  );
}

type WithChildren = { children?: unknown };

/** For `memo`: true if the children are the same and all other properties are equal. */
export const ViewPropsEqual = (previous: WithChildren, next: WithChildren) =>
  previous.children === next.children && isDeepEqual(previous, next);

export const VyTextPropsEqual = isDeepEqual;
