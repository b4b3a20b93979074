import { FlashList } from '@shopify/flash-list';
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { VyFlatList } from '@/VyComponent/base/VyFlatList';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyView } from '@/VyComponent/base/VyView';
import { images } from '@/VyComponent/common/images/images';

interface Device {
  id: number;
  name: string;
  place: string;
}

const devices: Device[] = Array.from({ length: 10_000 }, (_, id) => ({
  id,
  name: `塔式起重机 ${id}`,
  place: `上海市浦东新区 ${id} 号工地`,
}));

const bareRow = ({ item }: { item: Device }) => (
  <View style={styles.row}>
    <Image source={images.workbench_device} style={styles.icon} />
    <View>
      <Text style={styles.name}>{item.name}</Text>
      <Text style={styles.place}>{item.place}</Text>
      <Text style={styles.place}>编号 {item.id}</Text>
    </View>
  </View>
);

const ownRow = ({ item }: { item: Device }) => (
  <VyView style={styles.row}>
    <VyImageView name="workbench_device" style={styles.icon} />
    <VyView>
      <VyText style={styles.name}>{item.name}</VyText>
      <VyText style={styles.place}>{item.place}</VyText>
      <VyText style={styles.place}>编号 {item.id}</VyText>
    </VyView>
  </VyView>
);

/** With #own this app's list and components, otherwise the same rows in the unchanged list package. */
export const Rows = () => (
  <SafeAreaProvider>
    {window.location.hash === '#own' ? (
      <VyFlatList<Device>
        onFetch={(_, done) => done(devices, 1, devices.length)}
        totalTitle="台设备"
        renderItem={ownRow}
      />
    ) : (
      <FlashList data={devices} renderItem={bareRow} ItemSeparatorComponent={Gap} />
    )}
  </SafeAreaProvider>
);

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  row: { height: 92, padding: 12, flexDirection: 'row', backgroundColor: 'white' },
  gap: { height: 8 },
  icon: { width: 40, height: 40, marginRight: 12 },
  name: { fontSize: 16, color: '#333' },
  place: { fontSize: 13, color: '#666' },
});
