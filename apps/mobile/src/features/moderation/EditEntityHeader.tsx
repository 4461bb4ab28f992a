/*
 * Shows what is being edited and whose it is, with a cancel button at the right. The title depends
 * on the entity type, and the author's card is built from the profile by `getPerson`. What
 * cancelling does is left to the caller.
 */
import { CommunityEntity } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { ProfileCardView } from '../../components/people/ProfileCardView';
import { getPerson } from '../../components/people/person';
import { HeaderTextButton } from '../../navigation/HeaderTextButton';
import { JsHeader } from '../../navigation/JsHeader';
import type { EditEntityParams } from './edited-entity';

/**
 * These titles name the running activity, while the save button has its own texts for the action.
 */
const EDIT_ENTITY_HEADER_TO_LOCALE = {
  [CommunityEntity.ACTIVITY]: 'moderation:editing_post',
  [CommunityEntity.COMMENT]: 'moderation:editing_comment',
  [CommunityEntity.PROFILE]: 'moderation:editing_bio',
} as const;

/**
 * The profile can be null for posts and comments, and is then passed to `getPerson` as it is.
 */
type Props = Pick<EditEntityParams, 'entityType' | 'profile'> & { onCancel: () => void };

/** The header with the author and a cancel button. */
export const EditEntityHeader = ({ entityType, onCancel, profile }: Props) => {
  const { t } = useTranslation();
  return (
    <JsHeader
      center={
        <View style={styles.author}>
          <Typography align="center" size="medium" weight="bold">
            {t(EDIT_ENTITY_HEADER_TO_LOCALE[entityType])}
          </Typography>
          <ProfileCardView {...getPerson(profile)} />
        </View>
      }
      right={
        <HeaderTextButton onPress={onCancel} style={styles.cancel}>
          <Typography.Headline adjustsFontSizeToFit color="link" numberOfLines={1} size="small">
            {t('shared:cancel')}
          </Typography.Headline>
        </HeaderTextButton>
      }
      style={{ center: styles.center, right: styles.right }}
    />
  );
};

/**
 * On a header 360 wide, the centre takes 198 and leaves 162 for both sides together. A wider
 * centre would make the cancel text shrink sooner, since it has to fit on one line.
 */
const styles = RStyleSheet.create({
  // Leaves space for the longest word for "Cancel", which is German.
  center: { width: '55%', marginTop: 12 },
  right: { marginTop: 12 },
  // Large texts of a browser would reach into the author's name.
  cancel: { maxWidth: '100%' },
  author: { alignItems: 'center', gap: 8 },
});
