import { xor } from 'es-toolkit';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { api } from '@/api/api';
import { toList } from '@/api/soundReply';
import { OptionLine } from '@/form/choosers/OptionLine';
import { ChoosingScreen } from '@/modules/component/choosing/ChoosingScreen';
import { EmptyView } from '@/modules/component/display/EmptyView';
import { TipBar } from '@/modules/component/display/TipBar';
import { BottomActionBar } from '@/modules/component/screen/BottomActionBar';
import { LoadState } from '@/modules/component/screen/LoadState';
import { runTask } from '@/modules/component/screen/runTask';
import { useInFront } from '@/modules/component/screen/useInFront';
import { useParams } from '@/modules/component/screen/useParams';
import { useRequest } from '@/modules/component/screen/useRequest';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';

interface DeviceToOperate {
  tenantId?: string | null;
  serviceDeviceId?: string;
}

declare module '@/services/screens' {
  interface Screens {
    FulfillmentSelectOperater: DeviceToOperate;
    LeagueFulfillmentSelectOperater: DeviceToOperate;
  }
}

interface ServiceOperator {
  operatorName?: string;
  operatorPhone?: string;
}

/** Sends people along with a machine, among those of its merchant who can work it. */
export function FulfillmentSelectOperater() {
  const [text, setText] = useState('');
  return (
    <ChoosingScreen title="选择机手" placeholder="搜索机手姓名、手机号" pause={500} onSearch={setText}>
      <TipBar text="已为您筛选出该商户可操作此型号设备的机手~" />
      <People key={text} operatorInfo={text} />
    </ChoosingScreen>
  );
}

function People({ operatorInfo }: { operatorInfo: string }) {
  const { tenantId, serviceDeviceId } = useParams<'FulfillmentSelectOperater'>();
  const [chosen, setChosen] = useState<ServiceOperator[]>([]);
  const inFront = useInFront();
  const request = useRequest(async () =>
    toList<ServiceOperator>(await api.order.listServiceOperator({ tenantId, serviceDeviceId, operatorInfo })),
  );
  if (!request.data) return <LoadState request={request} />;
  if (!request.data.length) return <EmptyView tip="暂无可操作该型号设备的机手，请联系商户添加~" />;

  const add = () =>
    runTask(async () => {
      await api.order.addServiceOperator({ serviceDeviceId, dtoList: chosen });
      $toast('添加成功');
      await inFront(() => $goBack());
    });
  return (
    <>
      <ScrollView>
        {request.data.map((person, index) => {
          const isChosen = chosen.includes(person);
          return (
            <OptionLine
              key={index}
              label={`${person.operatorName} ${person.operatorPhone}`}
              active={isChosen}
              icon={isChosen && <VyImageView name="icon_other_check" style={CHECK} />}
              onPress={() => setChosen(xor(chosen, [person]))}
            />
          );
        })}
      </ScrollView>
      <BottomActionBar title="增加机手" onPress={add} />
    </>
  );
}

const CHECK = { width: px2dp(16), height: px2dp(16) };

export const LeagueFulfillmentSelectOperater = FulfillmentSelectOperater;
