import { View, type ViewProps } from 'react-native';

/** A row of a list, made of `ItemSection`s. */
export const Item = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[{ flexDirection: 'row', alignItems: 'center' }, style]} />
);

interface ItemSectionProps extends ViewProps {
  /** Beside the main section, as wide as its content. */
  side?: boolean;
}

export const ItemSection = ({ side = false, style, ...rest }: ItemSectionProps) => (
  <View {...rest} style={[side ? { marginLeft: 12 } : { flex: 1 }, style]} />
);
