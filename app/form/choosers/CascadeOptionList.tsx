import { ScrollView, StyleSheet } from 'react-native';
import { toggleNode, type Path } from '@/services/trees/path';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { childrenOf, type Option, type OptionFields, read, textOf } from './Option';
import { OptionLine } from './OptionLine';

interface CascadeOptionListProps extends OptionFields {
  data: readonly Option[];
  /** The `id`s of the open nodes, from the top. */
  open: Path<unknown>;
  onOpen: (open: Path<unknown>) => void;
  /** Shows an arrow at each node that has children. */
  arrows?: boolean;
  /** Called when a node without children is pressed. `ids` is the path to it. */
  onChoose?: (leaf: Option, ids: Path<unknown>) => void;
}

/** An indented tree: a press opens or closes a node, or chooses it if it has no children. */
export function CascadeOptionList({
  data,
  open,
  onOpen,
  arrows = true,
  onChoose,
  ...fields
}: CascadeOptionListProps) {
  const nodes = (options: readonly Option[], level: number) =>
    options.map((node, index) => {
      const id = read(node, 'id');
      const children = childrenOf(node, fields);
      const isOpen = open[level] === id;
      const press = () => {
        if (children.length > 0) return onOpen(toggleNode(open, level, id));
        const ids = [...open.slice(0, level), id];
        onOpen(ids);
        onChoose?.(node, ids);
      };
      return (
        <OptionLine
          key={index}
          label={textOf(node, fields.itemKey)}
          active={isOpen}
          bare={level > 0 && index === options.length - 1}
          icon={
            arrows &&
            children.length > 0 && (
              <VyImageView name="option_icon_right" rotate={isOpen ? 90 : 0} style={styles.icon} />
            )
          }
          onPress={press}
        >
          {isOpen && nodes(children, level + 1)}
        </OptionLine>
      );
    });
  return <ScrollView>{nodes(data, 0)}</ScrollView>;
}

const styles = StyleSheet.create({
  icon: { width: px2dp(12), height: px2dp(12) },
});
