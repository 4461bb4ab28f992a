import { useIsLoggedIn } from '@korvane/auth';
import type { ComponentProps } from 'react';
import { ComposerButton } from '../../components/composer/ComposerButton';
import { openComposer } from '../../components/composer/open-composer';
import type { MenuButton } from '../../components/MenuButton';
import { TEST_IDS } from '../../test-ids';

/** The button with which a member writes a post. */
export const CreateNewPost = (props: ComponentProps<typeof MenuButton>) =>
  useIsLoggedIn() && (
    <ComposerButton
      testID={TEST_IDS.POST_CREATION.CREATE_POST_BUTTON}
      {...props}
      onPress={openComposer}
    />
  );
