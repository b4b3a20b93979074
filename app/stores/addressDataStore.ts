import { cloneDeep } from 'es-toolkit';
import { type RegionEntry, regionTable } from '@/config/regions/regionTable';
import { BaseStoreClass } from './BaseStoreClass';

interface RegionNode extends RegionEntry {
  children?: RegionNode[];
}

interface Regions {
  provinces: Record<string, RegionNode>;
  cities: Record<string, RegionNode[] | undefined>;
  districts: Record<string, RegionNode[] | undefined>;
}

function link({ provinces, cities, districts }: Regions): void {
  for (const city of Object.values(cities).flatMap(list => list ?? [])) city.children = districts[city.code];
  for (const province of Object.values(provinces)) province.children = cities[province.code];
}

/**
 * A copy of the region table, in which provinces and cities have `children`. The home tabs request these when they
 * start. To keep the start fast, the copy is only made when `Data` is first read.
 */
class AddressDataStore extends BaseStoreClass {
  private copy?: Regions;
  private isTree = false;

  get Data(): Regions {
    if (!this.copy) {
      const { provinceJson: provinces, cities, districts } = regionTable();
      this.copy = cloneDeep({ provinces, cities, districts });
      if (this.isTree) link(this.copy);
    }
    return this.copy;
  }

  formatAddressData(): void {
    this.isTree = true;
    if (this.copy) link(this.copy);
  }
}

export const addressDataStore = new AddressDataStore();
