import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { useRowState } from '@/VyComponent/base/useRowState';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { DashedLine } from '../display/DashedLine';
import { SectionTitle } from '../display/SectionTitle';
import { GradientTitle } from '../display/GradientTitle';
import { CardFooter, type InfoCardButton } from './CardFooter';
import { CardHeader, type InfoCardHeader } from './CardHeader';
import { FoldedSection } from './FoldedSection';
import { InfoCardContent, type InfoCardContentProps } from './InfoCardContent';
import type { InfoCardItem } from './InfoCardItem';

export interface InfoCardProps<Item extends InfoCardItem = InfoCardItem> extends Pick<
  InfoCardContentProps<Item>,
  'horizontalLayout' | 'doubleRow' | 'labelWidth' | 'leftWidth' | 'renderItem' | 'defaultContent'
> {
  header?: InfoCardHeader;
  content?: readonly NoInfer<Item>[];
  /** Shown above the content, even if the card is folded. */
  headerContent?: readonly NoInfer<Item>[];
  footer?: readonly InfoCardButton[];
  onPress?: () => void;
  /** The title of a section, shown above the card. */
  formTitle?: { title?: string; desc?: string; tips?: string; onPress?: () => unknown };
  formTitleStyle?: StyleProp<ViewStyle>;
  formTitleViewStyle?: StyleProp<ViewStyle>;
  /** Shown between the section title and the card. */
  csTitle?: ReactNode;
  /** A title inside the card, at the top. */
  linearTitle?: string;
  showAvatar?: boolean;
  avatarStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  headerContentStyle?: StyleProp<ViewStyle>;
  contentLabelStyle?: StyleProp<TextStyle>;
  contentValueStyle?: StyleProp<TextStyle>;
  onPressTextValueStyle?: StyleProp<TextStyle>;
  /** Shown between header and content. */
  customTopContent?: () => ReactNode;
  /** Shown after the content, even if the card is folded. */
  customContent?: () => ReactNode;
  showDashedLine?: boolean;
  dashedLineStyle?: StyleProp<ViewStyle>;
  showSolidLine?: boolean;
  showSolidLineStyle?: StyleProp<ViewStyle>;
  footerLine?: boolean;
  footerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** Adds a button to the header that folds the card. */
  foldedContent?: boolean;
  /** A section at the bottom that is collapsed at first. `foldedName` is what the button calls it. */
  folded?: ReactNode;
  foldedName?: string;
}

/** The card used in lists and details: a record's header, its labelled values, and what can be done with it. */
export function InfoCard<Item extends InfoCardItem>(props: InfoCardProps<Item>) {
  const { header, content, headerContent, footer, onPress, formTitle, foldedContent } = props;
  const [isFolded, setIsFolded] = useRowState(false);

  // Selectable texts would keep presses from reaching the card.
  const selectable = !onPress;
  const grid = {
    horizontalLayout: props.horizontalLayout,
    doubleRow: props.doubleRow,
    labelWidth: props.labelWidth,
    leftWidth: props.leftWidth,
    renderItem: props.renderItem,
    defaultContent: props.defaultContent ?? '-',
    textLabelStyle: props.contentLabelStyle,
    textValueStyle: props.contentValueStyle,
    onPressTextValueStyle: props.onPressTextValueStyle,
    selectable,
  };

  const body = (
    <View style={styles.body}>
      {!!props.linearTitle && <GradientTitle title={props.linearTitle} style={styles.linearTitle} />}
      {header && (
        <CardHeader
          header={header}
          showAvatar={props.showAvatar ?? true}
          avatarStyle={props.avatarStyle}
          selectable={selectable}
          toggle={foldedContent && <FoldToggle isFolded={isFolded} onPress={() => setIsFolded(!isFolded)} />}
        />
      )}
      {props.showDashedLine && <DashedLine dashColor={LINE} style={props.dashedLineStyle} />}
      {props.showSolidLine && <DashedLine dashColor={LINE} dashGap={0} style={props.showSolidLineStyle} />}
      {props.customTopContent?.()}
      <InfoCardContent {...grid} data={headerContent} style={[styles.grid, props.headerContentStyle]} />
      {!isFolded && <InfoCardContent {...grid} data={content} style={[styles.grid, props.contentStyle]} />}
      {props.customContent?.()}
    </View>
  );

  return (
    <>
      {formTitle && (
        <SectionTitle {...formTitle} style={props.formTitleStyle} titleViewStyle={props.formTitleViewStyle} />
      )}
      {props.csTitle}
      <View style={[styles.card, props.footerLine && styles.line, props.style]}>
        <VyTouch accessibilityRole="link" activeOpacity={0.7} onPress={onPress}>
          {body}
        </VyTouch>
        {footer && !isFolded && <CardFooter buttons={footer} style={props.footerStyle} />}
        {!!props.folded && !!props.foldedName && !isFolded && (
          <FoldedSection name={props.foldedName}>{props.folded}</FoldedSection>
        )}
      </View>
    </>
  );
}

const FoldToggle = ({ isFolded, onPress }: { isFolded: boolean; onPress: () => void }) => (
  <VyTouch accessibilityLabel={isFolded ? '展开' : '收起'} aria-expanded={!isFolded} onPress={onPress}>
    <VyImageView
      name={isFolded ? 'option_icon_open_large' : 'option_icon_pack_large'}
      style={styles.toggle}
    />
  </VyTouch>
);

const LINE = color.line_tertiary;

const styles = StyleSheet.create({
  card: {
    paddingVertical: px2dp(16),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  line: { borderBottomWidth: 1, borderBottomColor: LINE },
  body: { gap: px2dp(8) },
  linearTitle: { marginHorizontal: px2dp(12) },
  grid: { paddingHorizontal: px2dp(12) },
  toggle: { width: px2dp(24), height: px2dp(24) },
});
