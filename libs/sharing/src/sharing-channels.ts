/** Keys are the system's names for the chosen target: an activity on iOS, a package on Android. */
const ShareEventMessages: Record<string, string> = {
  'net.whatsapp.WhatsApp.ShareExtension': 'whatsapp',
  'com.whatsapp': 'whatsapp',
  'com.apple.UIKit.activity.PostToTwitter': 'twitter',
  'com.twitter.android': 'twitter',
  'com.apple.UIKit.activity.Mail': 'email',
  'com.tinyspeck.chatlyio.share': 'Slack',
  'com.apple.UIKit.activity.CopyToPasteboard': 'Clipboard',
  'com.linkedin.LinkedIn.ShareExtension': 'linkedin',
  'com.linkedin.android': 'linkedin',
  'com.apple.UIKit.activity.Message': 'sms',
  'com.burbn.instagram.shareextension': 'instagram',
  'com.instagram.android': 'instagram',
  'com.apple.UIKit.activity.PostToFacebook': 'facebook',
  'com.facebook.katana': 'facebook',
  'ph.telegra.Telegraph.Share': 'telegram',
  'org.telegram.messenger': 'telegram',
};

/** The name of the service, the same on all systems. Unknown targets keep the system's name. */
export const getSharingChannel = (target?: string) =>
  target === undefined ? undefined : (ShareEventMessages[target] ?? target);
