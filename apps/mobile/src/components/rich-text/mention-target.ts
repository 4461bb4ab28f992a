import {
  CustomMentionType,
  getMentionObjDataFromScheme,
  MENTION_KEY_BY_TYPE,
  type Mention,
  type MentionData,
  MentionType,
} from '@korvane/delta';
import { Logger } from '@korvane/utils';
import { ROUTE } from '../../navigation/route';
import type { Destination } from '../../navigation/route-params';
import { followAbove } from '../../navigation/service';

const { PROFILE, INSTRUMENT, HASHTAG } = ROUTE.SHARED_ROUTES;

/** The screen that a mention in a rich text opens; null if there is none. */
export const getMentionRedirectData = ({
  value,
  scheme,
}: Pick<Mention, 'value' | 'scheme'>): Destination | null => {
  const data = getMentionObjDataFromScheme(scheme);
  if (data.type === MentionType.PROFILE) return [PROFILE.PROFILE, { username: value }];
  return getDestination(data);
};

const getDestination = (data: MentionData): Destination | null => {
  switch (data.type) {
    case MentionType.PROFILE:
      return [PROFILE.PROFILE, data.props];
    case MentionType.SECURITY:
      return [INSTRUMENT.DETAILS, { symbol: data.props.symbol }];
    case MentionType.HASHTAG:
      return [HASHTAG, { hashtag: data.props.name }];
    default:
      return null;
  }
};

/** Opens the screen, unless it is the page of the hashtag that is open already. */
export const openMention = (destination: Destination | null, hashtag = '') => {
  if (!destination) return;
  const [name, params] = destination;
  if (name !== HASHTAG || params.hashtag !== hashtag) followAbove(destination);
};

type RenderMentionOptions = MentionData & {
  /** The hashtag on whose page the mention is shown. */
  hashtag?: string;
};

/** The text of a mention in a plain text, and the props that make it clickable. */
export const getRenderMentionData = ({
  hashtag,
  ...data
}: RenderMentionOptions): [text: string, textProps: { onPress?: () => void }] => {
  const onPress = () => openMention(getDestination(data), hashtag);
  switch (data.type) {
    case MentionType.PROFILE:
      return [MENTION_KEY_BY_TYPE.profile + data.props.username, { onPress }];
    case MentionType.HASHTAG:
      return [MENTION_KEY_BY_TYPE.hashtag + data.props.name, { onPress }];
    case MentionType.SECURITY:
      return [MENTION_KEY_BY_TYPE.security + (data.props.ticker || data.props.symbol), { onPress }];
    case CustomMentionType.SEARCH:
      return [data.props.search, {}];
    default:
      Logger.error(`this mention type is not exist - "${data.type}"`);
      return ['', {}];
  }
};
