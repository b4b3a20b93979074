/*
 * Shows InfoCard with two contrasting sets of props. The first card fills the header with a long
 * title, labels and options and adds footer buttons; the second lays its rows out horizontally,
 * can be folded and has no avatar. The contents mix plain values with typed ones such as phone,
 * location, clipboard, pdf and imgList, and include a null value as an edge case.
 */
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { Sample } from '../Sample';

/**
 * Gives a row an onPress handler without any effect, so the pressable form can be shown without
 * leaving the page.
 */
const ignore = () => undefined;

export const InfoCards = () => (
  <>
    <Sample name="两列，标签在上" wide>
      <InfoCard
        header={{
          title: '广东宏远建筑工程有限公司第三分公司佛山项目部',
          subTitle: '2024-03-05 10:30',
          status: { name: '待处理' },
          label: [
            { name: '企业员工', color: 'red', reverse: true },
            { name: '意向客户', color: 'brown' },
            '已实名',
          ],
          options: [{ name: '编辑' }, { name: '转派' }],
        }}
        content={[
          { name: '需求时间节点', value: '2024-04-01' },
          { name: '预估台量', value: 3 },
          { name: '联系电话', value: '13812345678', type: 'phone' },
          { name: '备注', value: '' },
          { name: '施工地点', value: '佛山市顺德区北滘镇林上路 12 号', type: 'location', alone: true },
        ]}
        footer={[{ title: '驳回', theme: 'secondary' }, { title: '通过' }]}
      />
    </Sample>
    <Sample name="一行一项，可折叠" wide>
      <InfoCard
        horizontalLayout
        foldedContent
        formTitle={{ title: '签约信息' }}
        showAvatar={false}
        header={{ title: '机械租赁合同' }}
        content={[
          { name: '合同编号', value: 'HT20240305', type: 'clipboard' },
          {
            name: '合同文件',
            value: [{ id: '1', pdfTemplate: 'CUSTOMER_CONTRACT', title: '机械租赁合同.pdf' }],
            type: 'pdf',
          },
          { name: '现场照片', value: [{ url: '' }, { url: '' }], type: 'imgList' },
          { name: '客户', value: '陈志远', onPress: ignore },
          { name: '签约时间', value: null },
        ]}
      />
    </Sample>
  </>
);
