import dayjs from 'dayjs';
import { SPRING_FESTIVAL_EVE_DATES } from '@/config/enums/suspensionEnums';

/** Machines may rest so many days before the eve and after it. */
const REACH = 30;

const lastDay = (eve: string) => dayjs(eve).endOf('day').add(REACH, 'day');

/** The eve that suspensions are about now; nothing while its date is not known yet. */
export const festivalEve = () => SPRING_FESTIVAL_EVE_DATES.find(eve => !dayjs().isAfter(lastDay(eve)));

/** The time in which machines may rest for the festival. */
export function festivalWindow() {
  const eve = festivalEve();
  return eve ? { start: dayjs(eve).subtract(REACH, 'day'), end: lastDay(eve) } : undefined;
}
