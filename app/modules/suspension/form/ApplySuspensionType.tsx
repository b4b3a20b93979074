import { StyleSheet } from 'react-native';
import { api } from '@/api/api';
import { SUSPENSION_TYPE, type SuspensionType } from '@/config/enums/suspensionEnums';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { ListScreen } from '@/kit/screen/ListScreen';
import { useParams } from '@/kit/screen/useParams';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import type { PictureName } from '@/VyComponent/common/images/images';

declare module '@/services/screens' {
  interface Screens {
    ApplySuspensionType: { customerOrderId?: string; orderType?: string };
  }
}

const TYPES: { type: SuspensionType; image: PictureName; text: string }[] = [
  { type: 'SPRING_FESTIVAL', image: 'suspension_newyear', text: '春节期间设备停工' },
  { type: 'REPAIR', image: 'suspension_repair', text: '因设备故障或损坏无法施工' },
  { type: 'FORCE', image: 'suspension_1', text: '受疫情、公共活动、极端天气或灾害影响无法施工' },
  { type: 'SELF_REASON', image: 'suspension_2', text: '客户自身原因停工，或超出以上报停时长要求' },
];

/** The server may limit the types. If it returns nothing, all of them are allowed. */
async function allowedTypes() {
  const allowed = await api.suspension.customerSuspensionTypes();
  return allowed ? TYPES.filter(({ type }) => allowed.includes(type)) : TYPES;
}

/** Lets the user choose the type of a new suspension. */
export function ApplySuspensionType() {
  const { customerOrderId = '' } = useParams<'ApplySuspensionType'>();
  return (
    <ListScreen
      title="选择报停类型"
      load={allowedTypes}
      idKey="type"
      card={({ type, image, text }) => (
        <InfoCard
          header={{
            image,
            title: SUSPENSION_TYPE[type].label,
            titleRightView: <VyImageView name="option_icon_right" style={styles.arrow} />,
            subTitle: text,
            subTitleNumberOfLines: 2,
          }}
          onPress={() => $navigate('ApplySuspensionEdit', { customerOrderId, type })}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ arrow: { width: px2dp(16), height: px2dp(16) } });
