import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { TagRow } from '@/kit/display/TagRow';
import { ServiceDeviceHead } from '@/modules/component/order/ServiceDeviceHead';
import { canAddOperator } from '@/modules/component/order/fulfillment';
import type { Action } from '@/kit/screen/Action';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import type { PageTab } from '@/kit/screen/PageTabs';
import { lastKnown } from '@/kit/screen/lastKnown';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useParamsKey } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { stepColor } from '@/modules/component/siteRecord/stepColor';
import { sideOf } from '@/modules/component/party/PARTIES';
import { pagePath } from '@/services/webPages/pageAddress';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { VyText } from '@/VyComponent/base/VyText';
import { basicSections, entrySections, exitSections } from './deviceProfile';
import type { FulfillmentDeviceDetail } from './FulfillmentDeviceDetail';
import { type ServiceFeeSheet, ServiceFeeSheetCard } from './ServiceFeeSheetCard';

interface FulfillmentDetailParams {
  serviceDeviceId?: string;
  /** "customer", or anything else for the merchants' side, even undefined. */
  orderType?: string;
  tenantId?: string;
  orderId?: string;
}

declare module '@/services/screens' {
  interface Screens {
    FulfillmentDetail: FulfillmentDetailParams;
    LeagueFulfillmentDetail: FulfillmentDetailParams;
  }
}

interface OpenedDevice extends FulfillmentDeviceDetail {
  fees: ServiceFeeSheet[];
}

const LOADERS = { customer: api.order.fulfillmentDetail, tenant: api.order.fulfillmentTenantDetail };

const FEE_SIDES: Partial<Record<string, string>> = { customer: 'CUSTOMER', tenant: 'TENANT' };

const ordinary = {
  operators: 'FulfillmentSelectOperater',
  loadFees: (serviceDeviceId: string, orderType = ''): Promise<ServiceFeeSheet[]> => {
    const bizType = FEE_SIDES[orderType] ?? '';
    return api.common.serviceDeviceFeeList({ serviceDeviceId, bizType });
  },
} as const;

/** For joint ventures, the app has no extra fees. */
const league = { operators: 'LeagueFulfillmentSelectOperater', loadFees: undefined } as const;

function Device({ kind }: { kind: typeof ordinary | typeof league }) {
  const { orderType, tenantId, orderId } = useParams<'FulfillmentDetail'>();
  // The device lists of entries and exits don't pass `orderType`, and get the merchants' side.
  const side = sideOf(orderType ?? 'tenant');
  const [loadFees] = useState(() => kind.loadFees && lastKnown(kind.loadFees, []));

  const load = async (serviceDeviceId: string): Promise<OpenedDevice> => {
    const [device, fees = []] = await Promise.all([
      LOADERS[side]({ serviceDeviceId }),
      loadFees?.(serviceDeviceId, orderType),
    ]);
    return { ...device, fees };
  };

  const tabs = (device: OpenedDevice): PageTab[] => [
    { name: '基本信息', page: <RecordSections sections={basicSections(device)} /> },
    { name: '进场信息', page: <RecordSections sections={entrySections(device)} /> },
    { name: '退场信息', page: <RecordSections sections={exitSections(device)} /> },
    ...(device.fees.length
      ? [
          {
            name: '附加费用',
            page: (
              <VyScroll contentContainerStyle={styles.fees}>
                {device.fees.map((feeSheet, index) => (
                  <ServiceFeeSheetCard key={feeSheet.id ?? index} feeSheet={feeSheet} />
                ))}
              </VyScroll>
            ),
          },
        ]
      : []),
  ];

  const actions: Action<OpenedDevice>[] = [
    {
      name: '添加附加费用单',
      bar: 'main',
      when: () => kind.loadFees,
      run: ({ customerOrderId, tenantOrderId, serviceDeviceId }) =>
        $navigate('CustomWebView', {
          uri: pagePath`/fee/add/${customerOrderId ?? orderId ?? tenantOrderId}/${serviceDeviceId}`,
        }),
    },
    {
      name: '增加机手',
      bar: 'second',
      when: device => canAddOperator(device, device, side),
      run: ({ serviceDeviceId }) => $navigate(kind.operators, { tenantId, serviceDeviceId }),
    },
  ];

  return (
    <DetailScreen
      title="履约设备详情"
      idKey="serviceDeviceId"
      load={load}
      header={device => <DeviceHeader device={device} />}
      tabs={tabs}
      actions={actions}
    />
  );
}

const DeviceHeader = ({ device }: { device: FulfillmentDeviceDetail }) => (
  <View style={styles.header}>
    <ServiceDeviceHead
      caption={device.qrCode ? '二维码ID' : '设备编号'}
      number={device.qrCode || device.serialNumber}
      isDedicated={!!device.qrCode}
      status={{ title: device.statusDesc, color: stepColor(device.status) }}
    />
    <VyText style={styles.place}>{[device.cityName, device.districtName].filter(Boolean).join('')}</VyText>
    <TagRow hollow color="red" tags={device.deviceLeasingTags} />
  </View>
);

/** Shows a machine of an order: its site, its entry and its exit. */
export const FulfillmentDetail = () => <Device key={useParamsKey()} kind={ordinary} />;

export const LeagueFulfillmentDetail = () => <Device key={useParamsKey()} kind={league} />;

const styles = StyleSheet.create({
  header: { padding: px2dp(12), paddingBottom: px2dp(4), gap: px2dp(6), backgroundColor: color.white },
  place: { color: color.text_secondary, fontSize: FontSize.fs_13 },
  fees: { padding: px2dp(8), gap: px2dp(8) },
});
