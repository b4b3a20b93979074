import { childrenOf, type Option, type OptionFields } from './Option';

/** Where nodes come from: options that hold their children, or regions of a table. */
export interface Tree<Node> {
  roots: readonly Node[];
  childrenOf: (node: Node) => readonly Node[];
}

export const treeOf = (options: readonly Option[], fields: OptionFields = {}): Tree<Option> => ({
  roots: options,
  childrenOf: option => childrenOf(option, fields),
});
