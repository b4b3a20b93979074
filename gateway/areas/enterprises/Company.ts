import { addresses } from '../../model/addresses';
import type { Model } from '../../model/createModel';
import { personName } from '../../model/names';
import { Records } from '../../model/Records';

interface CompanyTag {
  tagName: string;
  reason?: string;
  /** A colour that is defined for the app's tags as well as for its texts. */
  color: string;
}

/** A company in the public business registry. */
export interface Company {
  id: string;
  name: string;
  creditNo: string;
  operName: string;
  /** What courts and tax offices have published about it. */
  tags: CompanyTag[];
}

const WORDS = `宏远 恒泰 鼎盛 华岳 中拓 联创 锦程 瑞丰 申达 博建 金桥 永固 天工 众诚 巨力 远东
新基 安厦 路通 明德 长兴 盛世 方圆 国泰 嘉业 浦江 龙腾 润景 启航 筑梦 东升 大成 泰和 永兴 万通 中科`.split(
  /\s/,
);
const TRADES = ['建设工程', '建筑劳务', '市政工程', '机电安装', '路桥工程', '机械租赁'];

const TAGS: Record<number, CompanyTag[]> = {
  2: [{ tagName: '被执行人', reason: '近一年有2条执行记录', color: 'red' }],
  4: [{ tagName: '欠税公告', reason: '2个月未缴清', color: 'orange' }],
  9: [
    { tagName: '失信企业', reason: '拒不履行付款义务', color: 'red' },
    { tagName: '经营异常', color: 'orange' },
  ],
};

export const companyRecords = () =>
  new Records<Company>(
    600001,
    WORDS.map((word, index) => {
      const { cityName, districtCode } = addresses[index % addresses.length]!;
      return {
        name: `${cityName.replace('市', '')}${word}${TRADES[index % TRADES.length]}有限公司`,
        creditNo: `91${districtCode}MA1${100003 + index * 7919}K`,
        operName: personName(200 + index),
        tags: TAGS[index] ?? [],
      };
    }),
  );

/** What is published about the company with that credit code. */
export const companyTags = ({ companies }: Model, number?: string): CompanyTag[] | undefined =>
  companies.all.find(({ creditNo }) => creditNo === number)?.tags;
