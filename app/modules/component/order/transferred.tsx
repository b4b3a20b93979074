import { StyleSheet } from 'react-native';
import { ORDER_TYPE } from '@/config/enums/leaseEnums';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { TipBar } from '@/kit/display/TipBar';

/** Whatever belongs to an order tells whether that was a person's before it was their company's. */
interface OfOrder {
  orderType?: string;
  /** The order of the person. */
  relationCustomerOrderCode?: string;
}

/** The tag of what belongs to an order that came from a person to their company. */
export const transferredTag = ({ orderType }: OfOrder) =>
  orderType === ORDER_TYPE.TRANSFER_ENTERPRISE && '个人转企业订单';

/** Names the order that the present one took the place of. That of the person names the one that is to replace it. */
export const TransferredFrom = ({ orderType, relationCustomerOrderCode: code }: OfOrder) =>
  transferredTag({ orderType }) && code ? (
    <TipBar style={styles.bar} text={<VyText style={styles.text}>{`由订单${code}转至当前订单`}</VyText>} />
  ) : null;

const styles = StyleSheet.create({
  bar: { marginHorizontal: px2dp(12), borderRadius: px2dp(4) },
  text: { color: color.text_tip_blue },
});
