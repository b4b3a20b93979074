import {
  isWechatInstalled,
  registerApp,
  shareImage,
  shareMiniProgram,
  shareWebpage,
} from 'expo-native-wechat';

/** The package crashes the app when a picture's address is empty. */
const pictureOf = (address: string) => address || undefined;

/** WeChat's numbers for the target of a share: a friend's chat or Moments. */
export type WechatScene = 0 | 1;

export interface LinkShare {
  title: string;
  description: string;
  thumbImageUrl: string;
  webpageUrl: string;
}

export interface ImageShare {
  imageUrl: string;
}

export interface FileShare {
  url: string;
  title: string;
}

/** The card of a mini program. */
export interface MiniProgramShare {
  title: string;
  description: string;
  /** Account id of the mini program. */
  userName: string;
  /** Page inside the mini program, with its query. */
  path: string;
  /** Opened by WeChat versions without mini programs. */
  webpageUrl: string;
  thumbImageUrl: string;
  /** 0 release, 2 preview. */
  miniProgramType?: number;
}

export interface Wechat {
  register: (appId: string, universalLink: string) => Promise<unknown>;
  isInstalled: () => Promise<boolean>;
  /** The share functions reject if WeChat wasn't reached. WeChat itself shows users what happens after that. */
  shareLink: (scene: WechatScene, share: LinkShare) => Promise<unknown>;
  shareImage: (scene: WechatScene, share: ImageShare) => Promise<unknown>;
  shareFile: (scene: WechatScene, share: FileShare) => Promise<unknown>;
  shareMiniProgram: (scene: WechatScene, share: MiniProgramShare) => Promise<unknown>;
}

/** According to its types, the package returns a boolean. In fact it returns the SDK's whole reply. */
const isYes = (reply: unknown) => (reply as { success?: boolean }).success === true;

function checkSent(reply: unknown): void {
  if (!isYes(reply)) throw new Error('WeChat did not get it.');
}

export const wechat: Wechat = {
  register: async (appid, universalLink) => registerApp({ appid, universalLink }),
  isInstalled: async () => isYes(await isWechatInstalled()),
  shareLink: async (scene, { thumbImageUrl, ...link }) =>
    checkSent(await shareWebpage({ ...link, scene, coverUrl: pictureOf(thumbImageUrl) })),
  shareImage: async (scene, { imageUrl }) => checkSent(await shareImage({ src: imageUrl, scene })),
  // Shares a link with the file's name. The receiver downloads the file from there.
  shareFile: async (scene, { url, title }) =>
    checkSent(await shareWebpage({ title, webpageUrl: url, scene })),
  shareMiniProgram: async (scene, { thumbImageUrl, miniProgramType = 0, ...card }) => {
    // The package's types spell `miniProgramType` differently from its native code, and lack `scene`.
    const types = { miniProgramType, miniprogramType: miniProgramType, scene };
    const coverUrl = pictureOf(thumbImageUrl);
    checkSent(await shareMiniProgram({ ...card, ...types, coverUrl, withShareTicket: false }));
  },
};
