import type { Tree } from './Tree';

/** The way down a tree that is open or chosen: one node per level, from the top. */
export type Path<Node> = readonly Node[];

/** Where a path leads. Records may keep no more of it than that. */
export const endOf = (path: unknown): unknown => [path].flat().at(-1);

/** Takes a node on its level. What was taken below another node there is dropped. */
export const selectNode = <Node>(path: Path<Node>, level: number, node: Node): Path<Node> =>
  path[level] === node ? path : [...path.slice(0, level), node];

/** As `step`, but a second tap on an open node folds it. */
export const toggleNode = <Node>(path: Path<Node>, level: number, node: Node): Path<Node> =>
  path[level] === node ? path.slice(0, level) : selectNode(path, level, node);

/** The lists that stand side by side, one per level: the top nodes, then what lies under each node of the path. */
export function treeColumns<Node>(tree: Tree<Node>, path: Path<Node>, depth: number): (readonly Node[])[] {
  return Array.from({ length: depth }, (_, level) => {
    if (level === 0) return tree.roots;
    const parent = path[level - 1];
    return parent === undefined ? [] : tree.childrenOf(parent);
  });
}

/** Nothing is left to choose: the last level is reached, or nothing lies under the last node. */
export function isComplete<Node>(tree: Tree<Node>, path: Path<Node>, depth: number): boolean {
  const last = path.at(-1);
  return last !== undefined && (path.length === depth || tree.childrenOf(last).length === 0);
}

/** Finds the node of each key level by level, as far as there are any. */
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
