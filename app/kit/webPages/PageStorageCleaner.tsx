import { mapValues } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { MessagingPage } from '@/platform/MessagingPage';
import { StorageUtil } from '@/services/phone/StorageUtil';
import { originOf, pageAddress } from '@/services/webPages/pageAddress';
import { containerSeed } from './pageSeeds';

const SEEDED_KEY = 'pages_know_user';

/** Remembers that the storage of web pages is about to get the user's data. */
export const markPagesSeeded = () => StorageUtil.setItem(SEEDED_KEY, true);

/**
 * Deletes the data of a user who has signed out from the storage of web pages. Only a page can access that storage, so
 * one is loaded invisibly.
 */
export function PageStorageCleaner() {
  const [needsCleaning, setNeedsCleaning] = useState(false);
  useEffect(
    () => void StorageUtil.getItem<boolean>(SEEDED_KEY).then(seeded => setNeedsCleaning(seeded === true)),
    [],
  );
  if (!needsCleaning) return null;

  const uri = pageAddress('/');
  const seed = { origin: originOf(uri) ?? '', items: mapValues(containerSeed(NONE), () => null) };
  // If the page can't be loaded, the next start tries again. Android reports such a page as loaded first.
  const finish = (isThere: boolean) => StorageUtil.setItem(SEEDED_KEY, !isThere);
  return (
    <View style={UNSEEN}>
      <MessagingPage uri={uri} seed={seed} onMessage={() => undefined} onLoaded={finish} />
    </View>
  );
}

const NONE = { top: 0, bottom: 0 };
const UNSEEN = { width: 0, height: 0, overflow: 'hidden' } as const;
