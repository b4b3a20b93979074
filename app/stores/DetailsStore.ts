import { action, makeObservable, observableRef, runInAction } from 'mobx';
import { latest } from '@/services/latest';
import { BaseStoreClass } from './BaseStoreClass';

/** The record that a detail screen shows, shared with its tabs. It stays until the next one is opened. */
export class DetailsStore<Details extends object> extends BaseStoreClass {
  protected details: Partial<Details> = {};
  private startRequest = latest();

  constructor(private load: (query: { id: string }) => Promise<Details>) {
    super();
    makeObservable<this, 'details'>(this, { details: observableRef, clear: action });
  }

  clear(): void {
    this.startRequest();
    this.details = {};
  }

  /** Loads the record and returns it. A late response doesn't replace a record that was opened in the meantime. */
  protected async get(id: string): Promise<Details> {
    const isNewest = this.startRequest();
    // Screens that open before the response already need the new id. In notifications, the id may be a number.
    const { id: former } = this.details as { id?: unknown };
    if (String(former) !== String(id)) this.set({ id } as object as Details);
    const details = await this.load({ id });
    if (isNewest()) this.set(details);
    return details;
  }

  protected set(details: Details): void {
    runInAction(() => (this.details = details));
  }
}
