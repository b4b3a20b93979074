import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';

/** Read during the build, so that no file of the native project contains the passwords. */
const SETTINGS = `def releaseSettings = new groovy.json.JsonSlurper().parseText(["node", "--print", """
    const { loadProjectEnv } = require(require.resolve('@expo/env', { paths: [require.resolve('expo/package.json')] }));
    loadProjectEnv('..', { mode: 'production', silent: true });
    JSON.stringify(process.env)
"""].execute(null, rootDir).text)

`;

const SIGNING = `signingConfigs {
        release {
            if (releaseSettings.ANDROID_KEYSTORE) storeFile file(releaseSettings.ANDROID_KEYSTORE)
            storePassword releaseSettings.ANDROID_KEYSTORE_PASSWORD
            keyAlias releaseSettings.ANDROID_KEY_ALIAS
            keyPassword releaseSettings.ANDROID_KEY_PASSWORD
        }`;

const CHECK = `
gradle.taskGraph.whenReady { graph ->
    def isRelease = graph.allTasks.any { it.name in ['packageRelease', 'packageReleaseBundle'] }
    if (isRelease && !releaseSettings.ANDROID_KEYSTORE) {
        throw new GradleException('A release needs a keystore of its own: see ANDROID_KEYSTORE in .env.example')
    }
}
`;

/** Signs releases with our own key, and refuses to build any without it. The template's key is public. */
const withReleaseKey: ConfigPlugin = config =>
  withAppBuildGradle(config, project => {
    const signed = project.modResults.contents
      .replace('android {', () => SETTINGS + 'android {')
      .replace('signingConfigs {', () => SIGNING)
      .replace(/(release \{[^}]*signingConfig signingConfigs\.)debug/, '$1release');
    if (!signed.includes(SETTINGS) || !signed.includes('signingConfig signingConfigs.release')) {
      throw new Error('The generated project signs its releases in another way');
    }
    project.modResults.contents = signed + CHECK;
    return project;
  });

export default withReleaseKey;
