import { CostCard } from '../../cards/CostCard';
import { DeviceCard } from '../../cards/DeviceCard';
import { FulfillmentCard } from '../../cards/FulfillmentCard';
import { LeagueOrderCard } from '../../cards/LeagueOrderCard';
import { OperatorCard } from '../../cards/OperatorCard';
import { OrderCard } from '../../cards/OrderCard';
import { VisitCard } from '../../cards/VisitCard';
import { Sample } from '../Sample';

const order = {
  code: 'DD202403050012',
  status: 'WAIT_SIGN',
  statusLabel: '待签约',
  signMethod: 'ONLINE_SIGN',
  customerName: '广东宏远建筑工程有限公司',
  salesBdName: '王强',
  provinceName: '广东省',
  cityName: '佛山市',
  regionName: '华南大区佛山门店',
  customerSignerName: '陈志远',
  customerSignerPhone: '13812345678',
  rentingNum: 3,
};

const device = {
  deviceName: '履带式挖掘机',
  brandName: '徐工',
  num: 2,
  leasingModel: 'WET_LEASE',
  valuationWay: 'MONTH',
  taxMonthPrice: 32000,
  taxRate: 13,
  leasingDays: 90,
};

export const RecordCards = () => (
  <>
    <Sample name="订单" wide>
      <OrderCard showMoreInfo headerImg="rectangle_blue" dataSource={order} />
    </Sample>
    <Sample name="联营订单" wide>
      <LeagueOrderCard
        dataSource={{
          status: 'COMPLETED_SIGN',
          statusLabel: '已签约',
          projectName: '北滘新城商业综合体二期',
          expReminder: true,
          devicesRequirements: [{ customerSellItemName: '剪叉车', num: 2 }],
        }}
      />
    </Sample>
    <Sample name="设备与费用" wide>
      <DeviceCard dataSource={device} />
      <CostCard dataSource={[{ costName: '进出场运费', undertakeObjectCode: 'PARTY_B', money: 1200 }]} />
    </Sample>
    <Sample name="履约" wide>
      <FulfillmentCard
        dataSource={{
          ...device,
          serviceDeviceList: [
            { status: 'RENTING', statusDesc: '在租中', qrCode: '00012345', serialNumber: 'XG-2021-00872' },
          ],
        }}
      />
    </Sample>
    <Sample name="拜访" wide>
      <VisitCard
        cardName="CUSTOMER"
        item={{
          customerName: '广东宏远建筑工程有限公司',
          creator: '王强',
          summary: '客户计划四月开工，需要两台挖掘机。',
          visitTime: '2024-03-05 10:30:00',
          visitModeLabel: '其他',
          objectModels: [{ visitObjectiveDesc: '需求跟进' }],
        }}
      />
    </Sample>
    <Sample name="机手" wide>
      <OperatorCard
        dataSource={{
          name: '黄建国',
          phone: '13812345678',
          realNameAuth: 'VERIFIED',
          realNameAuthDesc: '已实名',
        }}
      />
    </Sample>
  </>
);
