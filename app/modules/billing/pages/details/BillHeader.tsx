import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CornerRibbon } from '@/kit/display/CornerRibbon';
import { TipBar } from '@/kit/display/TipBar';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import type { PictureName } from '@/VyComponent/common/images/images';
import { BillParties, type BillPartiesProps } from '../BillParties';

interface BillHeaderProps extends BillPartiesProps {
  /** The picture that says which bill this is, if there is another one for the service fee. */
  banner?: PictureName | false;
  isIntermediary: boolean;
  notice?: string;
  children?: ReactNode;
}

export const BillHeader = ({ banner, isIntermediary, notice, children, ...head }: BillHeaderProps) => (
  <View>
    {banner && <VyImageView name={banner} resizeMode="stretch" style={styles.banner} />}
    <CornerRibbon imgName={isIntermediary ? 'rectangle_yellow_full' : 'rectangle_blue_full'} />
    <InfoCard
      footerLine
      customTopContent={() => <BillParties unfolds {...head} />}
      customContent={() => (
        <>
          {children}
          {!!notice && <TipBar text={notice} style={styles.notice} />}
        </>
      )}
    />
  </View>
);

const styles = StyleSheet.create({
  banner: { width: '100%', height: px2dp(45) },
  notice: { marginHorizontal: px2dp(12), borderRadius: px2dp(4) },
});
