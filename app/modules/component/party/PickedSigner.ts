import type { LetterGroup } from '@/kit/choosing/LetterGroup';

declare module '@/api/Calls' {
  interface Calls {
    'customer.customerSignerList': (query: { signerName?: string }) => LetterGroup<PickedSigner>[];
  }
}

/** Somebody chosen on the screen of signers. */
export interface PickedSigner {
  /** Unknown to the server when the name was typed. */
  id?: string;
  signerName: string;
  signerPhone?: string;
  signerIdNumber?: string;
}

declare module '@/services/events' {
  interface AppEvents {
    /** Somebody was chosen to sign. */
    signerSelect: PickedSigner;
  }
}
