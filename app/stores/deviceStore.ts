import { makeObservable, observableRef, runInAction } from 'mobx';
import { api } from '@/api/api';
import { messageOf } from '@/api/messageOf';
import { BaseStoreClass } from './BaseStoreClass';

declare module '@/api/Calls' {
  interface Calls {
    /** The ids of the device categories that are leased on these terms. If there is no data, the former ids stay. */
    'business.getPreferentialDevicesCategoryId': (query: {
      preferentialPolicy: string;
    }) => string[] | undefined;
  }
}

/** Device categories with a pricing policy of their own: machines for work at height. */
class DeviceStore extends BaseStoreClass {
  heightWorkDeviceIds: string[] = [];

  constructor() {
    super();
    makeObservable(this, { heightWorkDeviceIds: observableRef });
  }

  async getHeightWorkDeviceIds(): Promise<void> {
    try {
      const ids = await api.business.getPreferentialDevicesCategoryId({
        preferentialPolicy: 'THREE_OR_TWO_POLICY',
      });
      if (ids) runInAction(() => (this.heightWorkDeviceIds = ids));
    } catch (error) {
      $toast(messageOf(error));
    }
  }
}

export const deviceStore = new DeviceStore();
