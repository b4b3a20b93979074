interface DeviceLine {
  leasingModel?: string | null;
  valuationWay?: string | null;
  valuationWayCode?: string | null;
}

/** A monthly rent also needs a second way of valuation. It depends on whether machine operators are included. */
const WITH_MONTH: Record<string, string> = { WET_LEASE: 'MACHINE_TEAM', DRY_LEASE: 'DAY' };

/** The ways of valuation that must be shown for these devices, as a record of flags. */
export function getNeedShowValuationModel(devices?: (DeviceLine | null)[] | null): Record<string, true> {
  const ways = (devices ?? []).flatMap(device => {
    const way = device?.valuationWay || device?.valuationWayCode;
    const further = way === 'MONTH' && WITH_MONTH[device?.leasingModel ?? ''];
    return [way, further].filter(Boolean) as string[];
  });
  return Object.fromEntries(ways.map(way => [way, true]));
}
