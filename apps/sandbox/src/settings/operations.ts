import { isLanguage } from '../accounts/user.ts';
import { isTooLong, refuse } from '../api/input.ts';
import type { Subject } from '../api/subject.ts';
import { sendMail, TEAM_ADDRESS } from '../mail/outbox.ts';

const MOST_LANGUAGES = 50;
const LONGEST_MESSAGE = 5000;

export const settings: Subject = {
  signedIn: {
    createFeedback({ payload }: { payload: { message: string } }, context) {
      const { account } = context;
      const { message } = payload;
      refuse({
        message: message.trim() ? isTooLong(message, LONGEST_MESSAGE) : 'Please write something.',
      });
      const subject = `Feedback from ${account.email}`;
      sendMail(context, {
        account: account.id,
        link: null,
        subject,
        text: message,
        to: TEAM_ADDRESS,
      });
      return true;
    },
    getFeedSettings: (_, { account }) => ({ languages: account.feed_languages }),
    updateFeedSettings(
      { payload }: { payload: { languages?: (string | null)[] | null } },
      { account, store },
    ) {
      const languages = (payload.languages ?? account.feed_languages).filter(
        (code) => code !== null,
      );
      const isKnown = languages.length <= MOST_LANGUAGES && languages.every(isLanguage);
      refuse({ languages: !isKnown && 'Unknown language.' });
      store.change(() => {
        account.feed_languages = languages;
      });
      return { languages };
    },
  },
};
