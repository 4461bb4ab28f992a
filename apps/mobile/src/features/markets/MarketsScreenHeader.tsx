/*
 * Renders the title bar of the watchlist, with buttons that depend on `editing`. Normally there
 * are two icons, to share and to edit; while editing, one text button ends it. No state is kept
 * here: a press reports to the parent, which passes a new `editing` back.
 */
import { useTranslation } from '@korvane/translations';
import { useTheme } from '@korvane/ui-kit';
import { EditOutlined } from '@korvane/ui-kit/icons/EditOutlined';
import { ShareOutlined } from '@korvane/ui-kit/icons/ShareOutlined';
import { MainStackHeader } from '../../navigation/MainStackHeader';
import { TEST_IDS } from '../../test-ids';
import { ROUTES } from './sections';

type Props = {
  editing: boolean;
  /** Called with the current state, not the new one. */
  toggleEditing: (editing: boolean) => void;
  shareWatchlist: () => void;
};

const { EDIT_BUTTON, SHARE_BUTTON } = TEST_IDS.WATCHLIST;

export const MarketsScreenHeader = ({ editing, toggleEditing, shareWatchlist }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  // Both modes spread this object, so the buttons that start and end editing have the same handler
  // and test id. With `editing` false, the parent receives false and sets true.
  const toggle = { onPress: () => toggleEditing(editing), testID: EDIT_BUTTON };
  return (
    <MainStackHeader
      controls={
        editing
          ? [
              {
                ...toggle,
                title: t('tools:markets_edit_watchlist_done'),
                titleStyle: { color: palette.linkActive },
              },
            ]
          : [
              {
                accessibilityLabel: t('tools:share_watchlist'),
                icon: <ShareOutlined />,
                onPress: shareWatchlist,
                testID: SHARE_BUTTON,
              },
              {
                ...toggle,
                accessibilityLabel: t('tools:markets_edit_watchlist'),
                icon: <EditOutlined />,
              },
            ]
      }
      title={t(`markets:${ROUTES.WATCHLIST}`)}
    />
  );
};
