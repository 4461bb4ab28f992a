import { useIsLoggedIn } from '@korvane/auth';
import type { ComponentProps } from 'react';
import { TEST_IDS } from '../../test-ids';
import type { MenuButton } from '../MenuButton';
import { ComposerButton } from './ComposerButton';
import { openComposer } from './open-composer';

/** Leads from a list of posts to one's own. */
export const CreateNewPost = (props: ComponentProps<typeof MenuButton>) =>
  useIsLoggedIn() && (
    <ComposerButton
      testID={TEST_IDS.POST_CREATION.CREATE_POST_BUTTON}
      {...props}
      onPress={openComposer}
    />
  );
