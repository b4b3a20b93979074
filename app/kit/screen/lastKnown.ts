/**
 * For what loads beside a record: it fails alone, and then answers as it did last. The screen that shows it keeps it:
 *
 *   const [loadFees] = useState(() => lastKnown(api.common.serviceDeviceFeeList, []));
 */
export function lastKnown<Query extends unknown[], Found>(
  load: (...query: Query) => Promise<Found>,
  nothing: Found,
): (...query: Query) => Promise<Found> {
  let known = nothing;
  return async (...query) => (known = await load(...query).catch(() => known));
}
