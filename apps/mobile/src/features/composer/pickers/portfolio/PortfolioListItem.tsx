import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactElement } from 'react';
import { CheckboxCard } from '../../../../controls/CheckboxCard';

type Props = {
  text: string;
  icon?: ReactElement;
  selected: boolean;
  onPress: () => void;
  testID?: string;
};

/** A radio button for a portfolio, or for the way in which it is shown. */
export const PortfolioListItem = ({ icon, onPress, selected, ...card }: Props) => (
  <CheckboxCard
    {...card}
    classes={{ container: styles.card }}
    onChange={onPress}
    textProps={{ numberOfLines: 1 }}
    value={selected}
  >
    {icon}
  </CheckboxCard>
);

const styles = RStyleSheet.create({ card: { height: 56 } });
