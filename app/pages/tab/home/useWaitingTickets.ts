import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { api } from '@/api/api';
import { EventIds } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import { userStore } from '@/stores/userStore';

declare module '@/api/Calls' {
  interface Calls {
    'ticket.treatmentSize': () => number;
  }
}

/** The number of waiting customer-service tickets, as badge text. Reloaded whenever the tab comes to the front. */
export function useWaitingTickets(): string {
  const [count, setCount] = useState(0);

  useFocusEffect(
    useCallback(() => {
      if (!userStore.isConfirmToken) return;
      api.ticket.treatmentSize().then(
        (size = 0) => {
          const waiting = Math.max(size, 0);
          setCount(waiting);
          void Omega.onEvent(EventIds.Home.ope_home_contactcsreminder_sw, { treatmentOrderCount: waiting });
        },
        (error: Error) => $error('[getTreatmentSize] error:', error.message),
      );
    }, []),
  );

  if (count > 99) return '...';
  return count ? String(count) : '';
}
