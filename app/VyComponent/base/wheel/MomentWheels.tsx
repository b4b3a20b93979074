import { columnsOf, type WheelSet } from './columns';
import { NO_LIMITS, type Limits, type Moment } from './moment';
import { Wheel } from './Wheel';
import { Wheels } from './Wheels';

interface MomentWheelsProps {
  set: WheelSet;
  moment: Moment;
  limits?: Limits;
  minuteInterval?: number;
  onTurn: (moment: Moment) => void;
}

/** Wheels for a date, a time or both. They only offer values that exist and are within the limits. */
export function MomentWheels({ set, moment, limits = NO_LIMITS, minuteInterval, onTurn }: MomentWheelsProps) {
  return (
    <Wheels>
      {columnsOf(set, moment, limits, minuteInterval).map(({ momentAt, ...column }, index) => (
        <Wheel key={index} {...column} onTurn={row => onTurn(momentAt(row))} />
      ))}
    </Wheels>
  );
}
