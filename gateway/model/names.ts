const SURNAMES = [...'王李张刘陈杨黄赵周吴徐孙朱马胡郭何林罗高梁郑谢'];
const GIVEN =
  `建国 秀兰 志强 桂英 海涛 丽娟 国庆 雪梅 文斌 玉珍 俊峰 春燕 立军 红梅 晓东 淑芬 永胜 佳怡 振华 美玲
德胜 慧敏 家豪 凤霞 光明 静怡 宏伟 小芳 世杰 雅琴`.split(/\s/);

/** A sample name for each number. Names repeat only after several hundred numbers. */
export const personName = (number: number): string =>
  `${SURNAMES[number % SURNAMES.length]}${GIVEN[(number * 7) % GIVEN.length]}`;
