import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';

/** Read while building, so that the passwords stand in no file of the project. */
const SIGNING = `signingConfigs {
        release {
            def keystore = System.getenv('ANDROID_KEYSTORE')
            if (keystore) storeFile file(keystore)
            storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias System.getenv('ANDROID_KEY_ALIAS')
            keyPassword System.getenv('ANDROID_KEY_PASSWORD')
        }`;

const CHECK = `
gradle.taskGraph.whenReady { graph ->
    def isRelease = graph.allTasks.any { it.name in ['packageRelease', 'packageReleaseBundle'] }
    if (isRelease && !System.getenv('ANDROID_KEYSTORE')) {
        throw new GradleException('A release needs a keystore of its own: see ANDROID_KEYSTORE in .env.example')
    }
}
`;

/** The template signs releases with a key that everybody has. There is none without the operator's own. */
const withReleaseKey: ConfigPlugin = config =>
  withAppBuildGradle(config, project => {
    const signed = project.modResults.contents
      .replace('signingConfigs {', SIGNING)
      .replace(/(release \{[^}]*signingConfig signingConfigs\.)debug/, '$1release');
    if (!signed.includes('signingConfig signingConfigs.release')) {
      throw new Error('The generated project signs its releases in another way');
    }
    project.modResults.contents = signed + CHECK;
    return project;
  });

export default withReleaseKey;
