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
    // The map SDK drops the tags that Android 11 and later put into pointers: leaving a map ended the app
    // (qiuxiang/react-native-amap3d#742).
    const application = Manifest.getMainApplicationOrThrow(project.modResults).$;
    Object.assign(application, { 'android:allowNativeHeapPointerTagging': 'false' });
    // Another text size made the activity anew, and what had been filled in was gone. Never "density": nothing would fit.
    const activity = Manifest.getMainActivityOrThrow(project.modResults).$;
    activity['android:configChanges'] += '|fontScale';
    return project;
  });

/** Android 15 and later draw texts by another width than React Native measures: with some phones' fonts the ends were missing. */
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

/** Only a release has the code of all packages checked, for which the template's 512 MB for classes are too little. */
const withMemory: ConfigPlugin = config =>
  withGradleProperties(config, project => {
    const limits = '-Xmx4096m -XX:MaxMetaspaceSize=2048m';
    BuildProperties.updateAndroidBuildProperty(project.modResults, 'org.gradle.jvmargs', limits);
    return project;
  });

/** What Android does wrong unless it is told otherwise. */
const withAndroidFixes: ConfigPlugin = config => withMemory(withStyles(withManifest(config)));

export default withAndroidFixes;
