import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { Sample } from './Sample';

interface FramedScreenProps {
  name: string;
  height?: number;
  children: ReactElement;
}

const Stack = createNativeStackNavigator();
const options = { headerShown: false };

/** A frame with a navigator of its own, for samples that need a whole screen. */
export const FramedScreen = ({ name, height = 420, children }: FramedScreenProps) => (
  <Sample name={name} wide style={[styles.frame, { height: px2dp(height) }]}>
    <NavigationIndependentTree>
      <NavigationContainer>
        <Stack.Navigator screenOptions={options}>
          <Stack.Screen name={name}>{() => children}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  </Sample>
);

const styles = StyleSheet.create({ frame: { borderWidth: 1, borderColor: color.line_secondary } });
