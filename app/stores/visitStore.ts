import { api } from '@/api/api';
import { BaseStoreClass } from './BaseStoreClass';
import type { OptionItem } from './dictStore';

declare module '@/api/Calls' {
  interface Calls {
    /** The texts by their codes. */
    'visit.visitMode': () => Record<string, string> | undefined;
    'visit.visitPurpose': (query?: object) => Record<string, string> | undefined;
  }
}

type VisitListKind = 'mode' | 'purpose' | 'all';

interface LoadOptions {
  /** False returns the codes and texts as the server sends them. */
  transform?: boolean;
  params?: object;
}

type Texts = Record<string, string>;
/** Filters show `filterSelectName`. */
type VisitOption = OptionItem & { filterSelectName: string };
type Loaded = VisitOption[] | Texts;

/**
 * Modes and purposes of visits, for pickers and filters. No screen uses this store so far: they use `dictionary` and
 * `component/visit/purposes`.
 */
class VisitStore extends BaseStoreClass {
  readonly data: { visitMode: Loaded; visitPurpose: Loaded } = { visitMode: [], visitPurpose: [] };

  async getVisitModeOrPurpose(kind: VisitListKind = 'all', options?: LoadOptions): Promise<void> {
    if (kind !== 'purpose') this.data.visitMode = await this.getData('mode', options);
    if (kind !== 'mode') this.data.visitPurpose = await this.getData('purpose', options);
  }

  async getData(kind: VisitListKind, { transform = true, params }: LoadOptions = {}): Promise<Loaded> {
    const request = kind === 'mode' ? api.visit.visitMode() : api.visit.visitPurpose(params);
    const texts = (await request) ?? {};
    return transform ? this.transformData(texts) : texts;
  }

  transformData(texts: Texts = {}): VisitOption[] {
    return Object.entries(texts).map(([value, label]) => ({ value, label, filterSelectName: label }));
  }
}

export const visitStore = new VisitStore();
