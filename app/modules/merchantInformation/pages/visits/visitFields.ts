import dayjs from 'dayjs';
import { dictionary } from '@/form/choosers/dictionary';
import type { FormValues } from '@/form/fields';
import type { FieldConfig, Fields } from '@/form/fieldTypes';
import type { LocationValue } from '@/form/places/FormLocation';
import { SELECT_TYPE } from '@/modules/component/selectList/SELECT_TYPE';
import { hasOtherPurpose } from '@/modules/component/visit/purposes';
import { visitKinds, type VisitType } from '@/modules/component/visit/visitKinds';
import type { Visit } from '@/modules/component/visit/visits';
import { isAndroid } from '@/VyComponent/base/metrics';
import { onSiteNotices } from './onSiteNotices';
import type { Picked } from './visitForm';

/** A visit in person, which needs a photo taken on site. */
const ON_SITE = 'VISIT';

const dayIn = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

/** The visited record, as picked from a selection list. */
interface Target extends Picked {
  address?: string;
  projectAddr?: { address?: string };
  property?: string;
  contacts?: string;
  tenantName?: string;
}

/** Fills in the address and the contact person of the chosen record. */
function targetValues(target: Target | null, { visitor, cameAlong }: FormValues) {
  const { property, contacts, tenantName } = target ?? {};
  // Only merchants come with a contact person, who is replaced when another record is chosen. To be recognised then, the
  // name has no blanks at its ends, just as the form submits it.
  const person = (property === 'ENTERPRISE' ? contacts : tenantName)?.trim();
  const isTheirs = !!cameAlong && visitor === cameAlong;
  return {
    address: target?.address ?? target?.projectAddr?.address,
    cameAlong: person,
    ...((person || isTheirs) && { visitor: person ?? '' }),
  };
}

const NO_PLACE = '请定位当前位置后再尝试提交！';

function requirePlace(place: unknown): void {
  const { lat, lng } = place as LocationValue;
  if (!lat && !lng) throw new Error(NO_PLACE);
}

function refuseLaterDay(time: unknown): void {
  if ((time as string).slice(0, 10) > dayIn(0)) throw new Error('拜访时间不能晚于今天');
}

/** A stored date is accepted even if it has passed by now. */
const requireLaterDay = (planned: unknown) => (day: unknown) => {
  if (day !== planned && (day as string) <= dayIn(0)) throw new Error('下次拜访日期必须晚于今天');
};

interface Opening {
  type: VisitType;
  /** The project is already known, so there is nothing to choose. */
  isSettled: boolean;
  /** When the form was opened, to the minute. */
  now: string;
}

/** The form fields of a visit. Notice and photos depend on the way of visiting, the explanation on the purpose. */
export const visitFields =
  ({ type, isSettled, now }: Opening) =>
  (values: FormValues, visit: Partial<Visit>) => {
    const { name, targetList, hasProject, purposes } = visitKinds[type];
    const isNew = !visit.id;
    const isOnSite = values.visitMode === ON_SITE;
    const hasOther = hasOtherPurpose(values.visitObjectives);
    const rows = {
      notice: { valueType: 'custom', content: onSiteNotices[type], hidden: !isOnSite },
      name: {
        title: `拜访${name}`,
        valueType: 'record',
        required: true,
        returnType: 'object',
        from: targetList,
        disabled: !isNew,
        hidden: isSettled,
        sets: targetValues,
      },
      address: { title: `${name}地址`, editable: false, hidden: !values.address },
      project: {
        title: '关联工程',
        valueType: 'record',
        returnType: 'object',
        from: {
          ...SELECT_TYPE.pagedProject,
          showExistRelaLabel: true,
          customerId: (values.name as Picked | undefined)?.value ?? '',
        },
        hidden: !hasProject,
        sets: (project: Target | null) => ({ projectAddress: project?.projectAddr?.address }),
      },
      projectAddress: {
        title: '工程地址',
        editable: false,
        hidden: !hasProject || !values.projectAddress,
      },
      visitObjectives: purposes.field,
      visitObjectiveMsg: {
        title: '拜访目的说明',
        maxLength: 10,
        required: hasOther,
        hidden: !hasOther,
      },
      visitMode: {
        title: '拜访方式',
        valueType: 'radioButton',
        required: true,
        ...dictionary('visit_mode'),
        defaultValue: ON_SITE,
      },
      visitor: { title: '拜访对象', maxLength: 10 },
      visitorTitle: { title: '拜访对象职务', maxLength: 10 },
      visitTime: {
        title: '拜访时间',
        valueType: 'date',
        showTime: true,
        required: true,
        format: 'YYYY-MM-DD HH:mm',
        defaultValue: now,
        minDate: `${now.slice(0, 10)} 00:00:00`,
        maxDate: now,
        disabled: !isNew || isAndroid(),
        rules: isNew ? [{ validator: refuseLaterDay }] : [],
      },
      summary: {
        title: '描述/总结',
        valueType: 'textArea',
        numberOfLines: 4,
        maxLength: 300,
        required: true,
      },
      addressModel: {
        valueType: 'location',
        editable: isNew || !visit.addressModel?.address,
        required: true,
        requiredTips: NO_PLACE,
        rules: [{ validator: requirePlace }],
      },
      nextVisitTime: {
        title: '下次拜访日期',
        valueType: 'date',
        minDate: dayIn(1),
        rules: [{ validator: requireLaterDay(visit.nextVisitTime) }],
      },
      pictures: {
        title: isOnSite ? '照片（上门拜访只能现场拍照！）' : '照片',
        valueType: 'image',
        maxSize: 9,
        multiple: true,
        placeholder: '可上传现场照片或微信截图等',
        type: isOnSite ? 'onlyPhotograph' : 'all',
        required: isOnSite,
      },
    } satisfies Fields;
    // Hidden fields are left out, as the form would give them the rounded corners of a section.
    return Object.fromEntries(Object.entries<FieldConfig>(rows).filter(([, { hidden }]) => !hidden));
  };
