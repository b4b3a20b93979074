import { Children, type ComponentProps } from 'react';
import { View, type ViewProps } from 'react-native';

interface GridProps extends ComponentProps<typeof View> {
  /** The space between the cells. */
  gutter?: number;
}

/** Shows its children side by side. Those that aren't a `Cell` get an equal share of the row. */
export const Grid = ({ gutter = 0, style, children, ...rest }: GridProps) => (
  <View {...rest} style={[{ flexDirection: 'row', alignItems: 'center', gap: gutter }, style]}>
    {Children.map(children, child =>
      typeof child === 'object' && child !== null && 'type' in child && child.type === Cell ? (
        child
      ) : (
        <Cell>{child}</Cell>
      ),
    )}
  </View>
);

interface CellProps extends ViewProps {
  /** "auto" is as wide as its content. */
  size?: 'auto';
}

export const Cell = ({ size, style, ...rest }: CellProps) => (
  <View {...rest} style={[size === 'auto' ? { flexGrow: 0 } : { flex: 1 }, style]} />
);
