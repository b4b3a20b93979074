import { memo, type Ref, useCallback, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps, type View } from 'react-native';
import { scrollIntoView } from '@/platform/scrollIntoView';
import { ScrollToView } from './ScrollToView';
import { ViewPropsEqual } from './styleTransform';
import { useKeyboardCover } from './useKeyboardCover';

type VyScrollHandle = ScrollView & {
  scrollToPosition: (x: number, y: number, animated?: boolean) => void;
};

interface VyScrollProps extends ScrollViewProps {
  ref?: Ref<VyScrollHandle>;
  /** False ignores the keyboard. */
  keyBoardScroll?: boolean;
}

/** A scroll view that keeps the focused input above the keyboard. */
export const VyScroll = memo(function VyScroll({
  ref,
  keyBoardScroll = true,
  style,
  ...rest
}: VyScrollProps) {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null!);
  const covered = useKeyboardCover(scroll, content, keyBoardScroll);
  useImperativeHandle(ref, () => {
    const view = scroll.current as ScrollView;
    const scrollToPosition = (x: number, y: number, animated = true) => view.scrollTo({ x, y, animated });
    return Object.assign(view, { scrollToPosition });
  }, []);

  const showView = useCallback(
    (view: View, place?: { atTop?: boolean }) =>
      scrollIntoView(view, { scroll: scroll.current, content: content.current, ...place }),
    [],
  );

  return (
    <ScrollToView value={showView}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        {...(keyBoardScroll && AWARE)}
        {...rest}
        ref={scroll}
        innerViewRef={content}
        style={[style, covered > 0 && { marginBottom: covered }]}
      />
    </ScrollToView>
  );
}, ViewPropsEqual);

const AWARE: ScrollViewProps = { removeClippedSubviews: false, scrollIndicatorInsets: { right: 1 } };
