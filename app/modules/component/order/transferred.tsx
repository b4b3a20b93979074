import { StyleSheet } from 'react-native';
import { ORDER_TYPE } from '@/config/enums/leaseEnums';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { TipBar } from '@/kit/display/TipBar';

/** A record that belongs to an order. It says whether the order was transferred from a person to their company. */
interface OfOrder {
  orderType?: string;
  /** The code of the person's order. In the person's own order, this is the code of the new one instead. */
  relationCustomerOrderCode?: string;
}

/** The tag for records of an order that was transferred from a person to their company. */
export const transferredTag = ({ orderType }: OfOrder) =>
  orderType === ORDER_TYPE.TRANSFER_ENTERPRISE && '个人转企业订单';

/** Shows which order the present one has replaced. Nothing is shown for the person's own order. */
export const TransferredFrom = ({ orderType, relationCustomerOrderCode: code }: OfOrder) =>
  transferredTag({ orderType }) && code ? (
    <TipBar style={styles.bar} text={<VyText style={styles.text}>{`由订单${code}转至当前订单`}</VyText>} />
  ) : null;

const styles = StyleSheet.create({
  bar: { marginHorizontal: px2dp(12), borderRadius: px2dp(4) },
  text: { color: color.text_tip_blue },
});
