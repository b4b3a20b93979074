/** Gives access to any tree: options that hold their children, or regions from a table. */
export interface Tree<Node> {
  roots: readonly Node[];
  childrenOf: (node: Node) => readonly Node[];
}
