import type { RegionTreeNode } from '@/services/places/regions';
import type { FilterPath } from '../filterPanels/filterModel';

/** "全部" at the end of a path means everything under the node before it. On its own, it means the whole country. */
interface All {
  code: null;
  name: string;
}

const DEPTH = 3;

/** Whether everything under a node of the tree is chosen. */
function isWhole(all: Pick<RegionTreeNode, 'children'>, chosen: Pick<RegionTreeNode, 'children'>): boolean {
  return (all.children ?? []).every(child => {
    const own = chosen.children?.find(({ code }) => code === child.code);
    return own !== undefined && isWhole(child, own);
  });
}

export const isWholeCountry = (tree: readonly RegionTreeNode[], chosen: readonly RegionTreeNode[]) =>
  tree.length > 0 && isWhole({ children: [...tree] }, { children: [...chosen] });

/**
 * Converts the chosen regions to the value of an `AddressFilter`: one path for each. Regions that are no longer in the
 * tree are kept, so that opening the filter doesn't lose them.
 */
export function pathsOf(tree: readonly RegionTreeNode[], chosen: readonly RegionTreeNode[]): FilterPath[] {
  if (isWholeCountry(tree, chosen)) return [[{ code: null, name: '全国' } satisfies All]];

  const under = (
    nodes: readonly RegionTreeNode[],
    among: readonly RegionTreeNode[],
    above: FilterPath,
  ): FilterPath[] =>
    nodes.flatMap(node => {
      const own = among.find(({ code }) => code === node.code);
      const path = [...above, own ?? node];
      if (own && path.length < DEPTH && isWhole(own, node)) {
        return [[...path, { code: null, name: '全部' } satisfies All]];
      }
      return node.children?.length ? under(node.children, own?.children ?? [], path) : [path];
    });
  return under(chosen, tree, []);
}

/** Converts such paths back to regions, each with the regions that contain it. */
export function regionsOfPaths(
  tree: readonly RegionTreeNode[],
  paths: readonly FilterPath[],
): RegionTreeNode[] {
  const country: Pick<RegionTreeNode, 'children'> = {};
  for (const path of paths as readonly (readonly (RegionTreeNode | All)[])[]) {
    let parent = country;
    let below: readonly RegionTreeNode[] | undefined = tree;
    for (const node of path) {
      if (node.code === null) {
        parent.children = below && [...below];
        break;
      }
      const { parentCode, code, name, children } = node;
      const siblings = (parent.children ??= []);
      let own = siblings.find(other => other.code === code);
      if (!own) siblings.push((own = { parentCode, code, name }));
      [parent, below] = [own, children];
    }
  }
  return country.children ?? [];
}
