import { useEffect, useState } from 'react';
import { hotUpdate } from '@/platform/hotUpdate';

/** The label of the hot update that runs. One whose install failed is cleared away. */
export function useInstalledPatch(): string | undefined {
  const [label, setLabel] = useState<string>();
  useEffect(() => {
    hotUpdate.current().then(
      running => {
        $log('CodePush getUpdateMetadata', running);
        if (running?.failedInstall) hotUpdate.clear();
        setLabel(running?.label);
      },
      error => $warn('CodePush getUpdateMetadata', error),
    );
  }, []);
  return label;
}
