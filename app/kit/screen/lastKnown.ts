/**
 * For what loads beside a record: it fails alone, and then answers as it did last. The screen that shows it keeps it:
 *
 *   const [loadFees] = useState(() => lastKnown(api.common.serviceDeviceFeeList, []));
 */
export function lastKnown<Query extends unknown[], Found>(
  load: (...query: Query) => Promise<Found>,
  fallback: Found,
): (...query: Query) => Promise<Found> {
  let lastResult = fallback;
  return async (...query) => (lastResult = await load(...query).catch(() => lastResult));
}
