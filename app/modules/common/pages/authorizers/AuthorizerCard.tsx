import { StyleSheet, View } from 'react-native';
import type { SiteAuthorizer } from '@/form/authorizers/SiteAuthorizer';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface AuthorizerCardProps {
  person: SiteAuthorizer;
  isTicked: boolean;
  /** The person can't be chosen for this order. */
  disabled: boolean;
  onPress: () => void;
  onEdit: () => void;
}

export const AuthorizerCard = ({ person, isTicked, disabled, onPress, onEdit }: AuthorizerCardProps) => {
  const { authorizerName, authorizerIdNumber, authorizerPhone } = person;
  const tick = isTicked ? 'new_check' : 'new_check_not';
  return (
    <View style={styles.card}>
      <VyTouch
        accessibilityRole="checkbox"
        aria-checked={isTicked}
        disabled={disabled}
        style={styles.person}
        onPress={onPress}
      >
        <VyImageView name={disabled ? 'new_check_unable' : tick} style={styles.tick} />
        <View style={styles.texts}>
          <VyText style={styles.name}>{authorizerName}</VyText>
          <VyText style={styles.detail}>身份证：{authorizerIdNumber || '-'}</VyText>
          <VyText style={styles.detail}>手机号：{authorizerPhone || '-'}</VyText>
        </View>
      </VyTouch>
      <VyImageView
        name="icon_device_edit"
        accessibilityLabel={`编辑${authorizerName}`}
        style={styles.pen}
        onPress={onEdit}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: px2dp(15),
    borderRadius: px2dp(8),
    backgroundColor: 'white',
  },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: px2dp(12), padding: px2dp(15) },
  tick: { width: px2dp(20), height: px2dp(20) },
  texts: { flex: 1, gap: px2dp(2) },
  name: { fontWeight: 'bold' },
  detail: { color: color.text_secondary, fontSize: px2dp(13) },
  pen: { width: px2dp(18), height: px2dp(18) },
});
