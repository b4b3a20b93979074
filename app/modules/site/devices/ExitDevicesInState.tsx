import { exitActions } from './exitActions';
import { countDevices, type ExitOfDevices, useExitDevices } from './exitDevices';
import { labelNotice } from './labelNotice';
import { GroupedDevices } from './GroupedDevices';
import { ModelCard } from './ModelCard';

/** The devices of an exit application in one state, or all of them. */
export const ExitDevicesInState = ({ apply, status }: { apply: ExitOfDevices; status: string }) => (
  <GroupedDevices
    request={useExitDevices(apply, status)}
    count={countDevices}
    card={group => <ModelCard group={group} actions={exitActions} notice={labelNotice} />}
  />
);
