import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { ShareModal, type ShareModalHandle } from '@/kit/share/ShareModal';
import { StorageUtil } from '@/services/phone/StorageUtil';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyInput } from '@/VyComponent/base/VyInput';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

declare module '@/services/screens' {
  interface Screens {
    TestPage: undefined;
  }
}

const LINK = {
  title: '分享网页标题',
  description: '分享网页描述',
  thumbImageUrl: '',
  webpageUrl: 'https://example.com/',
};

const DEVICE = {
  qrcodeId: '00000001',
  merchantId: '1',
  merchantName: '测试商户',
  location: { lat: 31.23, lng: 121.47 },
};

const setCode = (code: string) => {
  StorageUtil.setItem('crm-code', code);
  $log('set crm code: ', code);
};

/** For developers: starts some flows with sample data. */
export function TestPage() {
  const share = useRef<ShareModalHandle>(null);
  return (
    <View style={styles.screen}>
      <VyTitleBar title="TEST" />
      <ScrollView>
        <BottomActionBar title="扫码" onPress={() => $navigate('QrCodeScanner', {})} />
        <BottomActionBar title="open" onPress={() => undefined} />
        <BottomActionBar title="微信分享" onPress={() => share.current?.shareLink(LINK)} />
        <BottomActionBar title="设备信息录入" onPress={() => $navigate('DeviceInfoEntry', DEVICE)} />
        <BottomActionBar title="组件" onPress={() => $navigate('Gallery')} />
        <VyInput placeholder="输入code" style={styles.code} onChangeText={setCode} />
      </ScrollView>
      <ShareModal ref={share} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  code: { paddingHorizontal: px2dp(15) },
});
