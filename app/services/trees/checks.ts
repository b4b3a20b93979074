import type { Tree } from './Tree';

/**
 * The checkboxes of a tree. Only the codes of checked leaves are stored. Whether the nodes above them are fully,
 * partly or not checked is derived from that, so the levels can't contradict each other.
 */
export type Checks = ReadonlySet<string>;

export type CheckState = 'full' | 'part' | 'none';

interface Coded {
  code: string;
}

function leavesOf<Node>(tree: Tree<Node>, node: Node): Node[] {
  const children = tree.childrenOf(node);
  return children.length > 0 ? children.flatMap(child => leavesOf(tree, child)) : [node];
}

export function stateOf<Node extends Coded>(tree: Tree<Node>, checks: Checks, node: Node): CheckState {
  if (checks.size === 0) return 'none';
  const leaves = leavesOf(tree, node);
  const checked = leaves.filter(leaf => checks.has(leaf.code)).length;
  if (checked === 0) return 'none';
  return checked === leaves.length ? 'full' : 'part';
}

/** Checks or unchecks all leaves under a node. */
export function check<Node extends Coded>(tree: Tree<Node>, checks: Checks, node: Node, on: boolean): Checks {
  const changed = new Set(checks);
  for (const { code } of leavesOf(tree, node)) {
    if (on) changed.add(code);
    else changed.delete(code);
  }
  return changed;
}

/** Copies all nodes that are fully or partly checked to a new tree. */
export function checkedTree<Node extends Coded, Result>(
  tree: Tree<Node>,
  checks: Checks,
  copy: (node: Node, children: Result[], parents: readonly Node[]) => Result,
): Result[] {
  const under = (nodes: readonly Node[], parents: readonly Node[]): Result[] =>
    nodes
      .filter(node => stateOf(tree, checks, node) !== 'none')
      .map(node => copy(node, under(tree.childrenOf(node), [...parents, node]), parents));
  return under(tree.roots, []);
}
