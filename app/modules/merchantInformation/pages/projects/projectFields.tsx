import { mapValues } from 'es-toolkit';
import { dictionary } from '@/form/choosers/dictionary';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import type { MapAddress } from '@/services/places/MapAddress';
import { OptionalFieldsToggle } from './OptionalFieldsToggle';
import type { Project } from './Project';

/** Requires the name of the place, as nobody can find it by its coordinates alone. */
function requireTitle(address: unknown): void {
  if (!(address as MapAddress).addressTitle) throw new Error('请输入详细地址！');
}

/** The required fields of a building site. The address of a new one starts with the user's position. */
const siteFields = (isNew: boolean) =>
  ({
    projectName: { title: '工程名称', required: true, maxLength: 30 },
    mapAddress: {
      title: '详细地址',
      valueType: 'map',
      required: true,
      defaultTarget: isNew,
      rules: [{ validator: requireTitle }],
    },
    buildField: {
      title: '建筑领域',
      valueType: 'picker',
      required: true,
      placeholder: '选择建筑领域',
      ...dictionary('buildField'),
    },
    constructionStage: {
      title: '施工阶段',
      valueType: 'picker',
      required: true,
      placeholder: '选择施工阶段',
      ...dictionary('constructionStage'),
    },
  }) satisfies Fields;

const moreFields = ({ buildStart, buildEnd }: { buildStart?: string; buildEnd?: string }) =>
  ({
    buildStart: {
      title: '建设起始日期',
      valueType: 'date',
      placeholder: '选择建设起始日期',
      maxDate: buildEnd,
    },
    buildEnd: {
      title: '建设结束日期',
      valueType: 'date',
      placeholder: '选择建设结束日期',
      minDate: buildStart,
    },
    owner: { title: '业主', placeholder: '填写业主名称', maxLength: 30 },
    generalContracting: { title: '总承包', placeholder: '填写总承包名称', maxLength: 30 },
    scale: {
      title: '工程规模',
      valueType: 'picker',
      ...dictionary('projectScale'),
      placeholder: '选择工程规模',
    },
    investment: {
      title: '单期投资规模',
      placeholder: '预计单期投资规模',
      unit: '亿',
      maxLength: 12,
      rules: [{ type: 'number', min: 0.01, max: 999999999.99, precision: 2 }],
    },
    pictures: {
      title: '工程图片',
      valueType: 'image',
      multiple: true,
      maxSize: 10,
      placeholder: '可上传工程内外部实拍图；目前支持jpg/jpeg/png/gif/bmp格式，单张图片大小请控制在10M以内。',
    },
    message: { title: '备注', placeholder: '填写备注，200字以内', maxLength: 200 },
  }) satisfies Fields;

/** The form fields of a building site. The optional ones are collapsed at first, but always validated and saved. */
export const projectFields = ({ showMore, ...values }: FormValues, { id }: Partial<Project>) => ({
  ...siteFields(!id),
  showMore: { valueType: 'custom', content: OptionalFieldsToggle } as const,
  ...mapValues(moreFields(values), field => ({ ...field, hiddenItem: !showMore })),
});

/** Validates the fields, and expands the optional ones if the error is there. */
export async function checkProject(form: FormHandle): Promise<void> {
  await form.validateFields(Object.keys(siteFields(true)));
  await form.validateFields().catch(failure => {
    form.setData({ showMore: true });
    throw failure;
  });
}
