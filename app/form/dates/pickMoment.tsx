import { useRef, useState } from 'react';
import { type Limits, now, clampMoment } from '@/VyComponent/base/wheel/moment';
import { MomentWheels } from '@/VyComponent/base/wheel/MomentWheels';
import { WheelSheet } from '@/VyComponent/base/wheel/WheelSheet';
import { windows } from '@/VyComponent/base/windows';
import { momentText } from './momentText';

/** Lets the user pick a date and time, as "YYYY-MM-DD HH:mm:00". Returns undefined if they cancel. */
export const pickMoment = (limits: Limits): Promise<string | undefined> =>
  windows.present(answer => <MomentSheet limits={limits} onClose={answer} />);

function MomentSheet({ limits, onClose }: { limits: Limits; onClose: (moment?: string) => void }) {
  const [turned, setTurned] = useState(now);
  const moment = clampMoment(turned, limits);
  const picked = useRef<string>(undefined);
  return (
    <WheelSheet
      visible
      title="选择月日时分"
      onConfirm={() => (picked.current = momentText(moment, 'datetime'))}
      onClose={() => onClose(picked.current)}
    >
      <MomentWheels set="datetime" moment={moment} limits={limits} onTurn={setTurned} />
    </WheelSheet>
  );
}
