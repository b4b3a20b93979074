/*
 * Shows the two tab components with few and many tabs, a chosen first tab, and a back icon with a
 * footer. Every tab renders the same `Page`, which prints the route it finds itself in, so one can
 * see that name and parameters arrive.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { color } from '@/VyComponent/base/theme';
import { px2dp } from '@/VyComponent/base/metrics';
import { SubTab, VyTab } from '@/VyComponent/base/VyTab';
import { VyText } from '@/VyComponent/base/VyText';
import { FramedScreen } from '../FramedScreen';

/**
 * Relies on `useRoute`, so it works only as a screen inside a navigator.
 */
function Page() {
  const { name, params } = useRoute();
  return (
    <VyText style={styles.page}>
      {name} {JSON.stringify(params)}
    </VyText>
  );
}

/**
 * The id is the number of names passed, so all tabs of one navigator share it: two names give both
 * tabs `id: 2`. `initialRouteName` must equal one of the names.
 */
const routes = (...names: string[]) =>
  names.map(name => ({ name, component: Page, params: { id: names.length } }));

export const Tabs = () => (
  <>
    <FramedScreen height={120} name="SubTab">
      <SubTab routes={routes('详细信息', '拜访记录')} />
    </FramedScreen>
    <FramedScreen height={120} name="SubTab, 多个标签">
      <SubTab
        routes={routes('基本信息', '商机', '订单', '合同', '进场申请', '退场申请', '账单')}
        initialRouteName="合同"
      />
    </FramedScreen>
    <FramedScreen height={120} name="VyTab">
      <VyTab routes={routes('全部', '待处理')} scrollEnabled={false} />
    </FramedScreen>
    <FramedScreen height={120} name="showBackIcon, isGradients">
      <SubTab
        routes={routes('客户账单', '商户账单')}
        showBackIcon
        isGradients
        renderTabBarFooter={() => <View style={styles.footer} />}
      />
    </FramedScreen>
  </>
);

/**
 * The last digit of `#fff3` is the opacity: hex 33 of ff, or 20 percent white.
 */
const styles = StyleSheet.create({
  page: { padding: px2dp(12), color: color.text_secondary },
  footer: { height: px2dp(4), backgroundColor: '#fff3' },
});
