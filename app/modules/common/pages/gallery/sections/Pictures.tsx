/*
 * Renders the gallery samples for the image component: bundled icons by name, one picture in four
 * resize modes, and the cases of an empty address, a failed load, a private file and a tap to
 * enlarge. The picture is an inline SVG turned into a data URI, so those samples work offline. The
 * styles stand below the component because they are read only when it renders.
 */
import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { Sample } from '../Sample';

/** A drawing that isn't square, so that the resize modes differ. It needs no server. */
const PHOTO = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="240">
    <rect width="400" height="240" fill="#bfe3f7"/><circle cx="320" cy="60" r="28" fill="#ffd54a"/>
    <path d="M0 200 110 90l70 70 60-50 160 130H0z" fill="#5b8f5b"/>
    <path d="M90 200V50h8v150zM60 62h130v6H60zM150 68v40" fill="#d92500" stroke="#d92500" stroke-width="2"/>
  </svg>`,
)}`;

/**
 * The 400 by 240 drawing goes into a square box of 70. By the usual meaning of these modes,
 * contain gives 70 by 42 with free bands of 14 above and below, while cover gives about 117 by 70
 * and cuts some 23 off each side.
 */
const MODES = ['contain', 'cover', 'stretch', 'center'] as const;

export const Pictures = () => (
  <>
    <Sample name="name, rotate, tintColor, blur" row>
      <VyImageView name="workbench_device" style={styles.icon} />
      <VyImageView name="workbench_device" rotate={90} style={styles.icon} />
      <VyImageView name="nav_bar_search" style={{ ...styles.icon, tintColor: 'red' }} />
      <VyImageView name="workbench_device" blur={3} style={styles.icon} />
    </Sample>
    <Sample name="resizeMode: contain, cover, stretch, center" row>
      {MODES.map(mode => (
        <VyImageView key={mode} source={{ uri: PHOTO }} resizeMode={mode} style={styles.photo} />
      ))}
    </Sample>
    <Sample name="没有地址，加载失败，私有文件，点按看大图" row>
      <VyImageView source={{ uri: '' }} style={styles.photo} />
      <VyImageView source={{ uri: 'https://localhost:1/missing.png' }} style={styles.photo} />
      <VyImageView
        source={{ uri: 'https://localhost:1/a.pdf?type=PRIVATELY' }}
        style={styles.photo}
        onPress={() => $toast('下载')}
      />
      <VyImageView
        source={{ uri: PHOTO }}
        resizeMode="cover"
        style={styles.photo}
        accessibilityLabel="看大图"
        viewImage
      />
    </Sample>
    <VyText style={styles.note}>大图：双指或双击缩放，左右滑动翻页，长按保存，点按或下滑关闭。</VyText>
  </>
);

/**
 * The tinted icon spreads `icon` into a new object, so it has to stay a plain style object. The
 * grey background of `photo` keeps a box visible where its picture leaves room or doesn't load.
 */
const styles = StyleSheet.create({
  icon: { width: px2dp(40), height: px2dp(40) },
  photo: { width: px2dp(70), height: px2dp(70), backgroundColor: '#f1f3f5' },
  note: { marginTop: px2dp(10), fontSize: px2dp(12), color: '#999' },
});
