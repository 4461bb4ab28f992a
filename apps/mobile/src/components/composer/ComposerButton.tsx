import { useTranslation } from '@korvane/translations';
import { CoreColor } from '@korvane/ui-kit/constants';
import { EditplusOutlined } from '@korvane/ui-kit/icons/EditplusOutlined';
import type { ComponentProps } from 'react';
import { SvgContainer } from '../../controls/SvgContainer';
import { useAuthPermission } from '../GuestSheet/use-auth-permission';
import { MenuButton } from '../MenuButton';

type Props = ComponentProps<typeof MenuButton> & { onPress: () => void };

/** A floating button that opens the composer. Guests are asked to sign in first. */
export const ComposerButton = ({ onPress, ...props }: Props) => {
  const { t } = useTranslation();
  const write = useAuthPermission(onPress);
  return (
    <MenuButton accessibilityLabel={t('activities:create_post')} {...props} onPress={write}>
      <SvgContainer color={CoreColor.WHITE} strokeWidth={2}>
        <EditplusOutlined />
      </SvgContainer>
    </MenuButton>
  );
};
