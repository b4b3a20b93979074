import { type ComponentType, createContext, type ReactNode, useCallback, useContext, useState } from 'react';
import { codePrefetch } from '@/platform/codePrefetch';

interface PopupsProps<Request> {
  /** Whenever this changes, the popup has to open. */
  request: Request;
}

interface Shown<Request> {
  Popups: ComponentType<PopupsProps<Request>>;
  request: Request;
}

/** Popups that any screen can open without rendering them itself. Their code is loaded when it is first needed. */
export function popupService<Request>(load: () => Promise<ComponentType<PopupsProps<Request>>>) {
  codePrefetch.add(load);
  const Opener = createContext<(request: Request) => void>(() => undefined);

  function Provider({ children }: { children: ReactNode }) {
    const [shown, setShown] = useState<Shown<Request>>();
    const open = useCallback(async (request: Request) => {
      try {
        setShown({ Popups: await load(), request });
      } catch {
        $toast('网络连接错误！');
      }
    }, []);
    return (
      <Opener.Provider value={open}>
        {children}
        {shown && <shown.Popups request={shown.request} />}
      </Opener.Provider>
    );
  }
  return { Provider, useOpen: () => useContext(Opener) };
}
