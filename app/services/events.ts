/**
 * What screens tell each other, by name. Whoever emits an event declares it beside its payload:
 *
 *   declare module '@/services/events' {
 *     interface AppEvents { signerSelect: Signer }
 *   }
 */
export interface AppEvents {
  /** Events that pages of the admin web site emit through their web view; they send what they like. */
  [fromPage: `H5_${string}`]: object;
}

export type AppEvent = keyof AppEvents;

type Listener = (payload: never) => void;

const listeners = new Map<AppEvent, Set<Listener>>();

/** The app-wide event bus. Only who listens at that moment hears an event. Screens use `useDeviceEvent`. */
export const events = {
  emit: <Name extends AppEvent>(name: Name, payload: AppEvents[Name]): void => {
    const heard = [...(listeners.get(name) ?? [])] as ((payload: AppEvents[Name]) => void)[];
    heard.forEach(listener => listener(payload));
  },

  /** Listens until the returned function is called. */
  on: <Name extends AppEvent>(name: Name, listener: (payload: AppEvents[Name]) => void): (() => void) => {
    const own: Listener = payload => listener(payload);
    const all = listeners.get(name) ?? new Set();
    listeners.set(name, all.add(own));
    return () => void all.delete(own);
  },
};
