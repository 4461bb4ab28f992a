import { type SharedContent, type ShareResult, USER_DID_NOT_SHARE } from '@korvane/platform';
import { bindShareSheet } from '@korvane/sharing';
import { useEffect, useState } from 'react';
import { makeLazyComponent } from '../../navigation/make-lazy-component';

const LazySheet = makeLazyComponent(async () => {
  const { ShareSheet } = await import('./ShareSheet');
  return ShareSheet;
});

type Visit = {
  content: SharedContent;
  isOpen: boolean;
  resolve: (result: ShareResult) => void;
  reject: (reason: Error) => void;
};

/** Shows the share sheet above the current screen, if the system has no share dialog. */
export const ShareSheetContainer = () => {
  const [visit, setVisit] = useState<Visit>();

  useEffect(
    () =>
      bindShareSheet(
        (content) =>
          new Promise((resolve, reject) => {
            setVisit((former) => {
              former?.reject(new Error(USER_DID_NOT_SHARE));
              return { content, isOpen: true, resolve, reject };
            });
          }),
      ),
    [],
  );
  if (!visit) return null;

  const close = () => {
    visit.reject(new Error(USER_DID_NOT_SHARE));
    setVisit({ ...visit, isOpen: false });
  };
  const finish = (result: ShareResult) => {
    visit.resolve(result);
    setVisit({ ...visit, isOpen: false });
  };
  return (
    <LazySheet content={visit.content} onClose={close} onShared={finish} open={visit.isOpen} />
  );
};
