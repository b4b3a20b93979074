import { mapValues } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { TalkingPage } from '@/platform/MessagingPage';
import { StorageUtil } from '@/services/phone/StorageUtil';
import { originOf, pageAddress } from '@/services/webPages/pageAddress';
import { containerSeed } from './pageSeeds';

const TOLD = 'pages_know_user';

/** Pages are about to be told who the user is. */
export const notePageSeed = () => StorageUtil.setItem(TOLD, true);

/** Takes back what pages were told of a user who has signed out. Only they reach their storage, so one loads unseen. */
export function PageTraces() {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => void StorageUtil.getItem<boolean>(TOLD).then(told => setIsDue(told === true)), []);
  if (!isDue) return null;

  const uri = pageAddress('/');
  const seed = { origin: originOf(uri) ?? '', items: mapValues(containerSeed(NONE), () => null) };
  // Without a connection the next start tries again.
  const finish = (isThere: boolean) => isThere && void StorageUtil.removeItem(TOLD);
  return (
    <View style={UNSEEN}>
      <TalkingPage uri={uri} seed={seed} onMessage={() => undefined} onLoaded={finish} />
    </View>
  );
}

const NONE = { top: 0, bottom: 0 };
const UNSEEN = { width: 0, height: 0, overflow: 'hidden' } as const;
