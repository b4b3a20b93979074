/**
 * Events between screens, by name. Declare an event next to the code that emits it:
 *
 *   declare module '@/services/events' {
 *     interface AppEvents { signerSelect: Signer }
 *   }
 */
export interface AppEvents {
  /** Events that pages of the admin web site emit. Their payload can hold anything. */
  [fromPage: `H5_${string}`]: object;
}

export type AppEvent = keyof AppEvents;

type Listener = (payload: never) => void;

const listeners = new Map<AppEvent, Set<Listener>>();

/** The app-wide event bus. Events aren't stored: only current listeners receive them. Screens use `useDeviceEvent`. */
export const events = {
  emit: <Name extends AppEvent>(name: Name, payload: AppEvents[Name]): void => {
    const current = [...(listeners.get(name) ?? [])] as ((payload: AppEvents[Name]) => void)[];
    current.forEach(listener => listener(payload));
  },

  /** Listens until the returned function is called. */
  on: <Name extends AppEvent>(name: Name, listener: (payload: AppEvents[Name]) => void): (() => void) => {
    const own: Listener = payload => listener(payload);
    const all = listeners.get(name) ?? new Set();
    listeners.set(name, all.add(own));
    return () => void all.delete(own);
  },
};
