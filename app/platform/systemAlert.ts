import { Alert } from 'react-native';

/** The system's own dialog over everything; resolves with the label of the pressed button. */
export type SystemAlert = (title: string, text?: string, buttons?: string[]) => Promise<string>;

export const systemAlert: SystemAlert = (title, text, buttons = ['确定']) =>
  new Promise(resolve =>
    Alert.alert(
      title,
      text,
      buttons.map(label => ({ text: label, onPress: () => resolve(label) })),
    ),
  );
