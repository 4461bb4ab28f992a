/*
 * Shows a profile as a row without any press handling of its own, so that it can be used inside
 * links as well as alone. One size name selects matching dimensions for the picture, the name and
 * the username. Callers can restyle single parts, add content below the names and pass further
 * view props to the outer box.
 */
import type { ReactionType } from '@korvane/activities';
import { RStyleSheet, Typography, type TypographyProps } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { Avatar } from '../../controls/Avatar';
import { AvatarWithReaction } from '../reactions/AvatarWithReaction';
import { ProfileFullName } from './ProfileFullName';
import { getSmallAvatar, type ProfileIdentity } from './person';

type Size = { avatar: number; name: TypographyProps['size']; text: TypographyProps['size'] };

/**
 * The check against the type keeps each entry complete, while the literal keys remain available
 * for the size prop. A new entry here is therefore accepted as a size without further changes.
 */
const SIZES = {
  small: { avatar: Avatar.SIZES.SMALL, name: 'small', text: 'medium' },
  medium: { avatar: Avatar.SIZES.MEDIUM, name: 'medium', text: 'medium' },
  big: { avatar: Avatar.SIZES.BIG, name: 'large', text: 'large' },
} as const satisfies Record<string, Size>;

export type ProfileCardViewProps = ProfileIdentity &
  ViewProps & {
    size?: keyof typeof SIZES;
    /** Reaction of this user to the post or comment. */
    reaction?: ReactionType | null;
    /** Appended to the username. */
    userCountry?: string;
    /** Set if the name is a heading. */
    headingLevel?: TypographyProps['headingLevel'];
    /**
     * The parts are split by element: the first group styles views, the second styles text.
     */
    classes?: {
      [Part in 'container' | 'content' | 'userInfo']?: StyleProp<ViewStyle>;
    } & { [Part in 'userName' | 'text']?: StyleProp<TextStyle> };
    /** Shown below the names. */
    children?: ReactNode;
  };

/** Picture, name and username of a profile. */
export const ProfileCardView = ({
  avatarThumbnails,
  children,
  classes,
  first_name,
  headingLevel,
  last_name,
  reaction,
  size = 'small',
  style,
  thumbnail,
  userCountry = '',
  username,
  ...props
}: ProfileCardViewProps) => {
  const sizes = SIZES[size];
  const at = `@${username}${userCountry}`;
  // Later styles win, so a caller's container style overrides the default, and the plain style
  // prop overrides both. The other view props are spread first and can't replace the merged style.
  return (
    <View {...props} style={[styles.container, classes?.container, style]}>
      <View style={[styles.content, classes?.content]}>
        <AvatarWithReaction
          reactionType={reaction}
          size={sizes.avatar}
          source={getSmallAvatar({ avatarThumbnails, thumbnail })}
        />
        <View style={[styles.userInfo, classes?.userInfo]}>
          <ProfileFullName
            nameProps={{ headingLevel, style: classes?.userName }}
            profile={{ first_name, last_name, username }}
            size={sizes.name}
            style={styles.name}
          />
          {username && (
            <Typography
              color="secondary"
              numberOfLines={1}
              size={sizes.text}
              style={[styles.text, classes?.text]}
            >
              {at}
            </Typography>
          )}
          {children}
        </View>
      </View>
    </View>
  );
};

/**
 * Shrinking has to be allowed at each level from the container to the text. If one level kept its
 * full width, a long name would push past the space instead of being shortened.
 */
const styles = RStyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexShrink: 1,
  },
  // Names are shortened if there isn't enough space beside the card.
  content: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  userInfo: { flexShrink: 1, marginHorizontal: 8 },
  name: { marginTop: 1 },
  text: { flexShrink: 1 },
});
