import { clamp } from 'es-toolkit';
import { memo, useCallback, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SnapView, type SnapViewHandle } from '@/platform/SnapView';
import { px2dp } from '../metrics';
import { color, FontSize } from '../theme';
import { VyText } from '../VyText';

export const WHEEL_ROW_HEIGHT = px2dp(36);
/** The number of visible rows. The chosen one is in the middle. */
export const VISIBLE_ROWS = 5;

interface WheelProps {
  labels: readonly string[];
  index: number;
  /** Called for each row that passes the middle. */
  onTurn: (index: number) => void;
  /** The wheel's name for screen readers. */
  name?: string;
  /** The wheel's share of the width, as a flex value. */
  share?: number;
}

export function Wheel({ labels, index, onTurn, name, share = 1 }: WheelProps) {
  const view = useRef<SnapViewHandle>(null);
  /** The row in the middle, or the one that the wheel is scrolling to by itself. */
  const place = useRef({ index, moving: false });
  const listed = useRef(labels);
  const turn = useRef(onTurn);
  turn.current = onTurn;

  useLayoutEffect(() => {
    const sameRows = listed.current.length === labels.length && listed.current[0] === labels[0];
    listed.current = labels;
    if (place.current.index === index) return;
    place.current = { index, moving: sameRows };
    view.current?.scrollTo(index * WHEEL_ROW_HEIGHT, sameRows);
  }, [index, labels]);

  const choose = useCallback((row: number) => turn.current(row), []);

  const handleOffset = (offset: number) => {
    const { index: target, moving } = place.current;
    if (moving) {
      if (Math.abs(offset - target * WHEEL_ROW_HEIGHT) < 1) place.current.moving = false;
      return;
    }
    const row = clamp(Math.round(offset / WHEEL_ROW_HEIGHT), 0, labels.length - 1);
    if (row === target) return;
    place.current.index = row;
    onTurn(row);
  };

  return (
    <View style={[styles.wheel, { flex: share }]}>
      <SnapView
        ref={view}
        step={WHEEL_ROW_HEIGHT}
        padding={(WHEEL_ROW_HEIGHT * (VISIBLE_ROWS - 1)) / 2}
        startAt={index * WHEEL_ROW_HEIGHT}
        label={name}
        value={labels[index]}
        onOffset={handleOffset}
        onGrab={() => (place.current.moving = false)}
        onStep={by => onTurn(clamp(index + by, 0, labels.length - 1))}
        rows={labels.length}
        renderRow={row => (
          <Row key={row} label={labels[row] ?? ''} row={row} chosen={row === index} onPress={choose} />
        )}
      />
    </View>
  );
}

interface RowProps {
  label: string;
  row: number;
  chosen: boolean;
  onPress: (row: number) => void;
}

const Row = memo(function Row({ label, row, chosen, onPress }: RowProps) {
  return (
    <VyText
      selectable={false}
      numberOfLines={1}
      style={[styles.row, chosen && styles.chosen]}
      onPress={() => onPress(row)}
    >
      {label}
    </VyText>
  );
});

const styles = StyleSheet.create({
  wheel: { height: WHEEL_ROW_HEIGHT * VISIBLE_ROWS },
  row: {
    height: WHEEL_ROW_HEIGHT,
    lineHeight: WHEEL_ROW_HEIGHT,
    textAlign: 'center',
    fontSize: FontSize.fs_16,
    color: color.text_tertiary,
  },
  chosen: { color: color.text_primary, fontWeight: '500' },
});
