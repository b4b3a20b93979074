import { createPublicKey } from 'node:crypto';
import { AndroidConfig, type ConfigPlugin, withInfoPlist, withStringsXml } from 'expo/config-plugins';

const NAME = 'CodePushPublicKey';

interface Signature {
  publicKey: string;
  /** Whether phones get updates from a server. */
  isNeeded: boolean;
}

/** The key in the format that phones read. A damaged key stops the build, as phones would refuse every update. */
function readKey(text: string): string {
  if (!text) throw new Error('CODE_PUSH_SERVER_URL needs CODE_PUSH_PUBLIC_KEY, see .env.example');
  try {
    const key = createPublicKey(text);
    const isPublic = !text.includes('PRIVATE KEY');
    if (isPublic && key.asymmetricKeyType === 'rsa')
      return String(key.export({ type: 'spki', format: 'pem' })).trim();
  } catch {
    // Reported below.
  }
  throw new Error('CODE_PUSH_PUBLIC_KEY is no public RSA key. Does it stand in quotes? See .env.example');
}

/** Makes phones install only hot updates that were signed with the matching private key. */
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
