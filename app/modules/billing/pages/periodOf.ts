interface Period {
  billStartDate?: string;
  billEndDate?: string;
}

/** The first and last day that a bill covers. */
export const periodOf = ({ billStartDate, billEndDate }: Period, until = ' 至 ') =>
  billStartDate && `${billStartDate}${until}${billEndDate || '-'}`;
