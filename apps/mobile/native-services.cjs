require('./settings.cjs');

/**
 * Services of other companies that need native code on phones. A service whose settings are empty
 * leaves nothing in the application: its packages aren't linked, and its plugins don't run.
 * JavaScript leaves it out as well if the condition around its `import()` contains
 * `process.env.EXPO_PUBLIC_…` itself.
 */
const SERVICES = [
  {
    settings: ['EXPO_PUBLIC_DD_CLIENT_TOKEN', 'EXPO_PUBLIC_DD_RUM_APPLICATION_ID'],
    packages: ['@datadog/mobile-react-native'],
  },
  {
    settings: ['EXPO_PUBLIC_INTERCOM_APP_ID'],
    packages: ['@intercom/intercom-react-native'],
    plugins: [
      [
        '@intercom/intercom-react-native',
        {
          intercomRegion: { ap: 'AU', eu: 'EU' }[process.env.EXPO_PUBLIC_INTERCOM_REGION] ?? 'US',
          // Otherwise, applying the settings again would change the project's code.
          useManualInit: true,
        },
      ],
    ],
    questions: ['NSMicrophoneUsageDescription'],
  },
  {
    settings: ['EXPO_PUBLIC_PLAID_SDK'],
    packages: ['react-native-plaid-link-sdk'],
    // Android 7.1. Without this service, the application also runs on Android 7.0.
    minSdkVersion: 25,
  },
  {
    settings: ['EXPO_PUBLIC_UPDATES_URL'],
    packages: [
      'expo-updates',
      // Native packages that only this one needs.
      'expo-eas-client',
      'expo-json-utils',
      'expo-manifests',
      'expo-structured-headers',
      'expo-updates-interface',
    ],
  },
];

const isOn = ({ settings }) => settings.every((name) => process.env[name]);
const used = SERVICES.filter(isOn);
const unused = SERVICES.filter((service) => !isOn(service));

module.exports = {
  /** The packages that must not be linked. */
  unusedPackages: unused.flatMap(({ packages }) => packages),
  /** Permissions of `permission-questions.json` that iPhones never have to ask for. */
  unusedQuestions: unused.flatMap(({ questions = [] }) => questions),
  /** Plugins of the services that are on, in the form that `app.json` uses. */
  plugins: used.flatMap(({ plugins = [] }) => plugins),
  /** The lowest API level of Android that the services need, or undefined if they run on all. */
  minSdkVersion: used.find(({ minSdkVersion }) => minSdkVersion)?.minSdkVersion,
};
