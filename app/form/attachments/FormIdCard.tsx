import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { WidgetProps } from '../fields';
import { type IdCardImages, idCardImages, type IdCardSide, pictureOf, ID_CARD_SIDES } from './idCardImages';
import { IdCardSlot } from './IdCardSlot';

interface FormIdCardProps extends WidgetProps<IdCardImages> {
  /** Pictures can be added and removed. */
  upload?: boolean;
  idCardTypes?: readonly IdCardSide[];
  idCardFrontTitle?: string;
  idCardBackTitle?: string;
  /** Style of each side's box. */
  idCardViewStyle?: StyleProp<ViewStyle>;
  /** Shown under the pictures. */
  placeholder?: ReactNode;
}

/** A field for the two sides of an identity card, or for one of them. */
export function FormIdCard({
  title = '',
  value,
  upload = true,
  idCardTypes = ID_CARD_SIDES,
  idCardFrontTitle = '身份证人像面',
  idCardBackTitle = '身份证国徽面',
  idCardViewStyle,
  placeholder,
  onChange,
}: FormIdCardProps) {
  const images = idCardImages(value, idCardTypes);
  // The uploads of both sides may finish before the next render.
  const latest = useRef(images);
  latest.current = images;
  const titles = { idCardFront: idCardFrontTitle, idCardBack: idCardBackTitle };
  return (
    <>
      {ID_CARD_SIDES.filter(side => idCardTypes.includes(side)).map((side, index) => (
        <View key={side} style={[styles.side, index > 0 && styles.next, idCardViewStyle]}>
          <IdCardSlot
            side={side}
            label={titles[side] || title}
            picture={pictureOf(images, side)}
            onChange={
              upload
                ? pictures => onChange?.((latest.current = { ...latest.current, [side]: pictures }))
                : undefined
            }
          />
          <VyText style={styles.title}>{titles[side]}</VyText>
        </View>
      ))}
      {!!placeholder && <VyText style={styles.tip}>{placeholder}</VyText>}
    </>
  );
}

const styles = StyleSheet.create({
  side: { justifyContent: 'center', paddingLeft: px2dp(5) },
  next: { marginTop: px2dp(24) },
  title: {
    width: px2dp(90),
    marginTop: px2dp(4),
    textAlign: 'center',
    fontSize: FontSize.fs_12,
    color: color.text_tertiary,
  },
  tip: {
    marginTop: px2dp(16),
    marginBottom: px2dp(18),
    fontSize: FontSize.fs_12,
    color: color.text_tertiary,
  },
});
