import dayjs from 'dayjs';
import { SPRING_FESTIVAL_EVE_DATES } from '@/config/enums/suspensionEnums';

/** Machines may rest so many days before the eve and after it. */
const DAYS_AROUND_EVE = 30;

const lastDay = (eve: string) => dayjs(eve).endOf('day').add(DAYS_AROUND_EVE, 'day');

/** The eve that suspensions are about now; nothing while its date is not known yet. */
export const festivalEve = () => SPRING_FESTIVAL_EVE_DATES.find(eve => !dayjs().isAfter(lastDay(eve)));

/** The time in which machines may rest for the festival. */
export function festivalWindow() {
  const eve = festivalEve();
  return eve ? { start: dayjs(eve).subtract(DAYS_AROUND_EVE, 'day'), end: lastDay(eve) } : undefined;
}
