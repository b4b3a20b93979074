import { useState } from 'react';
import { api } from '@/api/api';
import { AddLink } from '@/kit/choosing/AddLink';
import { ChoiceRow } from '@/kit/choosing/ChoiceRow';
import { ChoosingScreen } from '@/kit/choosing/ChoosingScreen';
import { LetterGroups } from '@/kit/choosing/LetterGroups';
import type { PickedSigner } from '@/modules/component/party/PickedSigner';
import { useParams } from '@/kit/screen/useParams';
import { events } from '@/services/events';

declare module '@/services/screens' {
  interface Screens {
    SelectSigner: { selectListener?: (signer: PickedSigner & { label: string }) => void };
  }
}

/** Lets the user choose a known signer, or enter the name of a new one. */
export function SelectSigner() {
  const { selectListener } = useParams<'SelectSigner'>();
  const [signerName, setSignerName] = useState('');

  const choose = (signer: PickedSigner) => {
    const chosen = { ...signer, label: signer.signerName ?? '' };
    $goBack();
    selectListener?.(chosen);
    events.emit('signerSelect', chosen);
  };
  const add = () => {
    $goBack();
    events.emit('signerSelect', { signerName });
  };

  return (
    <ChoosingScreen title="选择签署人" pause={0} onSearch={setSignerName}>
      <LetterGroups<PickedSigner>
        load={api.customer.customerSignerList}
        query={{ signerName }}
        head={signerName !== '' && <AddLink text="无该签署信息，" link="去添加" onPress={add} />}
        row={signer => <ChoiceRow indexed title={signer.signerName} onPress={() => choose(signer)} />}
      />
    </ChoosingScreen>
  );
}
