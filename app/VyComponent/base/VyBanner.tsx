import { Children, type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { px2dp } from './metrics';

interface VyBannerProps {
  children?: ReactNode;
  autoplay?: boolean;
  /** Seconds until the next page. */
  autoplayTimeout?: number;
  /** Starts over after the last page. */
  loop?: boolean;
  /** The colour of the current page's dot. */
  tintColor?: string;
  undertintColor?: string;
}

/** A carousel that advances by itself. */
export function VyBanner({
  children,
  autoplay = true,
  autoplayTimeout = 3,
  loop = true,
  tintColor = 'rgba(255,255,255,0.75)',
  undertintColor = 'rgba(0,0,0,0.3)',
}: VyBannerProps) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const [width, setWidth] = useState(0);
  const [page, setPage] = useState(0);
  const pages = Children.toArray(children);
  const next = page + 1 < pages.length ? page + 1 : loop ? 0 : page;

  // The timer restarts with every page, so a page reached by swiping stays as long as the others.
  useEffect(() => {
    if (!autoplay || next === page) return;
    const turn = () => scroll.current?.scrollTo({ x: next * width, animated: true });
    const timer = setTimeout(turn, autoplayTimeout * 1000);
    return () => clearTimeout(timer);
  }, [autoplay, autoplayTimeout, next, page, width]);

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={scroll}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => width && setPage(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {pages.map((child, index) => (
          <View key={index} style={{ width }}>
            {child}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {pages.map((_, index) => (
          <View
            key={index}
            style={[
              styles.dot,
              { backgroundColor: undertintColor },
              index === page && [styles.current, { backgroundColor: tintColor }],
            ]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: px2dp(13),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: px2dp(6),
    pointerEvents: 'none',
  },
  dot: { width: px2dp(4), height: px2dp(4), borderRadius: px2dp(3) },
  current: { width: px2dp(6), height: px2dp(6) },
});
