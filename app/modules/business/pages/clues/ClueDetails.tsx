import { useState } from 'react';
import { api } from '@/api/api';
import { LevelBadge } from '@/modules/component/clue/LevelBadge';
import { underTitle } from '@/kit/InfoCard/CardHeader';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useParams } from '@/kit/screen/useParams';
import { clueActions } from './clueActions';
import { clueProfile } from './clueProfile';

declare module '@/services/screens' {
  interface Screens {
    ClueDetails: {
      id?: string;
      /** "channel" for a clue of a channel partner. */
      type?: string;
    };
  }
}

/** Shows a clue, and offers the next steps with it. */
export function ClueDetails() {
  const { id, type } = useParams<'ClueDetails'>();
  return <OpenClue key={id} isChannel={type === 'channel'} />;
}

function OpenClue({ isChannel }: { isChannel: boolean }) {
  const [actions] = useState(() => clueActions(isChannel));
  return (
    <DetailScreen
      title="线索详情"
      load={id => api.clue.details({ id })}
      actions={actions}
      header={clue => (
        <InfoCard
          footerLine
          header={{
            image: clue.clueStatus === 'EXPIRED' ? 'clue_expired' : 'clue',
            title: clue.customerName,
            titleNumberOfLines: 3,
            titleLeftView: <LevelBadge level={clue.clueLevel} />,
            subTitle: clue.customerAddress,
            subTitleNumberOfLines: 3,
            label: [clue.clueStatusLabel],
            labelColor: clue.clueStatus === 'EXPIRED' ? 'gray' : 'green',
          }}
          content={[
            { name: '联系人', value: clue.customerContacts },
            { name: '联系人电话', value: clue.customerPhone, type: 'phone' },
          ]}
          contentStyle={underTitle}
        />
      )}
    >
      {clue => (
        <RecordSections
          sections={[
            { rows: clueProfile(clue, isChannel) },
            {
              title: '设备需求',
              visible: !!clue.deviceCategory?.length,
              rows: (clue.deviceCategory ?? []).map(({ deviceCategoryName, deviceAmount }) => ({
                name: `${deviceCategoryName || '-'}：`,
                value: deviceAmount,
                unit: '台',
              })),
            },
          ]}
        />
      )}
    </DetailScreen>
  );
}
