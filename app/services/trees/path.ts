import type { Tree } from './Tree';

/** A path through a tree, such as the nodes that are open or chosen: one per level, from the top. */
export type Path<Node> = readonly Node[];

/** The last entry of a path. Some records store only that, not the whole path. */
export const endOf = (path: unknown): unknown => [path].flat().at(-1);

/** Chooses a node on a level. If that changes the path, the levels below are cleared. */
export const selectNode = <Node>(path: Path<Node>, level: number, node: Node): Path<Node> =>
  path[level] === node ? path : [...path.slice(0, level), node];

/** Like `selectNode`, but choosing an open node again closes it. */
export const toggleNode = <Node>(path: Path<Node>, level: number, node: Node): Path<Node> =>
  path[level] === node ? path.slice(0, level) : selectNode(path, level, node);

/** The columns to show side by side: the top nodes, then the children of each node of the path. */
export function treeColumns<Node>(tree: Tree<Node>, path: Path<Node>, depth: number): (readonly Node[])[] {
  return Array.from({ length: depth }, (_, level) => {
    if (level === 0) return tree.roots;
    const parent = path[level - 1];
    return parent === undefined ? [] : tree.childrenOf(parent);
  });
}

/** Whether nothing is left to choose: the last level is reached, or the last node has no children. */
export function isComplete<Node>(tree: Tree<Node>, path: Path<Node>, depth: number): boolean {
  const last = path.at(-1);
  return last !== undefined && (path.length === depth || tree.childrenOf(last).length === 0);
}

/** Finds the node of each key, level by level. It stops at the first key that the tree doesn't have. */
export function pathOf<Node>(
  tree: Tree<Node>,
  keys: readonly unknown[],
  keyOf: (node: Node) => unknown,
): Path<Node> {
  const path: Node[] = [];
  let list = tree.roots;
  for (const key of keys) {
    const node = list.find(other => keyOf(other) === key);
    if (node === undefined) break;
    path.push(node);
    list = tree.childrenOf(node);
  }
  return path;
}
