import {
  type ComponentType,
  createContext,
  lazy,
  type ReactNode,
  Suspense,
  useContext,
  useState,
} from 'react';

interface PopupsProps<Request> {
  /** Each request is to be shown once. */
  request: Request;
}

/** Popups that any screen may open without holding them. Their code is loaded when the first one is asked for. */
export function popupService<Request extends object>(
  load: () => Promise<ComponentType<PopupsProps<Request>>>,
) {
  const Opener = createContext<(request: Request) => void>(() => undefined);
  const Popups = lazy(async () => ({ default: await load() }));

  function Provider({ children }: { children: ReactNode }) {
    const [request, open] = useState<Request>();
    return (
      <Opener.Provider value={open}>
        {children}
        {request && (
          <Suspense fallback={null}>
            <Popups request={request} />
          </Suspense>
        )}
      </Opener.Provider>
    );
  }
  return { Provider, useOpen: () => useContext(Opener) };
}
