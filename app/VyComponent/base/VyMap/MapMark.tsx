import { StyleSheet, View } from 'react-native';
import { VyText } from '../VyText';

/** The map's pin, with a text in a bubble above it. Plain views only, as the map SDK takes a picture of them. */
export const MapMark = ({ text }: { text?: string }) => (
  <View style={styles.mark}>
    {!!text && (
      <View style={styles.bubble}>
        <VyText style={styles.text} selectable={false}>
          {text}
        </VyText>
        <View style={styles.tip} />
      </View>
    )}
    <View style={styles.pin}>
      <View style={styles.shadow} />
      <View style={styles.drop}>
        <View style={styles.hole} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  mark: { alignItems: 'center', maxWidth: 300, paddingHorizontal: 8, paddingTop: 8 },
  bubble: {
    maxWidth: 284,
    marginBottom: 14,
    padding: 12,
    borderRadius: 8,
    backgroundColor: 'white',
    boxShadow: '4px 2px 4px rgba(51, 51, 51, 0.32)',
  },
  text: { fontSize: 12, lineHeight: 18, color: '#333333' },
  tip: {
    position: 'absolute',
    bottom: -8,
    alignSelf: 'center',
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderTopWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: 'white',
  },
  pin: { width: 40, height: 56, alignItems: 'center' },
  drop: {
    width: 36,
    height: 36,
    marginTop: 9,
    borderRadius: 18,
    borderBottomRightRadius: 0,
    transform: [{ rotate: '45deg' }],
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#d92500',
  },
  hole: { width: 14, height: 14, borderRadius: 7, backgroundColor: 'white' },
  shadow: {
    position: 'absolute',
    bottom: -5,
    width: 16,
    height: 16,
    borderRadius: 8,
    transform: [{ scaleY: 0.35 }],
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
});
