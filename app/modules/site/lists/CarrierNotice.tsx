import { StyleSheet } from 'react-native';
import { Banner } from '@/app-components/Banner';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import type { SiteNotice } from '../records/SiteNotice';

/** Says that the platform hasn't named its vehicles yet, if it is to provide them. */
export const CarrierNotice = ({ notice }: { notice: SiteNotice }) =>
  notice.logisticsMethod === 'PLATFORM' &&
  !notice.hasPlatformLogisticsInfo && <Banner style={styles.strip}>尚未获取到平台物流信息</Banner>;

const styles = StyleSheet.create({
  strip: { marginHorizontal: px2dp(12), backgroundColor: color.bg_primary },
});
