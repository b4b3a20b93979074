import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

/** The code by which hot updates start together with the app. The first screen starts them anyway. */
const EARLY_START = / *\/\/ CodePush: [^]*?CodePush\.getInstance\([^]*?catch [^]*?\}\n/;

/** React Native creates this handler on first use. If two threads do that at the same time, the app can crash. */
const HANDLER = '    com.facebook.react.bridge.UiThreadUtil.getUiThreadHandler()\n';

/**
 * Starts hot updates with the first screen. Android also starts the app without any screen, for example when a
 * notification arrives. An update that is waiting for the next start would then count as tried, and at the following
 * start as failed (microsoft/react-native-code-push#2305).
 */
const withUpdatesAfterFirstScreen: ConfigPlugin = config =>
  withMainApplication(config, project => {
    const { contents } = project.modResults;
    if (!EARLY_START.test(contents))
      throw new Error('Hot updates begin at another place of the generated project');
    project.modResults.contents = contents.replace(EARLY_START, HANDLER);
    return project;
  });

export default withUpdatesAfterFirstScreen;
