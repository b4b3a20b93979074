import { Platform } from 'react-native';

export const fontFamily = Platform.select({ ios: 'PingFang SC', default: 'Source Han Sans CN' });
