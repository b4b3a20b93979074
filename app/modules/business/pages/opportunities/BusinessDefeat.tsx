import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import { FormScreen } from '@/modules/component/screen/FormScreen';
import { recordChanged } from '@/modules/component/screen/recordChanges';
import { useParams } from '@/modules/component/screen/useParams';

declare module '@/services/screens' {
  interface Screens {
    BusinessDefeat: { id: string };
  }
}

/** Why opportunities are lost, in two levels. */
interface DefeatReason {
  id: string;
  defeatName: string;
  children?: DefeatReason[] | null;
}

interface Defeat {
  defeatId?: DefeatReason | null;
  defeatSubId?: string | null;
  content?: string;
}

const loadReasons = () =>
  api.business.getDefeatList<DefeatReason[] | undefined>({ optionalType: 'CLIENT_BUSINESS_MANAGE_PAGE' });

function fields({ defeatId: reason }: Defeat): Fields {
  const details = reason?.children ?? [];
  const named = { itemKey: 'defeatName', itemValue: 'id' };
  return {
    defeatId: {
      ...named,
      title: '一级战败原因',
      valueType: 'picker',
      load: loadReasons,
      returnType: 'object',
      required: true,
      sets: ({ children }: DefeatReason, { defeatSubId }: Defeat) =>
        children?.some(({ id }) => id === defeatSubId) ? {} : { defeatSubId: null },
    },
    defeatSubId: {
      ...named,
      title: '二级战败原因',
      valueType: 'picker',
      options: details,
      required: true,
      hidden: !details.length,
    },
    content: {
      title: '补充说明',
      valueType: 'textArea',
      required: true,
      maxLength: 100,
      placeholder: '请描述战败原因，100字以内',
    },
  };
}

/** Gives an opportunity up, and says why. */
export function BusinessDefeat() {
  const { id } = useParams<'BusinessDefeat'>();
  return (
    <FormScreen
      title="商机战败"
      id={id}
      fields={fields}
      request={({ defeatId, ...rest }: Defeat) => ({ ...rest, defeatId: defeatId?.id })}
      save={api.business.defeat}
      saveTitle="提交"
      onSaved={async () => {
        $toast('提交成功');
        await recordChanged(id!);
        $goBack();
      }}
    />
  );
}
