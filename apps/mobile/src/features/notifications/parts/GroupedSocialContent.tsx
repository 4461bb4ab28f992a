import { getShortFullName, type Named } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { ProfileName } from './ProfileName';

type Props = {
  sender1?: Named;
  sender2?: Named;
  /** The number of members. */
  count: number;
  /** The text after the names. */
  children: ReactNode;
  numberOfLines?: number;
};

/** Names the first sender, and the second one if there are exactly two. */
export const GroupedSocialContent = ({
  sender1,
  sender2,
  count,
  children,
  numberOfLines,
}: Props) => {
  const { t } = useTranslation();
  // A sender whose account no longer exists is missing.
  const isNameMissing = !sender1 || (count === 2 && !sender2);
  return (
    <Typography numberOfLines={numberOfLines} size="medium">
      <ProfileName name={getShortFullName({ profile: sender1 })} />
      {count !== 1 && !isNameMissing && `${t('shared:and')}\u00a0`}
      {count === 2 && <ProfileName name={getShortFullName({ profile: sender2 })} />}
      {children}
    </Typography>
  );
};
