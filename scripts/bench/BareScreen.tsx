import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { FlashList } from '@shopify/flash-list';
import axios from 'axios';
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { images } from '@/VyComponent/common/images/images';

interface Customer {
  id: string;
  contractSignerName: string;
  contractSignerPhone: string;
  enterpriseName: string;
  addr: { cityName: string };
}

const stored = (key: string) => (JSON.parse(localStorage.getItem(key) ?? '{}') as { value: string }).value;

function Customers({ navigation }: NativeStackScreenProps<Screens, 'Customers'>) {
  const [customers, setCustomers] = useState<Customer[]>([]);
  useEffect(() => {
    const headers = { Authorization: `${stored('g_server_token_type')} ${stored('app_token')}` };
    void axios
      .get<{ data: { records: Customer[] } }>('/api/server/v1/crmapp/customer/page-customer', {
        params: { page: 1, size: 10 },
        headers,
      })
      .then(reply => setCustomers(reply.data.data.records));
  }, []);
  return (
    <View style={styles.screen}>
      <View style={styles.row}>
        <Pressable onPress={navigation.goBack}>
          <Image source={images.nav_bar_back} style={styles.icon} />
        </Pressable>
        <Text>客户</Text>
      </View>
      <TextInput placeholder="搜索" />
      <FlashList data={customers} renderItem={({ item }) => <Row customer={item} />} />
    </View>
  );
}

const Row = ({ customer }: { customer: Customer }) => (
  <Pressable style={styles.card}>
    <View style={styles.row}>
      <Text>{customer.contractSignerName}</Text>
      <Text>{customer.contractSignerPhone}</Text>
      <Image source={images.form_icon_phone} style={styles.icon} />
    </View>
    <Text>{customer.enterpriseName}</Text>
    <Text>{customer.addr.cityName}</Text>
  </Pressable>
);

type Screens = { Home: undefined; Customers: undefined };

const Home = ({ navigation }: NativeStackScreenProps<Screens, 'Home'>) => (
  <Pressable onPress={() => navigation.navigate('Customers')}>
    <Text>客户管理</Text>
  </Pressable>
);

const Stack = createNativeStackNavigator<Screens>();

/** A minimal app that opens a screen with the server's customers. */
export const BareScreen = () => (
  <SafeAreaProvider>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Customers" component={Customers} />
      </Stack.Navigator>
    </NavigationContainer>
  </SafeAreaProvider>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  row: { flexDirection: 'row', gap: 8 },
  icon: { width: 24, height: 24 },
  card: { margin: 8, padding: 16, backgroundColor: 'white' },
});
