import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

/** What the package writes into the start of the app. The list of packages, made for the first screen, starts it as well. */
const EARLY_START = / *\/\/ CodePush: [^]*?CodePush\.getInstance\([^]*?catch [^]*?\}\n/;

/** React Native makes this handler for whoever asks first, and two threads that do so at once can end the app. */
const HANDLER = '    com.facebook.react.bridge.UiThreadUtil.getUiThreadHandler()\n';

/**
 * Hot updates begin with the first screen. Android also starts the app without one, as when a notification comes: an update
 * that waits for the next start would count as tried then, and as failed at the start after it
 * (microsoft/react-native-code-push#2305).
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
