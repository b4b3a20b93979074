/** The days that a bill is for. */
export const periodOf = ({ billStartDate, billEndDate }: { billStartDate?: string; billEndDate?: string }) =>
  billStartDate && `${billStartDate} 至 ${billEndDate}`;
