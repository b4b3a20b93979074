import { childrenOf, type Option, type OptionFields } from './Option';

/** Gives access to any tree: options that hold their children, or regions from a table. */
export interface Tree<Node> {
  roots: readonly Node[];
  childrenOf: (node: Node) => readonly Node[];
}

export const treeOf = (options: readonly Option[], fields: OptionFields = {}): Tree<Option> => ({
  roots: options,
  childrenOf: option => childrenOf(option, fields),
});
