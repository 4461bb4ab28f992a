import { Button } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { useForm } from './FormFields';

type Props = Omit<ComponentProps<typeof Button>, 'onPress'> & { onPress: () => void };

/** Sends the form around it; where that can't be done, it leads to the first field at fault. */
export const SubmitButton = ({ onPress, ...props }: Props) => {
  const form = useForm();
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
