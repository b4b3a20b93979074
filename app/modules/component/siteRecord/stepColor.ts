import { colorBy } from '@/kit/display/colorBy';

/** The colours of applications, notices and confirmations: completed, cancelled, or in progress. */
export const stepColor = colorBy(
  { green: ['COMPLETE_APPROACH', 'COMPLETE_LEAVE'], gray: ['CANCEL'] },
  'brown',
);
