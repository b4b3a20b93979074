import { AndroidConfig, type ConfigPlugin, withInfoPlist, withStringsXml } from 'expo/config-plugins';

const NAME = 'CodePushPublicKey';

interface Signature {
  publicKey: string;
  /** There is a server that phones take updates from. */
  isNeeded: boolean;
}

/** Phones then install only those hot updates that were signed with the key's other half. */
const withUpdateSignature: ConfigPlugin<Signature> = (config, { publicKey, isNeeded }) => {
  if (!publicKey && !isNeeded) return config;
  const check = () => {
    if (!publicKey) throw new Error('CODE_PUSH_SERVER_URL needs CODE_PUSH_PUBLIC_KEY, see .env.example');
  };
  const withKeyOnIos = withInfoPlist(config, project => {
    check();
    project.modResults[NAME] = publicKey;
    return project;
  });
  return withStringsXml(withKeyOnIos, project => {
    check();
    const item = AndroidConfig.Resources.buildResourceItem({
      name: NAME,
      value: publicKey,
      translatable: false,
    });
    project.modResults = AndroidConfig.Strings.setStringItem([item], project.modResults);
    return project;
  });
};

export default withUpdateSignature;
