import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

interface Mend {
  file: string;
  /** Without one, the file is ours. */
  fault?: string | RegExp;
  mended: string;
  /** How often it stands there: once, unless it is said. */
  times?: number;
  /** Where the fault was reported, as far as anybody did: there it says which version is without it. */
  report?: string;
}

const WECHAT_IOS = 'expo-native-wechat/ios/ExpoNativeWechatModule.swift';
const WECHAT_ANDROID = 'expo-native-wechat/android/src/main/java/expo/modules/nativewechat';
const WEB_VIEW = 'react-native-webview/android/src/main';
const WEB_VIEW_JAVA = `${WEB_VIEW}/java/com/reactnativecommunity/webview`;
const PDF_JAVA = 'react-native-pdf/android/src/main/java';
const UPDATES_ANDROID =
  '@code-push-next/react-native-code-push/android/app/src/main/java/com/microsoft/codepush/react';
const UPDATES_IOS = '@code-push-next/react-native-code-push/ios/CodePush/CodePushPackage.m';

/** Android has nothing to hand on where a picture's address answers with something else. */
const noPicture = { fault: 'fun onResponse(bitmap: Bitmap)', mended: 'fun onResponse(bitmap: Bitmap?)' };

/** What is wrong in packages, for as long as they have the fault. ARCHITECTURE.md tells until when. */
const MENDS: Mend[] = [
  {
    // The picture of a card was left out when it had come, and ended the app when it hadn't.
    file: WECHAT_IOS,
    fault: 'if data == nil {',
    mended: 'if UIImage(data: data ?? Data()) != nil {',
    times: 3,
  },
  // A card goes without its picture then, and a picture that is none is not sent: both ended the app.
  { file: `${WECHAT_ANDROID}/ExpoNativeWechatUtils.kt`, ...noPicture },
  { file: `${WECHAT_ANDROID}/ExpoNativeWechatModule.kt`, ...noPicture, times: 4 },
  {
    file: `${WECHAT_ANDROID}/ExpoNativeWechatModule.kt`,
    fault: 'WXImageObject(bitmap)',
    mended:
      'WXImageObject(bitmap ?: return sendEvent("ResponseData", bundleOf("id" to params.id, "success" to false)))',
  },
  {
    // Any app can send what WeChat's answers come by, with anything in it or nothing.
    file: `${WECHAT_ANDROID}/ExpoNativeWechatModule.kt`,
    fault: 'handleIntent(intent.extras!!["intent"] as Intent?)',
    mended: 'runCatching { handleIntent(intent.extras!!["intent"] as Intent) }',
  },
  {
    // Expo's modules need its plugin: built without it, this one ended the app while it was registered.
    file: 'expo-gaode-map/android/build.gradle',
    fault: /^apply plugin[^]*?(?=logger\.warn\()/g,
    mended: `plugins {
  id 'com.android.library'
  id 'expo-module-gradle-plugin'
}

group = 'expo.modules.gaodemap'

`,
  },
  {
    // The type has another name in some versions of the map SDK, and the build stopped.
    report: 'TomWq/expo-gaode-map#39',
    file: 'expo-gaode-map/ios/modules/LocationManager.swift',
    fault: `AMapRegionLanguageType.RawValue) {
        if let language = AMapRegionLanguageType(rawValue: rawValue) {
            ensureLocationManager()?.reGeocodeLanguage = language
        }`,
    mended: `Int) {
        ensureLocationManager()?.setValue(rawValue, forKey: "reGeocodeLanguage")`,
  },
  {
    // Since iPhone apps have scenes, the old way finds no window: camera, album and share sheet didn't open.
    report: 'expo/expo#50363',
    file: 'expo-modules-core/ios/Utilities/Utilities.swift',
    fault: 'UIApplication.shared.keyWindow?.rootViewController',
    mended: 'SceneGeometry.keyWindow()?.rootViewController',
  },
  {
    // Nor did a downloaded file.
    file: 'react-native-blob-util/ios/ReactNativeBlobUtil/ReactNativeBlobUtil.mm',
    fault: '[UIApplication sharedApplication].keyWindow',
    mended: '[UIApplication sharedApplication].delegate.window',
  },
  {
    // Once Android had made the activity anew, camera and album stayed shut until the app was ended.
    report: 'expo/expo#50386',
    file: 'expo-modules-core/android/src/main/java/expo/modules/kotlin/activityresult/AppContextActivityResultRegistry.kt',
    fault: '?: throw IllegalStateException("Attempting to launch',
    mended: `?: kotlinx.coroutines.runBlocking(kotlinx.coroutines.Dispatchers.Main.immediate) {
            register(key, activity, contract, fallbackCallback)
            keyToRequestCode[key]
          }
          ?: throw IllegalStateException("Attempting to launch`,
  },
  {
    // A recording of the screen was made ready though nobody had asked for one, and could end the app.
    report: 'getsentry/sentry-react-native#5679',
    file: '@sentry/react-native/ios/RNSentry.mm',
    fault: '    [RNSentryReplay postInit];',
    mended: '    if (isSessionReplayEnabled) [RNSentryReplay postInit];',
  },
  {
    // A document was closed while another thread drew its page: the app ended.
    report: 'wonday/react-native-pdf#1041',
    file: `${PDF_JAVA}/org/wonday/pdf/PdfView.java`,
    fault: '    private int getPdfPageCount(',
    mended: `    @Override
    public void recycle() {
        com.github.barteksc.pdfviewer.DrawnPage.await(this);
        super.recycle();
    }

    private int getPdfPageCount(`,
  },
  {
    // The drawing thread is known only in the viewer's own package.
    file: `${PDF_JAVA}/com/github/barteksc/pdfviewer/DrawnPage.java`,
    mended: `package com.github.barteksc.pdfviewer;

import java.util.concurrent.CountDownLatch;
import java.util.concurrent.TimeUnit;

public class DrawnPage {
    /** Drops the pages that are still to be drawn, and waits for the one that is being drawn. */
    public static void await(PDFView view) {
        RenderingHandler drawing = view.renderingHandler;
        if (drawing == null) return;
        drawing.stop();
        drawing.removeMessages(RenderingHandler.MSG_RENDER_TASK);
        CountDownLatch drawn = new CountDownLatch(1);
        if (!drawing.post(drawn::countDown)) return;
        try {
            // Android asks whether to end an app that stands still for five seconds.
            drawn.await(4, TimeUnit.SECONDS);
        } catch (InterruptedException e) {
            Thread.currentThread().interrupt();
        }
    }
}
`,
  },
  {
    // A page's own scripts could run before the login lay in its storage. Where the phone can't do it, the old way remains.
    report: 'react-native-webview/react-native-webview#1609',
    file: `${WEB_VIEW_JAVA}/RNCWebViewManagerImpl.kt`,
    fault: '        view.injectedJSBeforeContentLoaded = value\n',
    mended: `        view.injectedJSBeforeContentLoaded = value
        if (!value.isNullOrEmpty() && WebViewFeature.isFeatureSupported(WebViewFeature.DOCUMENT_START_SCRIPT)) {
            runCatching {
                // The first web view may come before its engine, which refuses scripts until it runs. This starts it.
                android.webkit.WebStorage.getInstance()
                androidx.webkit.WebViewCompat.addDocumentStartJavaScript(view, "(function() {\\n$value\\n})();", setOf("*"))
            }
        }
`,
  },
  {
    // Every page had the camera unasked, as the app itself may use it.
    report: 'react-native-webview/react-native-webview#3733',
    file: `${WEB_VIEW_JAVA}/RNCWebChromeClient.java`,
    fault: '    public void onPermissionRequest(final PermissionRequest request) {\n',
    mended: `    public void onPermissionRequest(final PermissionRequest request) {
        if (!java.util.Arrays.asList(request.getResources()).contains(PermissionRequest.RESOURCE_VIDEO_CAPTURE)) {
            answer(request);
            return;
        }
        Activity activity = this.mWebView.getThemedReactContext().getCurrentActivity();
        if (activity == null || activity.isFinishing()) {
            request.deny();
            return;
        }
        new android.app.AlertDialog.Builder(activity)
            .setMessage("允许“" + request.getOrigin().getHost() + "”使用相机？")
            .setNegativeButton("不允许", (dialog, button) -> request.deny())
            .setPositiveButton("允许", (dialog, button) -> answer(request))
            .setCancelable(false)
            .show();
    }

    private void answer(final PermissionRequest request) {
`,
  },
  {
    // Photos taken for a page lay where other apps can read them, for good. This folder is emptied.
    file: `${WEB_VIEW_JAVA}/RNCWebViewModuleImpl.java`,
    fault: 'File storageDir = mContext.getExternalFilesDir(null);',
    mended: `File storageDir = new File(mContext.getCacheDir(), "ImagePicker");
            storageDir.mkdirs();`,
  },
  {
    file: `${WEB_VIEW}/res/xml/file_provider_paths.xml`,
    fault: '<paths>\n',
    mended: '<paths>\n  <cache-path name="pictures" path="ImagePicker/" />\n',
  },
  // Whoever answers for the update service could run code of their own. The hash of an update became a path, whatever it
  // was; what was refused stayed, and ran after a rollback; a plain file needed no signature.
  {
    file: `${UPDATES_ANDROID}/CodePushUpdateManager.java`,
    fault: '    public void downloadPackage(JSONObject updatePackage, String expectedBundleFileName,\n',
    mended: `    public void downloadPackage(JSONObject updatePackage, String bundle, DownloadProgressCallback progress, String key) throws IOException {
        String hash = updatePackage.optString(CodePushConstants.PACKAGE_HASH_KEY, "");
        if (!hash.matches("[0-9a-f]{64}")) throw new CodePushInvalidUpdateException("The update is not named by its hash.");
        String folder = getPackageFolderPath(hash);
        try {
            take(updatePackage, bundle, progress, key);
            if (key != null && !FileUtils.fileAtPathExists(CodePushUpdateUtils.getSignatureFilePath(folder))) {
                throw new CodePushInvalidUpdateException("The update is not signed.");
            }
        } catch (RuntimeException | IOException e) {
            FileUtils.deleteDirectoryAtPath(folder);
            throw e;
        }
    }

    private void take(JSONObject updatePackage, String expectedBundleFileName,
`,
  },
  {
    file: UPDATES_IOS,
    fault: `    NSString *newUpdateHash = updatePackage[@"packageHash"];
`,
    mended: `    NSString *newUpdateHash = updatePackage[@"packageHash"];
    if (![newUpdateHash isKindOfClass:[NSString class]] || [newUpdateHash rangeOfString:@"^[0-9a-f]{64}$" options:NSRegularExpressionSearch].length != 64) {
        return failCallback([CodePushErrorUtils errorWithMessage:@"The update is not named by its hash."]);
    }
    void (^fail)(NSError *) = failCallback;
    failCallback = ^(NSError *err) {
        [[NSFileManager defaultManager] removeItemAtPath:[CodePushPackage getPackageFolderPath:newUpdateHash] error:nil];
        fail(err);
    };
`,
  },
  {
    file: UPDATES_IOS,
    fault: `                                                    } else {
                                                        [[NSFileManager defaultManager] createDirectoryAtPath:newUpdateFolderPath`,
    mended: `                                                    } else {
                                                        if (publicKey != nil) {
                                                            failCallback([CodePushErrorUtils errorWithMessage:@"The update is not signed."]);
                                                            return;
                                                        }
                                                        [[NSFileManager defaultManager] createDirectoryAtPath:newUpdateFolderPath`,
  },
  // The signature leaves out some folders, such as "__MACOSX": code that was added there ran as if it were signed.
  {
    file: `${UPDATES_ANDROID}/CodePushUpdateManager.java`,
    fault: /if \(relativeBundlePath == null\) \{(?=\s+throw)/g,
    mended:
      'if (relativeBundlePath == null || stringPublicKey != null && !relativeBundlePath.equals(CodePushUtils.appendPathComponent("CodePush", expectedBundleFileName))) {',
  },
  {
    file: UPDATES_IOS,
    fault: /if \(relativeBundlePath\) \{(?=\s+\[mutable)/g,
    mended:
      'if (relativeBundlePath && (publicKey == nil || [relativeBundlePath isEqualToString:[@"CodePush/" stringByAppendingString:expectedBundleFileName]])) {',
  },
  // What an update deletes is deleted before its signature is checked: that could be any file of the app.
  {
    file: `${UPDATES_ANDROID}/CodePushUpdateUtils.java`,
    fault: 'if (fileToDelete.exists()) {',
    mended:
      'if (!java.util.Arrays.asList(fileNameToDelete.split("/")).contains("..") && fileToDelete.exists()) {',
  },
  {
    file: UPDATES_IOS,
    fault: 'if ([[NSFileManager defaultManager] fileExistsAtPath:absoluteDeletedFilePath]) {',
    mended:
      'if (![deletedFileName.pathComponents containsObject:@".."] && [[NSFileManager defaultManager] fileExistsAtPath:absoluteDeletedFilePath]) {',
  },
  {
    // No test ran in a folder with round brackets in its name, as a second download has.
    file: 'error-stack-parser/error-stack-parser.js',
    fault: "urlLike.replace(/[()]/g, '')",
    mended: "urlLike.replace(/^\\(|\\)+$/g, '')",
    report: 'stacktracejs/error-stack-parser#62',
  },
];

for (const { file, fault, mended, times = 1, report } of MENDS) {
  const path = `node_modules/${file}`;
  const code = existsSync(path) ? readFileSync(path, 'utf8') : '';
  const isMended = (text: string) => text.split(mended).length - 1 === times;
  // A mended text may hold the fault's, which would be mended again with each install.
  if (isMended(code)) continue;
  const result = fault === undefined ? mended : code.replaceAll(fault, () => mended);
  if (!isMended(result)) {
    const place = String(fault).trim().split('\n')[0];
    throw new Error(
      `${path} has changed at "${place}". Does it still need to be mended? ${report ? `Its fault was reported as ${report}. ` : ''}See scripts/native/mendPackages.ts. After a change there, "npm ci" brings the packages as they were.`,
    );
  }
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, result);
}
