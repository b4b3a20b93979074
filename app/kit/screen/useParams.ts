import { useRoute } from '@react-navigation/native';
import { omit } from 'es-toolkit';
import type { ScreenName, Screens } from '@/services/screens';

/** Whether the value is a list, where that is asked for, or else a key of the table. */
const isKnown = (value: unknown, known: object) =>
  Array.isArray(known) ? Array.isArray(value) : Object.hasOwn(known, value as string);

/**
 * What the screen was opened with. What came from outside the app may lack any of it, or have anything in its place.
 * Where the screen would fail by that, it says what it knows, and all else counts as not given:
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
