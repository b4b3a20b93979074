import { createPublicKey } from 'node:crypto';
import { AndroidConfig, type ConfigPlugin, withInfoPlist, withStringsXml } from 'expo/config-plugins';

const NAME = 'CodePushPublicKey';

interface Signature {
  publicKey: string;
  /** There is a server that phones take updates from. */
  isNeeded: boolean;
}

/** As phones read it. They take no update at all when the key is damaged, so there is no build with such a one. */
function readKey(text: string): string {
  if (!text) throw new Error('CODE_PUSH_SERVER_URL needs CODE_PUSH_PUBLIC_KEY, see .env.example');
  try {
    const key = createPublicKey(text);
    const isPublic = !text.includes('PRIVATE KEY');
    if (isPublic && key.asymmetricKeyType === 'rsa')
      return String(key.export({ type: 'spki', format: 'pem' })).trim();
  } catch {
    // Told below.
  }
  throw new Error('CODE_PUSH_PUBLIC_KEY is no public RSA key. Does it stand in quotes? See .env.example');
}

/** Phones then install only those hot updates that were signed with the key's other half. */
const withUpdateSignature: ConfigPlugin<Signature> = (config, { publicKey, isNeeded }) => {
  if (!publicKey && !isNeeded) return config;
  const withKeyOnIos = withInfoPlist(config, project => {
    project.modResults[NAME] = readKey(publicKey);
    return project;
  });
  return withStringsXml(withKeyOnIos, project => {
    const item = AndroidConfig.Resources.buildResourceItem({
      name: NAME,
      value: readKey(publicKey),
      translatable: false,
    });
    project.modResults = AndroidConfig.Strings.setStringItem([item], project.modResults);
    return project;
  });
};

export default withUpdateSignature;
