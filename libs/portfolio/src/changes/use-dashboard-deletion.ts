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

/**
 * The confirmation dialog, and a function that opens it for a portfolio. The portfolio is deleted
 * if the user accepts.
 */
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
