import { View } from 'react-native';
import { Style } from './Style';

export const Separator = () => <View style={{ height: 1, backgroundColor: Style.colors.LINE }} />;
