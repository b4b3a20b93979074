interface Period {
  billStartDate?: string;
  billEndDate?: string;
}

/** The days that a bill is for. */
export const periodOf = ({ billStartDate, billEndDate }: Period, until = ' 至 ') =>
  billStartDate && `${billStartDate}${until}${billEndDate || '-'}`;
