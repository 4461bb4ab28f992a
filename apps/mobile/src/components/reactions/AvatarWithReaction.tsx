/*
 * Shows an avatar and, if there is a reaction, a small round badge with its emoji over the top
 * right corner.
 */
import { createDynamicStyles } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Avatar } from '../../controls/Avatar';
import { Reaction } from './Reaction';

type Props = ComponentProps<typeof Avatar> & { reactionType?: string | null };

const Picture = ({ reactionType, ...props }: Props) => {
  const styles = useStyles();
  // Null, undefined and an empty string all give the bare avatar, without the extra view that the
  // absolutely placed badge needs as its parent.
  if (!reactionType) return <Avatar {...props} />;
  return (
    <View>
      <Avatar {...props} />
      <Reaction style={styles.reaction} type={reactionType} wrapperStyle={styles.badge} />
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  badge: {
    position: 'absolute',
    top: -6,
    right: -8,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: palette.backgroundBody,
  },
  reaction: { fontSize: 13, lineHeight: 20 },
}));

/** The picture of a user with their reaction to a post or comment. */
export const AvatarWithReaction = Object.assign(Picture, { SIZES: Avatar.SIZES });
