import { useRef } from 'react';
import { ClockTimeWheelModal, type ClockTimeWheelHandle } from './ClockTimeWheelModal';
import { MomentRow, type MomentRowProps } from './MomentRow';

/** A field for a time of day, with seconds. */
export function FormClockTime(row: MomentRowProps) {
  const wheels = useRef<ClockTimeWheelHandle>(null);
  return (
    <>
      <MomentRow {...row} onPress={() => wheels.current?.show()} />
      <ClockTimeWheelModal ref={wheels} value={row.value} onChange={time => row.onChange?.(time)} />
    </>
  );
}
