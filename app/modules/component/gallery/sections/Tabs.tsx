import { NavigationContainer, NavigationIndependentTree, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '@/VyComponent/base/theme';
import { px2dp } from '@/VyComponent/base/metrics';
import { SubTab, VyTab } from '@/VyComponent/base/VyTab';
import { VyText } from '@/VyComponent/base/VyText';
import { Sample } from '../Sample';

function Page() {
  const { name, params } = useRoute();
  return (
    <VyText style={styles.page}>
      {name} {JSON.stringify(params)}
    </VyText>
  );
}

const routes = (...names: string[]) =>
  names.map(name => ({ name, component: Page, params: { id: names.length } }));

/** A screen holds one set of tabs, so each of these stands in a screen of its own. */
const Screen = ({ name, children }: { name: string; children: ReactNode }) => (
  <Sample name={name} wide style={styles.frame}>
    <NavigationIndependentTree>
      <NavigationContainer>{children}</NavigationContainer>
    </NavigationIndependentTree>
  </Sample>
);

export const Tabs = () => (
  <>
    <Screen name="SubTab">
      <SubTab routes={routes('详细信息', '拜访记录')} />
    </Screen>
    <Screen name="SubTab, 多个标签">
      <SubTab
        routes={routes('基本信息', '商机', '订单', '合同', '进场申请', '退场申请', '账单')}
        initialRouteName="合同"
      />
    </Screen>
    <Screen name="VyTab">
      <VyTab routes={routes('全部', '待处理')} scrollEnabled={false} />
    </Screen>
    <Screen name="showBackIcon, isGradients">
      <SubTab
        routes={routes('客户账单', '商户账单')}
        showBackIcon
        isGradients
        renderTabBarFooter={() => <View style={styles.footer} />}
      />
    </Screen>
  </>
);

const styles = StyleSheet.create({
  frame: { height: px2dp(120), borderTopWidth: 1, borderBottomWidth: 1, borderColor: color.line_secondary },
  page: { padding: px2dp(12), color: color.text_secondary },
  footer: { height: px2dp(4), backgroundColor: '#fff3' },
});
