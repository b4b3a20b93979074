import { Image } from 'expo-image';
import { type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { messageOf } from '@/api/messageOf';
import { InputItem, type InputItemProps } from '@/kit/login/InputItem';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

declare module '@/api/Calls' {
  interface Calls {
    /** Returns the picture's URL. */
    'user.getImageCode': (query: { imageType: 'USER_SMS_LOGIN'; uuid: string }) => string;
  }
}

export interface ImageCaptchaHandle {
  /** The id of the picture requested last, which has to be sent with the user's answer. */
  getImageId: () => string;
  /** Loads a new picture. */
  getImageCode: () => Promise<void>;
}

interface ImageCaptchaInputProps extends Omit<InputItemProps, 'ref'> {
  needLoad: boolean;
  ref?: Ref<ImageCaptchaHandle>;
}

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
const makeId = () =>
  Array.from({ length: 16 }, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]).join('');

/** An input with the captcha picture beside it. */
export function ImageCaptchaInput({ needLoad, ref, ...input }: ImageCaptchaInputProps) {
  /** Empty if the first picture failed to load. */
  const [picture, setPicture] = useState<string>();
  const id = useRef('');

  const getImageCode = useCallback(async () => {
    const uuid = (id.current = makeId());
    try {
      const source = await api.user.getImageCode({ imageType: 'USER_SMS_LOGIN', uuid });
      if (uuid === id.current) setPicture(source ?? '');
    } catch (error) {
      setPicture(shown => shown ?? '');
      $toast(messageOf(error));
    }
  }, []);

  useImperativeHandle(ref, () => ({ getImageId: () => id.current, getImageCode }), [getImageCode]);

  useEffect(() => {
    if (needLoad) void getImageCode();
  }, [needLoad, getImageCode]);

  return (
    <View style={styles.row}>
      <InputItem {...input} containerStyle={styles.input} />
      <VyTouch onPress={getImageCode} accessibilityLabel="换一张验证码图片">
        {picture ? (
          <Image source={{ uri: picture }} style={styles.picture} contentFit="fill" />
        ) : (
          <View style={[styles.picture, styles.none]}>
            {picture === '' && <VyText style={styles.hint}>点击刷新</VyText>}
          </View>
        )}
      </VyTouch>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  input: { flex: 1 },
  picture: {
    width: px2dp(82),
    height: px2dp(30),
    margin: px2dp(5),
    marginLeft: px2dp(10),
    borderRadius: px2dp(6),
  },
  none: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.bg_secondary },
  hint: { fontSize: px2dp(12), color: color.text_secondary },
});
