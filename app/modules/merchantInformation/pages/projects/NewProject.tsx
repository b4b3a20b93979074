import { api } from '@/api/api';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordAdded } from '@/kit/screen/recordChanges';
import { showSaved } from '@/kit/screen/showSaved';
import { useParams } from '@/kit/screen/useParams';
import { events } from '@/services/events';
import { checkProject, projectFields } from './projectFields';
import { projectValues, projectRequest } from './projectRequest';

declare module '@/services/screens' {
  interface Screens {
    NewProject: {
      /** The project to edit. */
      id?: string;
      /** Set if a selection list is waiting for the new project. */
      emitType?: 'BUSINESS_NEW_PROJECT';
    };
  }
}

export function NewProject() {
  const { id, emitType } = useParams<'NewProject'>();
  return (
    <FormScreen
      title={id ? '编辑工程' : '新增工程'}
      id={id}
      load={id ? () => api.project.details({ projectId: id }) : undefined}
      fill={projectValues}
      fields={projectFields}
      check={checkProject}
      request={projectRequest}
      save={api.project.edit}
      onSaved={(saved, request) => {
        if (saved && !id && emitType) {
          events.emit(emitType, { ...request, id: saved });
          // Closes this screen and the list of projects below it.
          return $pop(2);
        }
        $toast(`${id ? '编辑' : '新增'}工程成功`);
        if (!id) recordAdded(api.project.list);
        showSaved('ProjectDetails', { id: id ?? saved });
      }}
    />
  );
}
