import { CustomActivityType, SystemActivityType } from '@korvane/gql';
import { createEnumTypeguard } from '@korvane/utils';
import { isGif } from './attachments';
import { Action, isEditingActivity, type PostForm } from './post-form';

const isSystemType = createEnumTypeguard(SystemActivityType);

/** The kind of post that an action creates. A published post can't change its kind. */
const TYPE_BY_ACTION: { [Name in Action]?: CustomActivityType } = {
  INVESTMENT_DECISION: CustomActivityType.INVESTMENT_DECISION,
  PORTFOLIO: CustomActivityType.PORTFOLIO_FEEDBACK,
};

/** Whether an action is disabled, because it doesn't fit the post's present contents. */
export const isActionDisabled = (post: PostForm, action: Action): boolean => {
  const type = TYPE_BY_ACTION[action];
  if (isEditingActivity(post) && type && post.activity_type !== type) return true;

  const [first] = post.attachments ?? [];
  const hasGif = isGif(first?.file);
  const hasInstruments = post.securities?.length > 0;
  const hasPreview = post.preview_urls?.length > 0;
  const isShare = post.activity_type === CustomActivityType.SHARED || Boolean(post.reposted);

  switch (action) {
    case Action.IMAGE:
      return hasGif || hasInstruments || hasPreview;
    case Action.GIF:
      return Boolean(first && !hasGif) || hasInstruments || hasPreview;
    case Action.PORTFOLIO:
      return Boolean(post.transaction) || isShare;
    case Action.TRANSACTION:
      return hasInstruments || Boolean(post.dashboard);
    case Action.INVESTMENT_DECISION:
      return (
        isSystemType(post.activity_type) || Boolean(post.transaction) || Boolean(first) || isShare
      );
    default:
      return false;
  }
};
