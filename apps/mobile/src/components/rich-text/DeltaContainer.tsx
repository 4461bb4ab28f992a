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
import type { WrittenText } from './use-shown-text';

/** What the text of a post needs to know of it. */
export type DescribedActivity = WrittenText &
  Parameters<typeof getPostAnalyticAttributes>[0] & { code: string; pinned?: boolean };

type Props = Pick<DeltaDescriptionProps, 'disableToggle' | 'hashtag' | 'style' | 'ToggleButton'> &
  Partial<KeptCollapse> & {
    activity: DescribedActivity;
    /** On its own page a post is never cut. */
    isDetails?: boolean;
    /** While it is set, a text that was opened closes. */
    isReCollapseNeed?: boolean;
    /** The code of the post that shows this one. */
    parentCode?: string;
    /** What was searched for, where the post is a result. */
    search?: string;
  };

/** The text of a post; nothing for a post without one. */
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

const logCollapseActivity = (activity: DescribedActivity) =>
  Analytics.log(EVENTS.POST_EXPANDED, getPostAnalyticAttributes(activity));
