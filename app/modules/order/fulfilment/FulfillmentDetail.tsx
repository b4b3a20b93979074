import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { toList } from '@/api/soundReply';
import { InfoCard } from '@/modules/component/InfoCard/InfoCard';
import { canAddOperator } from '@/modules/component/order/fulfillment';
import { BottomActionBar } from '@/modules/component/screen/BottomActionBar';
import { DetailScreen } from '@/modules/component/screen/DetailScreen';
import type { PageTab } from '@/modules/component/screen/PageTabs';
import { RecordSections } from '@/modules/component/screen/RecordSections';
import { useParams } from '@/modules/component/screen/useParams';
import { pagePath } from '@/services/webPages/pageAddress';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { sideOf } from '../orderSides';
import { basicSections, entrySections, exitSections } from './deviceProfile';
import type { LeasedDevice } from './LeasedDevice';
import { type ServiceFeeSheet, ServiceFeeSheetCard } from './ServiceFeeSheetCard';

interface DeviceOfOrder {
  serviceDeviceId?: string;
  /** "customer"; anything else, or nothing, is the merchants' side. */
  orderType?: string;
  tenantId?: string;
  orderId?: string;
}

declare module '@/services/screens' {
  interface Screens {
    FulfillmentDetail: DeviceOfOrder;
    LeagueFulfillmentDetail: DeviceOfOrder;
  }
}

interface OpenedDevice extends LeasedDevice {
  fees: ServiceFeeSheet[];
}

const LOADS = { customer: api.order.fulfillmentDetail, tenant: api.order.fulfillmentTenantDetail };

const FEE_SIDES: Partial<Record<string, string>> = { customer: 'CUSTOMER', tenant: 'TENANT' };

const ordinary = {
  operators: 'FulfillmentSelectOperater',
  loadFees: async (serviceDeviceId: string, orderType = ''): Promise<ServiceFeeSheet[]> => {
    const query = { serviceDeviceId, bizType: FEE_SIDES[orderType] ?? '' };
    // The device shows without them.
    return toList(await api.common.serviceDeviceFeeList<unknown>(query).catch(() => []));
  },
} as const;

/** Nothing is charged for a joint venture's devices in the app. */
const league = { operators: 'LeagueFulfillmentSelectOperater', loadFees: undefined } as const;

function Device({ kind }: { kind: typeof ordinary | typeof league }) {
  const { orderType, tenantId, orderId } = useParams<'FulfillmentDetail'>();
  // Lists of vehicles don't say whose order it is: then it is a merchant's.
  const side = sideOf(orderType ?? 'tenant');

  const load = async (serviceDeviceId: string): Promise<OpenedDevice> => {
    const [device, fees = []] = await Promise.all([
      LOADS[side]<LeasedDevice>({ serviceDeviceId }),
      kind.loadFees?.(serviceDeviceId, orderType),
    ]);
    return { ...device, fees };
  };

  const tabs = (device: OpenedDevice): PageTab[] => [
    {
      name: '基本信息',
      page: (
        <View style={styles.page}>
          <RecordSections sections={basicSections(device)} />
          {canAddOperator(device, device, side) && (
            <BottomActionBar
              title="增加机手"
              onPress={() => $navigate(kind.operators, { tenantId, serviceDeviceId: device.serviceDeviceId })}
            />
          )}
        </View>
      ),
    },
    { name: '进场信息', page: <RecordSections sections={entrySections(device)} /> },
    { name: '退场信息', page: <RecordSections sections={exitSections(device)} /> },
    ...(device.fees.length
      ? [
          {
            name: '附加费用',
            page: (
              <VyScroll contentContainerStyle={styles.fees}>
                {device.fees.map((sheet, index) => (
                  <ServiceFeeSheetCard key={sheet.id ?? index} sheet={sheet} />
                ))}
              </VyScroll>
            ),
          },
        ]
      : []),
  ];

  return (
    <DetailScreen<OpenedDevice>
      title="履约设备详情"
      idKey="serviceDeviceId"
      load={load}
      header={device => <DeviceHeader device={device} />}
      tabs={tabs}
      actions={
        kind.loadFees && [
          {
            name: '添加附加费用单',
            bar: 'main',
            run: ({ customerOrderId, tenantOrderId, serviceDeviceId }) =>
              $navigate('CustomWebView', {
                uri: pagePath`/fee/add/${customerOrderId ?? orderId ?? tenantOrderId}/${serviceDeviceId}`,
              }),
          },
        ]
      }
    />
  );
}

const DeviceHeader = ({ device }: { device: LeasedDevice }) => (
  <InfoCard
    showAvatar={false}
    horizontalLayout
    footerLine
    header={{
      title: device.qrCode || device.serialNumber || '-',
      status: { name: device.statusDesc, color: 'brown' },
      subTitle: `${device.qrCode ? '二维码ID' : '设备编号'}  ${device.cityName ?? ''}${device.districtName ?? ''}`,
      label: [device.qrCode && { name: '专供设备', color: 'brown' }, ...(device.deviceLeasingTags ?? [])],
      labelColor: 'red',
      hollow: true,
    }}
  />
);

/** One machine of an order: where it works, how it came there, and how it leaves. */
export const FulfillmentDetail = () => <Device kind={ordinary} />;

export const LeagueFulfillmentDetail = () => <Device kind={league} />;

const styles = StyleSheet.create({
  page: { flex: 1 },
  fees: { padding: px2dp(8), gap: px2dp(8) },
});
