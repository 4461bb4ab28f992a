import { Button } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { useEnclosingForm } from './FormFields';

type Props = Omit<ComponentProps<typeof Button>, 'onPress'> & { onPress: () => void };

/** Submits the form around it. The first invalid or missing field then gets the focus. */
export const SubmitButton = ({ onPress, ...props }: Props) => {
  const form = useEnclosingForm();
  return (
    <Button
      {...props}
      onPress={() => {
        onPress();
        form?.markSent();
      }}
    />
  );
};
