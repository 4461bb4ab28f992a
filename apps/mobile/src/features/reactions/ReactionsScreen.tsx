/*
 * Resolves the route's parameters to a post or comment and shows its author in the header and its
 * reactions below. Both parts wait for entity.reactions, so they appear together. Until then the
 * body shows a skeleton, a failure or a not-found page while the back button stays available.
 */
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { NotFoundScreen } from '../../components/NotFoundScreen';
import { ProfileListSkeleton } from '../../components/people/ProfileListSkeleton';
import { Page } from '../../controls/Page';
import { BackButton } from '../../navigation/BackButton';
import { Header } from '../../navigation/headers';
import { JsHeader } from '../../navigation/JsHeader';
import { makeScreen } from '../../navigation/make-screen';
import type { ROUTE } from '../../navigation/route';
import { ScreenFailed } from '../../navigation/ScreenFailed';
import { DetailedReactions } from './DetailedReactions';
import { PageHeader } from './PageHeader';
import { useReactionsEntityQuery } from './use-reactions-entity-query';

/**
 * Merges this screen's parameters into the shared interface, which ties the route's name to their
 * type.
 */
declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.ACTIVITY.REACTIONS]: ReactionsParams;
  }
}

type ReactionsParams = {
  /** The code of the post. */
  activity?: string;
  /** The ID of the comment. Links pass it as text. */
  comment?: number | string;
  /** The initially selected tab. */
  reaction_type?: string;
  /**
   * Used only when reaction_type is null or undefined.
   */
  reactionType?: string;
};

/** The members who have reacted to a post or comment. */
export const ReactionsScreen = makeScreen(
  function Reactions({ activity, comment, reaction_type, reactionType }: ReactionsParams) {
    const { t } = useTranslation();
    // Text from a link is converted, so "42" becomes 42. An absent comment has to stay undefined,
    // because Number(undefined) would be NaN.
    const { entity, entityType, hasFailed, loading, refetch } = useReactionsEntityQuery({
      activityCode: activity,
      commentId: comment === undefined ? undefined : Number(comment),
    });

    // Loaded reactions come first, so a reload or a later failure doesn't take them off the
    // screen. Not found is the last resort: nothing is loading, nothing has failed, and there is
    // still no entity with reactions.
    const renderContent = () => {
      if (entity?.reactions) {
        return (
          <DetailedReactions
            entity={entity}
            entityType={entityType}
            reactionType={reaction_type ?? reactionType}
          />
        );
      }
      if (loading) return <ProfileListSkeleton />;
      if (hasFailed) return <ScreenFailed onRetry={refetch} />;
      return <NotFoundScreen title={t('not_found:title', { type: t('shared:activity') })} />;
    };
    // Before the reactions are there, the header has no centre and is held open by the minHeight
    // of its style.
    return (
      <Page hasNavigation>
        <Header>
          <JsHeader
            center={entity?.reactions && <PageHeader entity={entity} />}
            left={<BackButton />}
            style={headerStyles}
          />
        </Header>
        {renderContent()}
      </Page>
    );
  },
  { safeAreaProps: { skip: true } },
);

/** Has the same height before the author is loaded. */
const headerStyles = RStyleSheet.create({
  container: { marginTop: 8, minHeight: 52, paddingBottom: 8 },
});
