import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { phoneEncrypt } from '@/services/formats';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { type OperatorItem, realNameColor } from './operators';

interface OperatorCardProps {
  dataSource?: OperatorItem;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A machine operator in the list of operators. */
export const OperatorCard = ({ dataSource: operator = {}, onPress, style }: OperatorCardProps) => (
  <InfoCard
    showAvatar={false}
    onPress={onPress}
    header={{
      title: operator.name,
      titleStyle: styles.name,
      titleRightView: (
        <VyText selectable={false} style={styles.phone}>
          {phoneEncrypt(operator.phone)}
        </VyText>
      ),
      status: { name: operator.realNameAuthDesc, color: realNameColor(operator.realNameAuth) },
      subTitle: `关联商户:${operator.correlationTenantInfo || '暂无'}`,
      subTitleNumberOfLines: 2,
    }}
    style={style}
  />
);

const styles = StyleSheet.create({
  name: { flexGrow: 0, flexBasis: 'auto' },
  phone: { flex: 1, marginLeft: px2dp(10), color: color.text_tertiary, fontSize: FontSize.fs_14 },
});
