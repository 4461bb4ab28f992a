/**
 * Settings with which all services in `apps/mobile/native-services.cjs` are on. The native modules of
 * their packages are simulated, so the values only need the right form.
 */
export const SERVICE_SETTINGS = {
  EXPO_PUBLIC_DD_CLIENT_TOKEN: 'pub0123456789abcdef',
  EXPO_PUBLIC_DD_RUM_APPLICATION_ID: '3b9d0e47-8f2a-4c61-a7d5-02e9fb6c4138',
  EXPO_PUBLIC_DD_URL: 'https://reports.example.com',
  EXPO_PUBLIC_INTERCOM_APP_ID: 'abc123',
  EXPO_PUBLIC_INTERCOM_ANDROID_KEY: `android_sdk-${'0'.repeat(40)}`,
  EXPO_PUBLIC_INTERCOM_IOS_KEY: `ios_sdk-${'0'.repeat(40)}`,
  EXPO_PUBLIC_PLAID_SDK: '1',
  EXPO_PUBLIC_UPDATES_URL: 'https://updates.example.com',
  // Its private key was deleted.
  UPDATES_CERTIFICATE: '../../phones/certificate.pem',
};
