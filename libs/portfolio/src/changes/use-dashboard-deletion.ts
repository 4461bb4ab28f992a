import { useConfirmation } from '@korvane/utils';
import { useRef } from 'react';
import { useConfirmedDashboardDeletion } from '../list/use-confirmed-dashboard-deletion';

type Options = {
  /** Translated. */
  confirmationTitle?: string;
  confirmationText?: string;
  confirmationClose?: string;
  onBeforeDelete?: () => void;
};

/** A question, and a function that asks it about a portfolio and deletes that after a yes. */
export const useDashboardDeletion = ({
  confirmationTitle,
  confirmationText,
  confirmationClose,
  onBeforeDelete,
}: Options = {}) => {
  const uuidRef = useRef('');
  const deleteDashboard = useConfirmedDashboardDeletion({
    onBeforeDelete,
    optimistic: true,
    showToastOnError: true,
  });
  const [question, open] = useConfirmation({
    title: confirmationTitle,
    text: confirmationText,
    buttonText: confirmationClose,
    accept: () => deleteDashboard(uuidRef.current),
  });
  const request = (uuid: string) => {
    uuidRef.current = uuid;
    open();
  };
  return [question, request] as const;
};
