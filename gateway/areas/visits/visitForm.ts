import type { VisitForm } from '@/modules/component/visit/visits';
import type { Call } from '../../Area';
import { date } from '../../model/clock';
import type { AllFields } from '../../model/AllFields';
import { refuse, requireFields } from '../../refuse';
import { requireEntry } from '../referenceData/dictionaries';
import { purposeIdsOf } from './merchantPurposes';
import type { Visit, VisitType } from './Visit';
import { visitTargets } from './visitTargets';

const MAX_PURPOSES = 5;

function merchantPurposesIn({ visitPurposeId = '', visitSubPurposeId = '' }: VisitForm): string[] {
  const chosen = visitSubPurposeId.split(',').filter(Boolean);
  if (purposeIdsOf(chosen) !== visitPurposeId) refuse('拜访目的有误，请重新选择');
  return chosen;
}

function objectivesIn(type: VisitType, { visitObjectives = [], visitObjectiveMsg }: VisitForm): string[] {
  for (const code of visitObjectives) requireEntry(`VISIT_${type}_OBJECTIVE`, code, '拜访目的');
  if (visitObjectives.length > MAX_PURPOSES) refuse(`最多可选择${MAX_PURPOSES}个拜访目的`);
  if (visitObjectives.includes('OTHER'))
    requireFields({ visitObjectiveMsg }, { visitObjectiveMsg: '拜访目的说明' });
  return visitObjectives;
}

/** Checks the form and turns it into the visit's fields. `own` is the visit that it edits. */
export function readVisitForm(
  call: Call,
  type: VisitType,
  form: VisitForm,
  own?: Visit,
): AllFields<Omit<Visit, 'id' | 'type' | 'creatorId'>> {
  const { prefix, label, find } = visitTargets[type];
  const targetId = form[`${prefix}Id`] ?? '';
  requireFields({ targetId }, { targetId: label });
  if (own && own.targetId !== targetId) refuse(`${label}不能修改`);
  find(call, targetId);
  requireFields(form, { visitMode: '拜访方式', visitTime: '拜访时间', summary: '描述/总结' });
  requireEntry('VISIT_MODE', form.visitMode, '拜访方式');
  const purposes = type === 'TENANT' ? merchantPurposesIn(form) : objectivesIn(type, form);
  requireFields({ purposes }, { purposes: '拜访目的' });

  const { addressModel, nextVisitTime } = form;
  if (!addressModel?.lat || !addressModel.lng) refuse('所在位置不能为空');
  if (form.visitMode === 'VISIT') requireFields(form, { pictures: '现场照片' });
  if (form.visitTime.slice(0, 10) > date()) refuse('拜访时间不能晚于今天');
  const isNewDate = nextVisitTime && nextVisitTime !== own?.nextVisitTime;
  if (isNewDate && nextVisitTime <= date()) refuse('下次拜访日期必须晚于今天');

  // The app doesn't send fields that the user has cleared. They are set to undefined here, which clears the stored
  // values.
  return {
    visitTime: form.visitTime,
    visitMode: form.visitMode,
    visitObjectiveMsg: form.visitObjectiveMsg,
    visitor: form.visitor,
    visitorTitle: form.visitorTitle,
    summary: form.summary,
    nextVisitTime,
    addressModel,
    pictures: form.pictures,
    targetId,
    projectId: type === 'CUSTOMER' ? form.projectId : undefined,
    purposes,
  };
}
