import type { LetterGroup } from '@/kit/choosing/LetterGroup';

declare module '@/api/Calls' {
  interface Calls {
    'customer.customerSignerList': (query: { signerName?: string }) => LetterGroup<PickedSigner>[];
  }
}

/** A person chosen on the screen of signers. */
export interface PickedSigner {
  /** Missing if the user has typed the name of somebody whom the server doesn't know. */
  id?: string;
  signerName: string;
  signerPhone?: string;
  signerIdNumber?: string;
}

declare module '@/services/events' {
  interface AppEvents {
    /** The user has chosen a signer. */
    signerSelect: PickedSigner;
  }
}
