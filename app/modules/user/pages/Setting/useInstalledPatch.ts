import { useEffect, useState } from 'react';
import { hotUpdate } from '@/platform/hotUpdate';

/** The label of the hot update that is running. */
export function useInstalledPatch(): string | undefined {
  const [label, setLabel] = useState<string>();
  useEffect(() => {
    hotUpdate.current().then(
      running => {
        $log('CodePush getUpdateMetadata', running);
        setLabel(running?.label);
      },
      error => $warn('CodePush getUpdateMetadata', error),
    );
  }, []);
  return label;
}
