import { makeAutoObservable, observableRef } from 'mobx';
import type { RefObject } from 'react';

interface Row {
  id?: string | number;
}

/** What is needed of a paged list's handle. */
interface OpenList {
  getItem(index: number): object | undefined;
  getData(): object[];
  setItem(index: number, patch: object): void;
  deleteItem(index: number): void;
  refresh(): void;
}

/** The list and the row that a detail screen was opened from, so that it can keep them up to date. */
class CurrentListItemStore {
  flatListRef: RefObject<OpenList | null> | null = null;
  currentItemIndex: number | null = null;
  private row?: Row = undefined;

  constructor() {
    makeAutoObservable<this, 'row'>(this, { flatListRef: observableRef, row: false });
  }

  /** A new list has no opened row yet. */
  setFlatListRef = (ref: RefObject<OpenList | null>): void => {
    this.flatListRef = ref;
    this.currentItemIndex = null;
    this.row = undefined;
  };

  setCurrentItemIndex = (index: number): void => {
    this.currentItemIndex = index;
    this.row = this.flatListRef?.current?.getItem(index);
  };

  /** Merges a record into the opened row, unless it is the record of another row. */
  updateCurrentItem(item: object): void {
    const index = this.position((item as Row).id);
    if (index >= 0) this.flatListRef?.current?.setItem(index, item);
  }

  /** Takes the opened row out of the list; given an id, only the row of that record. */
  deleteCurrentItem(id?: Row['id']): void {
    const index = this.position(id);
    if (index >= 0) this.flatListRef?.current?.deleteItem(index);
  }

  refresh(): void {
    this.flatListRef?.current?.refresh();
  }

  /** Where the opened row stands by now: the list may have been reloaded since. */
  private position(id = this.row?.id): number {
    if (id === undefined || id !== this.row?.id) return -1;
    return this.flatListRef?.current?.getData().findIndex(row => (row as Row).id === id) ?? -1;
  }
}

export const currentListItemStore = new CurrentListItemStore();
