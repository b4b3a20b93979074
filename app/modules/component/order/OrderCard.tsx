import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { PictureName } from '@/VyComponent/common/images/images';
import { CornerRibbon } from '@/kit/display/CornerRibbon';
import { TipBar } from '@/kit/display/TipBar';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { type OrderListItem, orderRows, orderSite, orderTitle } from './orderRecord';
import { orderStatusColor, signingStatusText } from './orderStatus';

interface OrderCardProps {
  dataSource?: OrderListItem;
  /** "customer"; anything else is the merchants' side. */
  type?: string;
  onPress?: () => void;
  showMoreInfo?: boolean;
  /** The ribbon of the cooperation mode. */
  headerImg?: PictureName;
  headerImgStyle?: StyleProp<ViewStyle>;
  tips?: string;
  titleField?: keyof OrderListItem;
  pageSource?: 'orderDetail';
  style?: StyleProp<ViewStyle>;
}

/** The card of an order, in lists and at the top of its own page. */
export function OrderCard({
  dataSource: order = {},
  type = 'customer',
  onPress,
  showMoreInfo = false,
  headerImg,
  headerImgStyle,
  tips,
  titleField,
  pageSource,
  style,
}: OrderCardProps) {
  const tagColor = orderStatusColor(order.status);
  return (
    <View style={style}>
      {headerImg && <CornerRibbon imgName={headerImg} style={headerImgStyle} />}
      <InfoCard
        horizontalLayout
        showAvatar={false}
        onPress={onPress}
        header={{
          title: orderTitle(order, type, titleField),
          titleNumberOfLines: 2,
          status: { name: signingStatusText(order), color: tagColor },
          subTitle: showMoreInfo && (order.code || '-'),
          label: [order.transferEnterpriseOrderTagDesc],
          labelColor: tagColor,
        }}
        headerContent={[{ value: orderSite(order) }]}
        content={orderRows(order, type, { showMoreInfo, isDetail: pageSource === 'orderDetail' })}
        contentStyle={styles.rows}
        onPressTextValueStyle={styles.link}
        customContent={
          tips
            ? () => <TipBar style={styles.tips} text={<VyText style={styles.tipText}>{tips}</VyText>} />
            : undefined
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  rows: {
    marginTop: px2dp(4),
    paddingTop: px2dp(12),
    gap: px2dp(4),
    borderTopWidth: 1,
    borderTopColor: color.line_tertiary,
  },
  link: { color: color.pdf_blue },
  tips: { marginHorizontal: px2dp(12), borderRadius: px2dp(4) },
  tipText: { color: color.text_tip_blue },
});
