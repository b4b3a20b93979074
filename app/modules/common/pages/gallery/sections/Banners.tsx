import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyBanner } from '@/VyComponent/base/VyBanner';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyGradients } from '@/VyComponent/base/VyGradients';
import { VySearchView } from '@/VyComponent/base/VySearchView';
import { Sample } from '../Sample';

export function Banners() {
  const [searching, setSearching] = useState(false);
  return (
    <>
      <Sample name="VyBanner">
        <VyBanner>
          <VyGradients colors={['#3071f2', '#7961f2']} style={styles.page} />
          <VyGradients colors={['#00be4f', '#22C3B5']} style={styles.page} />
          <VyGradients colors={['#D92500', '#EE4C00']} style={styles.page} />
        </VyBanner>
      </Sample>
      <Sample name="VySearchView" row>
        <VyButton size="action_btn" title="搜索" onPress={() => setSearching(true)} />
        <VySearchView
          visible={searching}
          onClose={() => setSearching(false)}
          onSearch={text => $toast(text)}
        />
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({ page: { height: px2dp(120) } });
