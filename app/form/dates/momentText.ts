import { dayText, MINUTE, type Moment, timeText } from '@/VyComponent/base/wheel/moment';

export type DateMode = 'date' | 'datetime' | 'time';

const texts = {
  date: dayText,
  datetime: (moment: Moment) => `${dayText(moment)} ${timeText(moment)}:00`,
  time: (moment: Moment) => `${dayText(moment)} ${timeText(moment)}`,
  hour: (moment: Moment) => timeText(moment),
};

/** The text that a form submits for a picked date or time. Minutes are rounded down, as on the wheel. */
export const momentText = (moment: Moment, as: DateMode | 'hour', minuteInterval = 1): string =>
  texts[as](
    moment.map((part, index) =>
      index === MINUTE ? Math.floor(part / minuteInterval) * minuteInterval : part,
    ),
  );
