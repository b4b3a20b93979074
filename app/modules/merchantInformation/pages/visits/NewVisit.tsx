import dayjs from 'dayjs';
import { useState } from 'react';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordAdded } from '@/kit/screen/recordChanges';
import { showSaved } from '@/kit/screen/showSaved';
import { useParams } from '@/kit/screen/useParams';
import { visitKinds, type VisitType } from '@/modules/component/visit/visitKinds';
import { visitFields } from './visitFields';
import { visitValues, visitRequest } from './visitForm';

declare module '@/services/screens' {
  interface Screens {
    NewVisit: {
      /** The visit to edit. */
      id?: string;
      type: VisitType;
      /** The project that is visited, if the form was opened from there. */
      projectId?: string;
      projectName?: string;
    };
  }
}

/** Adds or edits a visit to a customer, a merchant or a building site. */
export function NewVisit() {
  const { id, type = 'CUSTOMER', projectId, projectName } = useParams<'NewVisit'>({ type: visitKinds });
  const kind = visitKinds[type];
  const project = { value: projectId, label: projectName };
  const [now] = useState(() => dayjs().format('YYYY-MM-DD HH:mm:00'));
  return (
    <FormScreen
      title={`${id ? '编辑' : '添加'}${kind.name}拜访`}
      id={id}
      load={id ? () => kind.details({ id }) : undefined}
      fill={visit => visitValues(type, visit)}
      fields={visitFields({ type, now, isSettled: !!projectId })}
      request={values => visitRequest(type, { name: project, ...values })}
      save={id ? kind.edit : kind.add}
      saveTitle="提交"
      onSaved={saved => {
        $toast(id ? '编辑成功' : '新增成功');
        if (!id) recordAdded(kind.list);
        showSaved('VisitDetails', { id: id ?? saved, cardName: type });
      }}
    />
  );
}
