/*
 * Keeps one post for the whole stack of screens on which it is composed. The draft hook runs here,
 * above the navigator, and its result is split over two contexts: one for the post and its
 * changes, the other for sending or discarding it. A picker can thus change the post that the
 * general screen shows, without passing it through route parameters.
 */
import { useMountEffect } from '@korvane/utils';
import type { ComposerParams } from '../../components/composer/open-composer';
import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { SHARED_SCREENS } from '../../navigation/shared-screens';
import { useScreensTranslatedTitle } from '../../navigation/use-screens-translated-title';
import { PostDraftContext } from './drafts/draft-context';
import { usePostDraft } from './drafts/use-post-draft';
import { GeneralScreen } from './general/GeneralScreen';
import { GifGalleryScreen } from './pickers/gifs/GifGalleryScreen';
import { InvestmentDecisionScreen } from './pickers/instruments/InvestmentDecisionScreen';
import { PortfolioScreen } from './pickers/portfolio/PortfolioScreen';
import { TransactionsScreen } from './pickers/trades/TransactionsScreen';
import { PostCreationContextProvider } from './post-creation-context';
import { fetchSendingAhead } from './use-sent-posts';

const { GENERAL, GIF_GALLERY, INVESTMENT_DECISION, PORTFOLIO, TRANSACTIONS } = ROUTE.POST_CREATION;

/**
 * Titles are given as translation keys, which become texts while the stack renders. The general
 * screen has no key, so it gets no title from this list.
 */
const SCREENS: ScreenDescription[] = [
  { name: GENERAL, component: GeneralScreen },
  {
    name: INVESTMENT_DECISION,
    component: InvestmentDecisionScreen,
    i18nTitleKey: 'activities:choose_security',
  },
  { name: PORTFOLIO, component: PortfolioScreen, i18nTitleKey: 'activities:portfolio_feedback' },
  { name: GIF_GALLERY, component: GifGalleryScreen, i18nTitleKey: 'activities:add_gif' },
  { name: TRANSACTIONS, component: TransactionsScreen, i18nTitleKey: 'activities:select_trade' },
];

/** The screens on which a post is written. All of them change the same post. */
export const PostCreationStack = makeStack(function PostCreation({
  route,
}: {
  route: { params?: ComposerParams };
}) {
  // The state belongs to the stack, so it survives moves between the screens. A stack opened
  // without parameters starts from an empty object.
  const { post, handleChange, ...draft } = usePostDraft(route.params ?? {});
  useMountEffect(fetchSendingAhead);
  return (
    <PostDraftContext value={draft}>
      <PostCreationContextProvider value={{ post, handleChange }}>
        <NativeStack screens={useScreensTranslatedTitle([...SCREENS, ...SHARED_SCREENS])} />
      </PostCreationContextProvider>
    </PostDraftContext>
  );
});
