import { AndroidConfig, type ConfigPlugin, withInfoPlist, withStringsXml } from 'expo/config-plugins';

const NAME = 'CodePushPublicKey';

/** Phones then install only those hot updates that were signed with the key's other half. */
const withUpdateSignature: ConfigPlugin<{ publicKey: string }> = (config, { publicKey }) => {
  if (!publicKey) return config;
  const withKeyOnIos = withInfoPlist(config, project => {
    project.modResults[NAME] = publicKey;
    return project;
  });
  return withStringsXml(withKeyOnIos, project => {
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
