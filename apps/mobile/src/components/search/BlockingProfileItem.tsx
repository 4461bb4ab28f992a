import { useBlockingRelations, useIsMe } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import { ProfileItem } from './ProfileItem';

const { BLOCK_BUTTON, UNBLOCK_BUTTON } = TEST_IDS.BLOCKED_USERS_SCREEN;

type Props = ComponentProps<typeof ProfileItem> & { username: string };

/** A found profile with a button to block or unblock it. */
export const BlockingProfileItem = (profile: Props) => {
  const isMe = useIsMe(profile.username);
  return (
    <View style={styles.row}>
      <View style={styles.person}>
        <ProfileItem {...profile} />
      </View>
      {!isMe && <BlockingButton id={profile.id} username={profile.username} />}
    </View>
  );
};

const BlockingButton = (person: Pick<Props, 'id' | 'username'>) => {
  const { t } = useTranslation();
  const { confirmBlock, isBlocked, onBlock, openUnblocking, unblockingNode } =
    useBlockingRelations(person);
  const text = t(isBlocked ? 'relations:unblock' : 'relations:block');
  return (
    <>
      <Button
        aria-label={`${text} @${person.username}`}
        onPress={isBlocked ? openUnblocking : onBlock}
        size="small"
        testID={isBlocked ? UNBLOCK_BUTTON : BLOCK_BUTTON}
        textStyle={styles.text}
        type={isBlocked ? 'filled' : 'outlined'}
      >
        {text}
      </Button>
      {confirmBlock}
      {unblockingNode}
    </>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  person: { flex: 1 },
  text: { textTransform: 'capitalize' },
});
