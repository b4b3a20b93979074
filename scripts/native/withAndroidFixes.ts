import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withGradleProperties,
} from 'expo/config-plugins';

const { BuildProperties, Manifest, Styles } = AndroidConfig;

const withManifest: ConfigPlugin = config =>
  withAndroidManifest(config, project => {
    // The map SDK drops the tags that Android 11 and later put into pointers, so closing a map crashed the app
    // (qiuxiang/react-native-amap3d#742).
    const application = Manifest.getMainApplicationOrThrow(project.modResults).$;
    Object.assign(application, { 'android:allowNativeHeapPointerTagging': 'false' });
    // Without this, a new text size recreates the activity, and everything that was filled in is lost. Don't add
    // "density": the layout would no longer fit the screen.
    const activity = Manifest.getMainActivityOrThrow(project.modResults).$;
    activity['android:configChanges'] += '|fontScale';
    return project;
  });

/** Android 15 and later measure texts differently from React Native, which cut off their ends in some phones' fonts. */
const withStyles: ConfigPlugin = config =>
  withAndroidStyles(config, project => {
    project.modResults = Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
    });
    return project;
  });

/** Release builds also check the code of all packages. The template's 512 MB for classes are too little for that. */
const withMemory: ConfigPlugin = config =>
  withGradleProperties(config, project => {
    const limits = '-Xmx4096m -XX:MaxMetaspaceSize=2048m';
    BuildProperties.updateAndroidBuildProperty(project.modResults, 'org.gradle.jvmargs', limits);
    return project;
  });

/** Works around problems that only occur on Android. */
const withAndroidFixes: ConfigPlugin = config => withMemory(withStyles(withManifest(config)));

export default withAndroidFixes;
