import { makeAutoObservable, observableRef, reaction } from 'mobx';
import type { ReactElement } from 'react';
import { loadingState } from '@/services/notices/loading';

interface Portal {
  id: number;
  window: string;
  element: ReactElement;
}

/** The app's root and every open modal window, the topmost last. Each of them covers those before it. */
class Windows {
  ids: string[] = [];
  /** The windows that are closing. Meanwhile an iPhone can't open another one, so the next window waits for them. */
  closing: string[] = [];
  /** The elements that `addPortal` renders, each with its window. */
  portals: Portal[] = [];
  /** The window that shows the loading overlay. Windows that open later, such as a question, cover the overlay. */
  loadingWindow = '';
  private readonly ignoringLoading = new Set<string>();
  private count = 0;

  constructor() {
    makeAutoObservable<this, 'count' | 'ignoringLoading'>(this, {
      ids: observableRef,
      closing: observableRef,
      portals: observableRef,
      count: false,
      ignoringLoading: false,
    });
    reaction(
      () => loadingState.active,
      isActive => isActive && this.moveLoadingToTop(),
    );
  }

  /** With `ignoresLoading`, the window never shows the loading overlay: it has nothing to do with what is loading. */
  open(id: string, ignoresLoading = false): void {
    if (ignoresLoading) this.ignoringLoading.add(id);
    this.ids = [...this.ids, id];
  }

  close(id: string): void {
    this.ids = this.ids.filter(other => other !== id);
    this.ignoringLoading.delete(id);
    this.portals = this.portals.map(portal =>
      portal.window === id ? { ...portal, window: this.top } : portal,
    );
    if (this.loadingWindow === id) this.moveLoadingToTop();
  }

  startClosing(id: string): void {
    this.closing = [...this.closing, id];
  }

  finishClosing(id: string): void {
    this.closing = this.closing.filter(other => other !== id);
  }

  get top(): string {
    return this.ids.at(-1) ?? '';
  }

  /** A portal: renders an element in the topmost window until the returned function is called. */
  addPortal(element: ReactElement): () => void {
    const id = ++this.count;
    this.portals = [...this.portals, { id, window: this.top, element }];
    return () => this.removePortal(id);
  }

  /** Shows an element that asks the user something. Removes it after the answer, and resolves with that. */
  present<Answer>(render: (answer: (given: Answer) => void) => ReactElement): Promise<Answer> {
    return new Promise(resolve => {
      const remove = this.addPortal(
        render(given => {
          remove();
          resolve(given);
        }),
      );
    });
  }

  private moveLoadingToTop(): void {
    this.loadingWindow = this.ids.findLast(id => !this.ignoringLoading.has(id)) ?? '';
  }

  private removePortal(id: number): void {
    this.portals = this.portals.filter(portal => portal.id !== id);
  }
}

export const windows = new Windows();
