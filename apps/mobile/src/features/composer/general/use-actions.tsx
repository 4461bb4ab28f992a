/*
 * Builds the records behind the composer's action buttons: icon, label, press handler and state.
 * Three kinds of handlers exist: the gallery adds a picture to the post, some actions leave for
 * another screen, and the two mention actions work in the text itself. What is disabled depends on
 * the current post for the first two kinds, and on the formats at the caret for mentions. The
 * records are built anew on each render, so they follow both.
 */
import { MENTION_ATTRIBUTE, MentionType } from '@korvane/delta';
import { useTranslation } from '@korvane/translations';
import { useTheme } from '@korvane/ui-kit';
import { ArrowLeftOutlined } from '@korvane/ui-kit/icons/ArrowLeftOutlined';
import type { IconElement } from '@korvane/ui-kit/icons/create-icon';
import { DollarOutlined } from '@korvane/ui-kit/icons/DollarOutlined';
import { GifOutlined } from '@korvane/ui-kit/icons/GifOutlined';
import { HashOutlined } from '@korvane/ui-kit/icons/HashOutlined';
import { ImageOutlined } from '@korvane/ui-kit/icons/ImageOutlined';
import { PieChartOutlined } from '@korvane/ui-kit/icons/PieChartOutlined';
import { PollOutlined } from '@korvane/ui-kit/icons/PollOutlined';
import { isObject } from '@korvane/utils';
import type { ColorValue } from 'react-native';
import { useNavigateToCameraRoll } from '../../../components/camera-roll/use-navigate-to-camera-roll';
import { useEditorContext } from '../../../components/editor/editor-context';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';
import { GIPHY_API_KEY } from '../../../utils/config';
import { mergeAttachments } from '../attachments';
import { isActionDisabled } from '../is-action-disabled';
import { usePostCreationContext } from '../post-creation-context';
import { Action } from '../post-form';
import { useEditorFormats } from '../toolbar/editor-formats';

/** An action that adds something to the post. */
export interface ActionRecord {
  icon: IconElement;
  text: string;
  onPress: () => void;
  disabled?: boolean;
  /** The icon's colour while the action is active. */
  color?: ColorValue;
  /** Whether the text field has the focus afterwards. */
  focus?: boolean;
  testID: string;
}

const { GIF_GALLERY, INVESTMENT_DECISION, PORTFOLIO, TRANSACTIONS } = ROUTE.POST_CREATION;
const IDS = TEST_IDS.POST_CREATION;

/**
 * Needs the editor and post creation contexts above it. The mention entries get their handler,
 * disabled, color and focus by spreading what startMention returns; the others set onPress and
 * disabled themselves and leave color and focus undefined.
 */
export const useActions = () => {
  const { t } = useTranslation();
  const editor = useEditorContext();
  const { navigate } = useNavigation();
  const { post, handleChange } = usePostCreationContext();
  const startMention = useStartMention();
  // The editor loses the focus only once the navigation to the camera roll has succeeded, unlike
  // in open below, which blurs first.
  const openGallery = useNavigateToCameraRoll({
    initialParams: { disableCropper: true },
    onNavigateSuccess: editor.blur,
    // The new picture is merged with the attachments of the render that created this callback, so
    // pictures already in the post are passed on together with it.
    onGetUri: (uri) =>
      handleChange({ attachments: mergeAttachments({ prev: post.attachments, next: [uri] }) }),
  });

  // Returns a handler rather than navigating at once, so that open(PORTFOLIO) can be given
  // directly as onPress. The parameter type is taken from navigate, so a route that navigate
  // doesn't accept fails to compile.
  const open = (route: Parameters<typeof navigate>[0]) => () => {
    editor.blur();
    navigate(route);
  };
  // The satisfies check at the end holds each entry to ActionRecord but keeps the exact keys, so a
  // misspelt action name is a type error for callers.
  return {
    gallery: {
      icon: <ImageOutlined />,
      text: t('activities:photo_action'),
      // The wrapper keeps the arguments of the press from reaching openGallery.
      onPress: () => openGallery(),
      disabled: isActionDisabled(post, Action.IMAGE),
      testID: IDS.IMAGE_GALLERY,
    },
    investment: {
      icon: <PollOutlined />,
      text: t('activities:investment_action'),
      onPress: open(INVESTMENT_DECISION),
      disabled: isActionDisabled(post, Action.INVESTMENT_DECISION),
      testID: IDS.INVESTMENT,
    },
    security: {
      icon: <DollarOutlined />,
      text: t('activities:security_action'),
      ...startMention(MentionType.SECURITY),
      testID: IDS.SECURITY,
    },
    hashtag: {
      icon: <HashOutlined />,
      text: t('activities:hashtag_action'),
      ...startMention(MentionType.HASHTAG),
      testID: IDS.HASHTAG,
    },
    transaction: {
      icon: <ArrowLeftOutlined />,
      text: t('activities:transaction_action'),
      onPress: open(TRANSACTIONS),
      disabled: isActionDisabled(post, Action.TRANSACTION),
      testID: IDS.TRANSACTION,
    },
    dashboard: {
      icon: <PieChartOutlined />,
      text: t('activities:portfolio_action'),
      onPress: open(PORTFOLIO),
      disabled: isActionDisabled(post, Action.PORTFOLIO),
      testID: IDS.DASHBOARD,
    },
    gif: {
      icon: <GifOutlined />,
      text: t('activities:gif_action'),
      onPress: open(GIF_GALLERY),
      // Without an API key, the GIF search doesn't work.
      disabled: !GIPHY_API_KEY || isActionDisabled(post, Action.GIF),
      testID: IDS.GIF,
    },
  } satisfies Record<string, ActionRecord>;
};

/** Starts a mention at the caret, unless the caret is in another mention or in a link. */
const useStartMention = () => {
  const { palette } = useTheme();
  const editor = useEditorContext();
  const { formats, isHyperLinkActive, isMentionActive } = useEditorFormats();
  const mention = formats[MENTION_ATTRIBUTE];
  // The mention format counts only if it is an object; otherwise present is undefined and no
  // action is highlighted.
  const present = isObject(mention) ? mention.type : undefined;
  // With the caret in a hashtag, present is HASHTAG: the hashtag action stays enabled and gets the
  // link colour, while the security action is disabled.
  return (type: MentionType) => ({
    onPress() {
      // Needed besides disabled, which lets two cases through: a caret in a mention of the same
      // type, and one in a link. A press does nothing then.
      if (isMentionActive || isHyperLinkActive) return;
      editor.focus();
      editor.startMention({ type });
    },
    disabled: isMentionActive && present !== type,
    color: present === type ? palette.linkActive : undefined,
    focus: true,
  });
};
