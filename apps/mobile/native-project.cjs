const {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAppBuildGradle,
  withGradleProperties,
  withMainActivity,
  withPlugins,
  withPodfile,
  withSettingsGradle,
} = require('expo/config-plugins');
const { minSdkVersion, unusedPackages } = require('./native-services.cjs');

/* Changes to the native projects for which Expo has no setting. */

/** All languages of the application are written from left to right, so Android must not mirror it. */
const withoutMirroring = (config) =>
  withAndroidManifest(config, (change) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(change.modResults);
    application['android:supportsRtl'] = 'false';
    // Packages can contain another value, which would be a conflict for Gradle.
    const replaced = new Set(application['tools:replace']?.split(','));
    application['tools:replace'] = [...replaced.add('android:supportsRtl')].join();
    AndroidConfig.Manifest.ensureToolsAvailable(change.modResults);
    return change;
  });

const HANDLED_CHANGES = ['fontScale', 'layoutDirection', 'locale', 'navigation', 'touchscreen'];

/**
 * Android creates an activity again after changes that it doesn't declare, and typed texts are lost.
 * React Native applies a new font size to the open screens, and the application has a language of
 * its own. Keyboards, mice and docks also change `navigation` and `touchscreen`, on which no screen
 * depends. `density` isn't declared: React Native 0.88 would keep the old size of texts then.
 */
const withKeptScreens = (config) =>
  withAndroidManifest(config, (change) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(change.modResults);
    const changes = new Set(activity['android:configChanges']?.split('|'));
    for (const name of HANDLED_CHANGES) changes.add(name);
    activity['android:configChanges'] = [...changes].join('|');
    return change;
  });

const CAMERA = ['android.hardware.camera', 'android.hardware.camera.autofocus'];

/**
 * Declares the camera as optional. Otherwise, Google Play hides applications with a camera permission
 * from devices without a camera.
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
 * Android stores the intent that first opened an activity, with its link or push message, and
 * repeats it when the system has ended the process, or when the application is opened from the list
 * of recent ones. These repetitions are dropped. A link that arrives before JavaScript runs causes
 * no event, so it is stored as the activity's intent, which JavaScript reads later.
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

/** Signs releases with the key of the settings, not with the public debug key. */
const withSigning = (config) =>
  withAppBuildGradle(config, (change) => {
    insert(change, { tag: 'signing', anchor: /^dependencies \{/, offset: 0 }, SIGNING);
    return change;
  });

const BUNDLING = `
tasks.withType(com.facebook.react.tasks.BundleHermesCTask).configureEach {
    outputs.upToDateWhen { false }
}`;

/**
 * Bundles the JavaScript in each build. Otherwise Gradle would use the former bundle unless a file
 * in this folder has changed, although the bundle also contains other packages and the settings.
 */
const withNewBundles = (config) =>
  withAppBuildGradle(config, (change) => {
    insert(change, { tag: 'bundling', anchor: /^dependencies \{/, offset: 0 }, BUNDLING);
    return change;
  });

const UNUSED = `[${unusedPackages.map((name) => `'${name}'`).join(', ')}]`;

/** Leaves out the Expo modules of services without a key. */
const withoutUnusedModules = (config) =>
  withPodfile(
    withSettingsGradle(config, (change) => {
      insert(
        change,
        { tag: 'unused-modules', anchor: /^expoAutolinking\.useExpoModules/, offset: 0 },
        `\nexpoAutolinking.exclude = ${UNUSED}`,
      );
      return change;
    }),
    (change) => {
      const { contents } = change.modResults;
      change.modResults.contents = contents.replace(
        /\buse_expo_modules!.*/,
        `use_expo_modules!(exclude: ${UNUSED})`,
      );
      return change;
    },
  );

/** Gradle refuses packages that need a newer version of Android than the application declares. */
const withMinSdkVersion = (config) =>
  withGradleProperties(config, (change) => {
    const key = 'android.minSdkVersion';
    change.modResults = change.modResults.filter((property) => property.key !== key);
    if (minSdkVersion) {
      change.modResults.push({ type: 'property', key, value: String(minSdkVersion) });
    }
    return change;
  });

/** Inserts code into a file of the project, unless it is already there. */
const insert = ({ modResults }, place, code) => {
  const options = { ...place, src: modResults.contents, newSrc: code.slice(1), comment: '//' };
  modResults.contents = CodeGenerator.mergeContents(options).contents;
};

module.exports = (config) =>
  withPlugins(config, [
    withoutMirroring,
    withKeptScreens,
    withOptionalCamera,
    withFreshIntents,
    withSigning,
    withNewBundles,
    withoutUnusedModules,
    withMinSdkVersion,
  ]);
