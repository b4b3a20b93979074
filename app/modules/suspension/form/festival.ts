import dayjs from 'dayjs';
import { SPRING_FESTIVAL_EVE_DATES } from '@/config/enums/suspensionEnums';

/** The number of days before and after New Year's Eve (除夕) in which festival suspensions are possible. */
const DAYS_AROUND_EVE = 30;

const lastDay = (eve: string) => dayjs(eve).endOf('day').add(DAYS_AROUND_EVE, 'day');

/** The New Year's Eve that new festival suspensions are for, or undefined if its date isn't known yet. */
export const festivalEve = () => SPRING_FESTIVAL_EVE_DATES.find(eve => !dayjs().isAfter(lastDay(eve)));

/** The period in which festival suspensions are possible. */
export function festivalWindow() {
  const eve = festivalEve();
  return eve ? { start: dayjs(eve).subtract(DAYS_AROUND_EVE, 'day'), end: lastDay(eve) } : undefined;
}
