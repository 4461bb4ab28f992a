/*
 * Surrounds a text field with the header and the save button that editing a post, a comment and a
 * bio have in common. It holds no state: the caller passes the field as children and decides
 * through `loading`, `disabled` and `onSubmit` how the button behaves.
 */
import { CommunityEntity } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { Page } from '../../controls/Page';
import { Header } from '../../navigation/headers';
import { useNavigation } from '../../navigation/use-navigation';
import { EditEntityHeader } from './EditEntityHeader';
import type { EditEntityParams } from './edited-entity';

/**
 * Needs an entry for each entity type, as the button looks up its label here without a fallback.
 */
const EDIT_ENTITY_BUTTON_TO_LOCALE = {
  [CommunityEntity.ACTIVITY]: 'moderation:edit_post',
  [CommunityEntity.COMMENT]: 'moderation:edit_comment',
  [CommunityEntity.PROFILE]: 'moderation:edit_bio',
} as const;

type Props = Pick<EditEntityParams, 'entityType' | 'profile'> & {
  loading: boolean;
  /**
   * Left out for posts, whose button therefore isn't disabled by an empty text.
   */
  disabled?: boolean;
  onSubmit: () => void;
  /** The text field. */
  children: ReactNode;
};

/** The common parts of these screens: the author, a cancel button and a save button. */
export const EditEntityFrame = ({
  children,
  disabled,
  entityType,
  loading,
  onSubmit,
  profile,
}: Props) => {
  const { t } = useTranslation();
  // Cancelling goes back at once, without saving or asking.
  const { goBack } = useNavigation();
  return (
    <Page hasNavigation hasPadding>
      <Header>
        <EditEntityHeader entityType={entityType} onCancel={() => goBack()} profile={profile} />
      </Header>
      {children}
      <Button
        disabled={disabled}
        loading={loading}
        onPress={onSubmit}
        size="large"
        style={styles.button}
      >
        {t(EDIT_ENTITY_BUTTON_TO_LOCALE[entityType])}
      </Button>
    </Page>
  );
};

const styles = RStyleSheet.create({ button: { marginVertical: 16 } });
