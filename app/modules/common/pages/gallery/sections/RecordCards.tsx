/*
 * Shows one filled-in example of each record card in the gallery. The constants at the top hold
 * made-up records, some of which are shared between cards, and `cards` maps a title to a finished
 * element. `RecordCards` turns that map into a list of samples, one for each entry. The elements
 * are created once, when the module loads, so the records they use must be defined above the map.
 * To add a card, add an entry; the rendering code needs no change.
 */
import type { ReactNode } from 'react';
import { ClueCard } from '@/modules/component/clue/ClueCard';
import { CustomerContractCard } from '@/modules/component/contract/ContractCard';
import { ContractDeviceCard } from '@/modules/component/contract/ContractDeviceCard';
import { DeviceCard } from '@/modules/component/device/DeviceCard';
import { OperatorCard } from '@/modules/component/operator/OperatorCard';
import { OperatorEquipManageCard } from '@/modules/component/operator/OperatorEquipManageCard';
import { BusinessCard } from '@/modules/component/opportunity/BusinessCard';
import { CostCard } from '@/modules/component/opportunity/CostCard';
import { FulfillmentCard } from '@/modules/component/order/FulfillmentCard';
import { LeagueOrderCard } from '@/modules/component/order/LeagueOrderCard';
import { OrderCard } from '@/modules/component/order/OrderCard';
import { SettlementTermsCard } from '@/modules/component/settlement/SettlementTermsCard';
import { ValuationClause } from '@/modules/component/valuation/ValuationClause';
import { ValuationGroupCard } from '@/modules/component/valuation/ValuationGroupCard';
import { VisitCard } from '@/modules/component/visit/VisitCard';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { Sample } from '../Sample';

/**
 * Spread into the order, the opportunity and the contract, so that these three show the same
 * place. A field added here reaches all of them.
 */
const site = { cityName: '佛山市', districtName: '顺德区' };
/**
 * Shared by the clue, opportunity, order, league order, contract and visit examples, though the
 * contract takes it as `enterpriseName` and the league order as `partyName` of a participant.
 */
const enterprise = '广东宏远建筑工程有限公司';
const project = '北滘新城商业综合体二期';

/**
 * `as const` keeps the literal type of `signMethod`. Without it the property would widen to
 * `string`, which a prop with a fixed set of sign methods wouldn't accept.
 */
const order = {
  ...site,
  code: 'DD202403050012',
  status: 'WAIT_SIGN',
  statusLabel: '待签约',
  signMethod: 'ONLINE_SIGN' as const,
  customerName: enterprise,
  salesBdName: '王强',
  regionName: '华南大区佛山门店',
  customerSignerName: '陈志远',
  customerSignerPhone: '13812345678',
  rentingNum: 3,
};

/**
 * Used in three places: whole by the device card and the wet lease clause, and spread into the
 * fulfillment card. The wet lease fields must therefore stay even if the device card alone could
 * do without them. The night shift runs from 22:00 to 06:00, so its end is smaller than its start:
 * it lasts 8 hours across midnight.
 */
const device = {
  deviceName: '履带式挖掘机',
  brandName: '徐工',
  num: 2,
  leasingModel: 'WET_LEASE',
  valuationWay: 'MONTH',
  taxMonthPrice: 32000,
  taxRate: 13,
  leasingDays: 90,
  machineTeamUnitDeviceNum: 1,
  machineTeamUnitOperatorNum: 2,
  wetLeaseNightConstructionStartTime: '22:00',
  wetLeaseNightConstructionEndTime: '06:00',
  wetLeaseNightConstructionCost: 50,
};

/**
 * One machine on its way to the site, nested in `serviceDeviceList` of the fulfillment card. The
 * device around it has `num: 2`, so that card gets an order for two machines of which just one is
 * listed.
 */
const arriving = {
  status: 'WAITING_CONFIRM_APPROACH',
  statusDesc: '待确认进场',
  qrCode: '00012345',
  serialNumber: 'XG-2021-00872',
  operators: [{ operatorName: '黄建国', operatorPhone: '13812345678' }],
  auditingPaperEnterConfirm: 1,
};

/**
 * Each key serves as the sample's title and as its React key, so it must be unique. The samples
 * appear in the order written here, because `Object.entries` keeps insertion order for keys that
 * aren't integers; a key such as "1" would jump to the front.
 */
const cards: Record<string, ReactNode> = {
  线索: (
    <ClueCard
      item={{ customerName: enterprise, clueLevel: 'A', clueStatusLabel: '已过期', clueStatus: 'EXPIRED' }}
    />
  ),
  商机: (
    <BusinessCard
      item={{
        ...site,
        customerName: enterprise,
        projectName: project,
        statusCode: 'APPROVED',
        statusName: '审批通过',
        cooperationMode: 'INTERMEDIATE_MODE',
        tags: [{ tagName: '欠税公告', reason: '2个月未缴清' }],
      }}
    />
  ),
  订单: <OrderCard showMoreInfo headerImg="rectangle_blue" tips="请尽快完成签约" dataSource={order} />,
  联营订单: (
    <LeagueOrderCard
      dataSource={{
        status: 'COMPLETED_SIGN',
        statusLabel: '已签约',
        projectName: project,
        expReminder: true,
        participants: [{ participantType: 'TENANTRY', partyName: enterprise }],
        devicesRequirements: [{ customerSellItemName: '剪叉车', num: 2 }],
      }}
    />
  ),
  合同: (
    <CustomerContractCard
      item={{
        ...site,
        enterpriseName: enterprise,
        typeDesc: '框架合同',
        status: 'APPROVE_FAIL',
        statusDesc: '审核失败',
        failureCause: '营业执照不清晰',
        salesBdName: '王强',
      }}
    />
  ),
  合同设备: (
    <ContractDeviceCard
      dataSource={{
        deviceCategoryName: '剪叉式高空作业平台',
        deviceParameterList: [{ deviceParamName: '工作高度', deviceParamValue: 12, unitName: '米' }],
        leasingModel: 'DRY_LEASE',
        rentSubtotal: 5400,
      }}
    />
  ),
  设备: <DeviceCard dataSource={device} />,
  费用: <CostCard dataSource={[{ costName: '进出场运费', undertakeObjectCode: 'PARTY_B', money: 1200 }]} />,
  计费约定: (
    <ValuationGroupCard title="湿租基础条款（适用于湿租、各计价方式）">
      <ValuationClause type="DEVICE_WET_BASE" device={device} />
      <ValuationClause type="FOOD_BED" valuation={{ machineTeamFoodBedType: 'CONTAIN_ALL' }} />
    </ValuationGroupCard>
  ),
  其他条款: (
    <SettlementTermsCard
      settlementInvoiceTerms={{
        settlementPaymentType: 'REPAY_ON_TIME',
        invoiceType: 'SPECIAL_INVOICE',
        invoiceNode: 'FIRST_PAY_LAST_INVOICE',
        reconciliationDay: 10,
        signSealAfterDay: 15,
        signSealAfterDayWithinPay: 100,
        deviceExitAfterDay: 30,
      }}
    />
  ),
  履约: <FulfillmentCard dataSource={{ ...device, serviceDeviceList: [arriving] }} />,
  拜访: (
    <VisitCard
      cardName="CUSTOMER"
      item={{
        customerName: enterprise,
        creator: '王强',
        summary: '客户计划四月开工，需要两台挖掘机。',
        visitTime: '2024-03-05 10:30:00',
        visitModeLabel: '其他',
        objectModels: [{ visitObjectiveDesc: '需求跟进' }],
      }}
    />
  ),
  机手: (
    <OperatorCard
      dataSource={{
        name: '黄建国',
        phone: '13812345678',
        realNameAuth: 'VERIFIED',
        realNameAuthDesc: '已实名',
      }}
    />
  ),
  机手的设备: (
    <OperatorEquipManageCard
      dataSource={{
        projectName: project,
        deliveryPlace: '佛山市顺德区北滘镇林上路 12 号',
        deviceName: '履带式挖掘机',
        workOrderDeviceStatus: 'COMPLETE_APPROACH',
        workOrderDeviceStatusDesc: '已进场',
      }}
    />
  ),
};

/** The cards of records, as lists show them. */
export const RecordCards = () =>
  Object.entries(cards).map(([name, card]) => (
    <Sample key={name} name={name} wide style={ground}>
      {card}
    </Sample>
  ));

/**
 * May stand below its use, since `RecordCards` reads it on rendering and not on loading. `cards`,
 * in contrast, is evaluated at once and couldn't refer to a constant down here.
 */
const ground = { padding: px2dp(8), backgroundColor: color.bg_secondary };
