/**
 * Wraps a request whose failure must not fail the others on its screen: it then returns its last result, or `fallback`.
 * Each screen creates its own:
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
