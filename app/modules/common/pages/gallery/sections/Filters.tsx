/*
 * Shows a filter title and a filter bar side by side with their reports. The first gets a plain
 * filter object, the second a list of filters built by helper functions plus a search field. Both
 * hand their result to showReport, which puts it in a toast.
 */
import { dictionary } from '@/form/choosers/dictionary';
import { VyFilterTitle } from '@/kit/display/VyFilterTitle';
import { cityFilter } from '@/kit/filters/cityFilter';
import { ListFilterBar } from '@/kit/filters/ListFilterBar';
import { optionFilter } from '@/kit/filters/optionFilter';
import { regionAndBd } from '@/modules/component/staff/regionAndBd';
import { Sample } from '../Sample';

const filters = [
  regionAndBd('customer'),
  cityFilter(),
  optionFilter('content', '施工内容', dictionary('constructionContent'), { filterType: 'grid', column: 2 }),
];

const categories = {
  name: '设备类型',
  filterType: 'fold',
  childrenKey: 'subNode',
  options: [
    {
      id: '1',
      name: '高空作业平台',
      subNode: [
        { id: '11', name: '剪叉车' },
        { id: '12', name: '曲臂车' },
      ],
    },
    { id: '2', name: '挖掘机' },
  ],
} as const;

/**
 * Gathers however many arguments the callback passes into one array. A call with 'a' and 2 shows
 * ["a",2], and an undefined argument shows as null.
 */
const showReport = (...report: unknown[]) => $toast(JSON.stringify(report));

/** The samples are high enough for the panels that open under the filters. */
export const Filters = () => (
  <>
    <Sample name="VyFilterTitle" wide style={{ minHeight: 460 }}>
      <VyFilterTitle fullScreenSearch filterObject={{ categories }} onSubmit={showReport} />
    </Sample>
    <Sample name="ListFilterBar" wide style={{ minHeight: 460 }}>
      <ListFilterBar
        filters={filters}
        search={{ key: 'name', placeholder: '搜索客户名称' }}
        onChange={showReport}
      />
    </Sample>
  </>
);
