import type { MentionType } from '@korvane/delta';
import type { TypographyProps } from '@korvane/ui-kit';
import { TEST_IDS } from '../../test-ids';

/** Props that apply to all parts of a text. */
export interface TextLook {
  /** The searched text, which is highlighted. */
  search?: string;
  size: TypographyProps['size'];
  /** The hashtag on whose page the text is shown. There it isn't a link. */
  hashtag?: string;
  /** Called by a press outside of mentions and links. */
  onPress?: () => void;
  testIds: TextTestIds;
}

interface TextTestIds extends Record<MentionType, string> {
  url: string;
  mail: string;
}

const { RENDER_TREE, TEXT } = TEST_IDS;

export const RICH_TEXT_IDS: TextTestIds = {
  profile: RENDER_TREE.MENTION_BUTTON,
  security: RENDER_TREE.MENTION_BUTTON,
  hashtag: RENDER_TREE.MENTION_BUTTON,
  url: RENDER_TREE.LINK_BUTTON,
  mail: RENDER_TREE.LINK_BUTTON,
};

export const PLAIN_TEXT_IDS: TextTestIds = {
  profile: TEXT.PROFILE_BUTTON,
  security: TEXT.SECURITY_BUTTON,
  hashtag: TEXT.HASHTAG_BUTTON,
  url: TEXT.URL_BUTTON,
  mail: TEXT.MAIL_BUTTON,
};
