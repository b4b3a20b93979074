import { useRef, useState } from 'react';
import { api } from '@/api/api';
import type { CascadePosition } from '@/form/choosers/cascade';
import { CascadeSingleList } from '@/form/choosers/CascadeSingleList';
import { ConfirmBar } from '@/form/choosers/ConfirmBar';
import { memoizeResponse } from '@/services/memoizeResponse';
import type { FilterType } from '@/stores/filterStore';
import type { OverlayHandle } from '@/VyComponent/base/Overlay';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VySimpleModal } from '@/VyComponent/base/VySimpleModal';
import { windows } from '@/VyComponent/base/windows';
import { EmptyView } from '@/kit/display/EmptyView';
import { PARTIES, type SideName } from '../party/PARTIES';
import { LoadState } from '@/kit/screen/LoadState';
import { useRequest } from '@/kit/screen/useRequest';

declare module '@/api/Calls' {
  interface Calls {
    /** The regions of one side of the business, with the BDs who work there. */
    'server.getPrimaryRegion': (query: { type: FilterType }) => PrimaryRegion[];
  }
}

/** A BD in one of their regions. */
export interface RegionBd {
  userId: string;
  realName: string;
  mobile?: string;
  /** The id of the region. */
  id: string;
}

interface PrimaryRegion {
  name: string;
  userList: RegionBd[];
}

/** Lets the user pick a BD, region by region. Resolves to undefined if they cancel. */
export function pickRegionBd(side: SideName): Promise<RegionBd | undefined> {
  // A sheet opened from a menu remounts when the menu closes. It must not load twice.
  const load = memoizeResponse(() => api.server.getPrimaryRegion({ type: PARTIES[side].region }));
  return windows.present(answer => <RegionBds load={load} onClose={answer} />);
}

interface RegionBdsProps {
  load: () => Promise<PrimaryRegion[]>;
  onClose: (bd?: RegionBd) => void;
}

function RegionBds({ load, onClose }: RegionBdsProps) {
  const modal = useRef<OverlayHandle>(null);
  const request = useRequest(load);
  const [position, setPosition] = useState<CascadePosition>({ parentIndex: 0 });
  const answer = useRef<RegionBd>(undefined);

  const confirm = () => {
    const { parentIndex = -1, childrenIndex = -1 } = position;
    answer.current = request.data?.[parentIndex]?.userList?.[childrenIndex];
    if (answer.current) void modal.current?.close();
  };

  return (
    <VySimpleModal ref={modal} visible offsetY={300} label="选择BD" onClose={() => onClose(answer.current)}>
      {!request.data && <LoadState request={request} />}
      {request.data?.length === 0 && <EmptyView tip="暂无可选的BD" />}
      {!!request.data?.length && (
        <>
          <CascadeSingleList
            options={request.data}
            itemKey="name"
            childrenKey="userList"
            itemChildrenKey="realName"
            position={position}
            onChange={setPosition}
          />
          <ConfirmBar onPress={confirm} />
        </>
      )}
      <VyHomeIndicatorPlaceholder />
    </VySimpleModal>
  );
}
