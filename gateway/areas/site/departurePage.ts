import type { AdminPage } from '../../AdminPage';

/** Replaces itself with a screen of the app, which has its own screens for what the real page does. */
export const departurePage: AdminPage = {
  title: '设备发车',
  show: (_call, params) => {
    const uri = params.status === 'ALREADY_DEPART' ? 'ChangeLogisticsDevice' : 'DeviceStart';
    return [['replace', { ...params, routeType: 'NATIVE', uri }]];
  },
};
