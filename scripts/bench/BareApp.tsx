import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import axios from 'axios';
import { Image } from 'expo-image';
import { makeAutoObservable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { images } from '@/VyComponent/common/images/images';

const login = makeAutoObservable({
  mobile: '',
  setMobile(text: string) {
    this.mobile = text;
  },
});

const Login = observer(function Login() {
  return (
    <View style={styles.screen}>
      <Image source={images.login_icon} style={styles.logo} />
      <TextInput
        placeholder="请输入手机号"
        value={login.mobile}
        onChangeText={text => login.setMobile(text)}
        style={styles.input}
      />
      <TextInput placeholder="请输入验证码" style={styles.input} />
      <Pressable style={styles.button}>
        <Text>登录</Text>
      </Pressable>
    </View>
  );
});

type Screens = { Start: undefined; Login: undefined };

function Start({ navigation }: NativeStackScreenProps<Screens, 'Start'>) {
  useEffect(() => {
    const go = () => navigation.replace('Login');
    const params = { operatingSystem: 'ANDROID', businessType: 'CRM' };
    axios.get('/api/server/v1/common/app/app-version/get-version', { params }).then(go, go);
  }, [navigation]);
  return null;
}

const Stack = createNativeStackNavigator<Screens>();

/** A minimal app with the same libraries: asks the server for the newest version, then shows the login. */
export const BareApp = () => (
  <SafeAreaProvider>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Start" component={Start} />
        <Stack.Screen name="Login" component={Login} />
      </Stack.Navigator>
    </NavigationContainer>
  </SafeAreaProvider>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: 'white' },
  logo: { width: 64, height: 64, marginVertical: 60 },
  input: { width: 300, height: 44 },
  button: { padding: 12 },
});
