import { colorBy } from '@/kit/display/colorBy';

/** Of applies, notices and confirmation sheets: through, called off, or under way. */
export const stepColor = colorBy(
  { green: ['COMPLETE_APPROACH', 'COMPLETE_LEAVE'], gray: ['CANCEL'] },
  'brown',
);
