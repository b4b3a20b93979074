import { makeAutoObservable, observableRef, reaction } from 'mobx';
import type { ReactElement } from 'react';
import { loadingState } from '@/services/notices/loading';

interface Guest {
  id: number;
  window: string;
  element: ReactElement;
}

/** The app's root and every open modal window, the topmost last. Each of them covers those before it. */
class Windows {
  ids: string[] = [];
  /** Those on their way out. An iPhone opens no modal window while another one closes, so the next one waits. */
  leaving: string[] = [];
  guests: Guest[] = [];
  /** The one that waits for what is loading. Whatever opens over it meanwhile, a question for one, covers that too. */
  waiting = '';
  private readonly apart = new Set<string>();
  private count = 0;

  constructor() {
    makeAutoObservable<this, 'count' | 'apart'>(this, {
      ids: observableRef,
      leaving: observableRef,
      guests: observableRef,
      count: false,
      apart: false,
    });
    reaction(
      () => loadingState.active,
      isActive => isActive && this.await(),
    );
  }

  /** Nothing that loads has to do with a window that stands apart. */
  open(id: string, isApart = false): void {
    if (isApart) this.apart.add(id);
    this.ids = [...this.ids, id];
  }

  close(id: string): void {
    this.ids = this.ids.filter(other => other !== id);
    this.apart.delete(id);
    this.guests = this.guests.map(guest => (guest.window === id ? { ...guest, window: this.top } : guest));
    if (this.waiting === id) this.await();
  }

  leave(id: string): void {
    this.leaving = [...this.leaving, id];
  }

  left(id: string): void {
    this.leaving = this.leaving.filter(other => other !== id);
  }

  get top(): string {
    return this.ids.at(-1) ?? '';
  }

  /** A portal: draws an element in the topmost window until the returned function takes it away. */
  receive(element: ReactElement): () => void {
    const id = ++this.count;
    this.guests = [...this.guests, { id, window: this.top, element }];
    return () => this.dismiss(id);
  }

  /** Draws what asks the user something. Takes it away with the answer, and settles with that. */
  present<Answer>(draw: (answer: (given: Answer) => void) => ReactElement): Promise<Answer> {
    return new Promise(resolve => {
      const leave = this.receive(
        draw(given => {
          leave();
          resolve(given);
        }),
      );
    });
  }

  private await(): void {
    this.waiting = this.ids.findLast(id => !this.apart.has(id)) ?? '';
  }

  private dismiss(id: number): void {
    this.guests = this.guests.filter(guest => guest.id !== id);
  }
}

export const windows = new Windows();
