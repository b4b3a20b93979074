import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '../../base/metrics';
import { VyButton } from '../../base/VyButton';
import { VyText } from '../../base/VyText';
import { VyTitleBar } from '../../base/VyTitleBar';
import { type RegionPickerHandle, RegionPickerSheet } from './RegionPickerSheet';

declare module '@/services/screens' {
  interface Screens {
    VyRegionPicker: undefined;
  }
}

const START = [
  { name: '河北省', code: '130000' },
  { name: '石家庄市', code: '130100' },
  { name: '长安区', code: '130102' },
];

/** A demo for developers: opens the region sheet and shows what it reports. */
export function VyRegionPicker() {
  const sheet = useRef<RegionPickerHandle>(null);
  const [regions, setRegions] = useState<object>(START);
  return (
    <View style={styles.screen}>
      <VyTitleBar title="VyRegionPicker测试" />
      <VyText style={styles.result}>{JSON.stringify(regions)}</VyText>
      <VyButton title="选择政区" style={styles.button} onPress={() => sheet.current?.open()} />
      <RegionPickerSheet
        ref={sheet}
        prompt="请选择"
        resultFormat="array"
        onChange={chosen => setRegions({ ...chosen })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  result: { margin: px2dp(16) },
  button: { alignSelf: 'center' },
});
