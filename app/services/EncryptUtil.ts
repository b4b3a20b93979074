import JSEncrypt from 'jsencrypt';
import { ENCRYPT_PUBLIC_KEY } from '@/config/env';

/** Encrypts texts for the server of the current environment. Returns `false` if that fails. */
export const EncryptUtil = {
  encrypt(text: string): string | false {
    const rsa = new JSEncrypt();
    rsa.setPublicKey(ENCRYPT_PUBLIC_KEY);
    return rsa.encrypt(text);
  },
};
