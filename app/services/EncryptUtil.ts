import JSEncrypt from 'jsencrypt';
import { ENCRYPT_PUBLIC_KEY } from '@/config/env';

/** Encrypts texts that only the server of the environment in force can read; `false` when that is impossible. */
export const EncryptUtil = {
  encrypt(text: string): string | false {
    const rsa = new JSEncrypt();
    rsa.setPublicKey(ENCRYPT_PUBLIC_KEY);
    return rsa.encrypt(text);
  },
};
