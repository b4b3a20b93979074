import { generateKeyPairSync } from 'node:crypto';
import JSEncrypt from 'jsencrypt';
import { configEnvMap, setEnv } from '@/config/env';
import { EncryptUtil } from './EncryptUtil';

it('encrypts with the public key of the current environment', () => {
  const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
  configEnvMap.pre.ENCRYPT_PUBLIC_KEY = publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
  setEnv('pre');

  const server = new JSEncrypt();
  server.setPrivateKey(privateKey.export({ type: 'pkcs1', format: 'pem' }).toString());
  expect(server.decrypt(EncryptUtil.encrypt('密码 123') || '')).toBe('密码 123');
});
