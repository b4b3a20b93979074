import { useRoute } from '@react-navigation/native';
import { omit } from 'es-toolkit';
import type { ScreenName, Screens } from '@/services/screens';

/** Whether the value is an array, if `known` is one; otherwise, whether it is a key of the table `known`. */
const isKnown = (value: unknown, known: object) =>
  Array.isArray(known) ? Array.isArray(value) : Object.hasOwn(known, value as string);

/**
 * The parameters that the screen was opened with. A notification or link may leave out any of them, or send anything.
 * Where a wrong value would crash the screen, pass the values that it knows: all others are dropped.
 *
 *   const { type = 'CUSTOMER', devices = [] } = useParams<'VisitList'>({ type: visitKinds, devices: [] });
 */
export function useParams<Name extends ScreenName>(
  known: Partial<Record<keyof NonNullable<Screens[Name]>, object>> = {},
) {
  const params = (useRoute().params ?? {}) as Partial<NonNullable<Screens[Name]>>;
  const names = Object.keys(known) as (keyof typeof known)[];
  const invalidNames = names.filter(
    name => params[name] !== undefined && !isKnown(params[name], known[name]!),
  );
  return invalidNames.length > 0 ? (omit(params, invalidNames) as typeof params) : params;
}
