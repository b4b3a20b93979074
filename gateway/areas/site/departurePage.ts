import type { AdminPage } from '../../AdminPage';

/** The app has screens of its own for what the operator's page does; this one makes room for them. */
export const departurePage: AdminPage = {
  title: '设备发车',
  show: (_call, params) => {
    const uri = params.status === 'ALREADY_DEPART' ? 'ChangeLogisticsDevice' : 'DeviceStart';
    return [['replace', { ...params, routeType: 'NATIVE', uri }]];
  },
};
