const {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAppBuildGradle,
  withMainActivity,
  withPlugins,
} = require('expo/config-plugins');

/*
 * What the native projects need, and no setting of Expo's gives them.
 */

/** All languages of the application run from left to right, so Android must not mirror it. */
const withoutMirroring = (config) =>
  withAndroidManifest(config, (change) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(change.modResults);
    application['android:supportsRtl'] = 'false';
    // A package may say otherwise for itself, and Gradle refuses to choose.
    const replaced = new Set(application['tools:replace']?.split(','));
    application['tools:replace'] = [...replaced.add('android:supportsRtl')].join();
    AndroidConfig.Manifest.ensureToolsAvailable(change.modResults);
    return change;
  });

const CAMERA = ['android.hardware.camera', 'android.hardware.camera.autofocus'];

/**
 * Google Play takes a permission for the camera as a condition, and offers the application to no
 * device without one, unless it is told otherwise.
 */
const withOptionalCamera = (config) =>
  withAndroidManifest(config, (change) => {
    change.modResults.manifest['uses-feature'] = CAMERA.map((name) => ({
      $: { 'android:name': name, 'android:required': 'false' },
    }));
    return change;
  });

const NEW_INTENT = `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`;
const FORGET_OLD_INTENT = `
    val isFromRecents =
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }`;

/**
 * Android keeps the intent that first opened an activity, with its link or the message that was
 * pressed. It comes again when the system has ended the process meanwhile, or when the application is
 * opened from the list of recent ones. A link that arrives before any JavaScript runs is told to
 * nobody: JavaScript asks for the activity's own intent later.
 */
const withFreshIntents = (config) =>
  withMainActivity(config, (change) => {
    insert(change, { tag: 'new-intent', anchor: /^class MainActivity/, offset: 1 }, NEW_INTENT);
    insert(
      change,
      { tag: 'old-intent', anchor: /super\.onCreate\(/, offset: 0 },
      FORGET_OLD_INTENT,
    );
    return change;
  });

const SIGNING = `
if (System.getenv('ANDROID_KEYSTORE')) {
    android.signingConfigs {
        store {
            storeFile = rootDir.parentFile.toPath().resolve(System.getenv('ANDROID_KEYSTORE')).toFile()
            storePassword = System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias = System.getenv('ANDROID_KEY_ALIAS')
            keyPassword = System.getenv('ANDROID_KEY_PASSWORD') ?: storePassword
        }
    }
    android.buildTypes.release.signingConfig = android.signingConfigs.store
}`;

/** Without a key of its own, a release is signed with one that everybody has. */
const withSigning = (config) =>
  withAppBuildGradle(config, (change) => {
    insert(change, { tag: 'signing', anchor: /^dependencies \{/, offset: 0 }, SIGNING);
    return change;
  });

/** Puts code into a file of the project once, however often the project is brought up to date. */
const insert = ({ modResults }, place, code) => {
  const options = { ...place, src: modResults.contents, newSrc: code.slice(1), comment: '//' };
  modResults.contents = CodeGenerator.mergeContents(options).contents;
};

module.exports = (config) =>
  withPlugins(config, [withoutMirroring, withOptionalCamera, withFreshIntents, withSigning]);
