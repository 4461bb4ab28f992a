import { getFullName } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { useGoToProfile } from '../people/use-go-to-profile';
import type { CommentControlsProps } from './CommentControls';
import { CommentInfo } from './CommentInfo';

/** The author of a comment, its age and its menu. */
export const CommentHeader = (props: CommentControlsProps) => {
  const { t } = useTranslation();
  const { profile } = props.comment;
  const goToProfile = useGoToProfile(profile?.username);
  const name = profile ? getFullName(profile) : t('community_deprecated:deleted_user');
  const at = profile?.username && `@${profile.username}`;
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityRole={profile ? 'link' : undefined}
        disabled={!profile}
        onPress={goToProfile}
        style={styles.author}
      >
        <Typography numberOfLines={1} size="small" style={styles.name} weight="bold">
          {name}
        </Typography>
        {at && (
          <Typography color="secondary" numberOfLines={1} size="small" style={styles.username}>
            {at}
          </Typography>
        )}
      </Touchable>
      {profile && <CommentInfo {...props} />}
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  // Makes the touch area larger, but only above the name: a press below it can open the comment.
  author: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: 4,
    marginTop: -8,
    paddingTop: 8,
    // The comment would cut off an outline around it.
    marginHorizontal: -4,
    paddingHorizontal: 4,
    outlineOffset: -1,
  },
  name: { flexShrink: 1 },
  // If both names are long, the username is cut first.
  username: { flexShrink: 3 },
});
