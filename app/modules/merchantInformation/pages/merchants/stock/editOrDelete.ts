import type { InfoCardButton } from '@/kit/InfoCard/CardFooter';
import { ask } from '@/kit/screen/ask';
import { recordGone } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';

interface Ways {
  editCode: string;
  edit: () => void;
  deleteCode: string;
  remove: () => Promise<unknown>;
}

/** The buttons 删除 and 编辑 at the bottom of a card. */
export const editOrDelete = (id: string, ways: Ways): InfoCardButton[] => [
  {
    title: '删除',
    theme: 'secondary',
    code: ways.deleteCode,
    onPress: async () => {
      if (!(await ask({ title: '确定删除吗' }))) return;
      await runTask(async () => {
        await ways.remove();
        $toast('删除成功！');
        recordGone(id);
      });
    },
  },
  { title: '编辑', code: ways.editCode, onPress: ways.edit },
];
