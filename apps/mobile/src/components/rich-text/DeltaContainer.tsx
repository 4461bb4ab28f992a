import { getPostAnalyticAttributes } from '@korvane/activities';
import { Analytics, EVENTS } from '@korvane/utils';
import { CollapsibleText, type KeptCollapse } from './CollapsibleText';
import {
  createFullCode,
  getActivityDescriptionContentPadding,
  getDeltaNumberOfLines,
} from './collapse';
import {
  AFTER_DELTA_TRUNCATE,
  DeltaDescription,
  type DeltaDescriptionProps,
} from './DeltaDescription';
import type { TranslatableText } from './use-shown-text';

/** The fields of a post that its text needs. */
export type ActivityWithText = TranslatableText &
  Parameters<typeof getPostAnalyticAttributes>[0] & { code: string; pinned?: boolean };

type Props = Pick<DeltaDescriptionProps, 'disableToggle' | 'hashtag' | 'style' | 'ToggleButton'> &
  Partial<KeptCollapse> & {
    activity: ActivityWithText;
    /** Whether this is the post's own page, which shows the full text. */
    isDetails?: boolean;
    /** Collapses an expanded text while it is true. */
    isReCollapseNeed?: boolean;
    /** The code of the post that shares this one. */
    parentCode?: string;
    /** The searched text, if the post is a search result. */
    search?: string;
  };

/** The text of a post. Renders nothing without a text. */
export const DeltaContainer = ({
  activity,
  collapseState,
  isDetails = false,
  isReCollapseNeed,
  onCollapseChange,
  parentCode,
  search,
  ...rest
}: Props) => {
  if (!Array.isArray(activity.deltaRenderTree) || activity.deltaRenderTree.length === 0)
    return null;
  return (
    <CollapsibleText
      afterTruncateContent={{ text: AFTER_DELTA_TRUNCATE }}
      code={parentCode ? createFullCode(parentCode, activity.code) : activity.code}
      collapseState={collapseState}
      contentPadding={getActivityDescriptionContentPadding({ pinned: activity.pinned, search })}
      isReCollapseNeed={isReCollapseNeed}
      numberOfLines={getDeltaNumberOfLines(activity)}
      onCollapse={() => logCollapseActivity(activity)}
      onCollapseChange={onCollapseChange}
      text={activity}
      withTruncate={!isDetails}
    >
      {(text) => <DeltaDescription {...rest} {...text} search={search} />}
    </CollapsibleText>
  );
};

const logCollapseActivity = (activity: ActivityWithText) =>
  Analytics.log(EVENTS.POST_EXPANDED, getPostAnalyticAttributes(activity));
