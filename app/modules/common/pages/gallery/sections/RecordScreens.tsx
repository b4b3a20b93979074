/*
 * Demonstrates the shared detail and form screens on one fixed record, each inside its own frame.
 * Both screens get the same `load`, which hands the record to the header, the sections, the
 * actions and the form. Nothing is stored: saving merely resolves with the entered values, and the
 * other actions show a toast or the approval dialog.
 */
import { FormScreen } from '@/kit/screen/FormScreen';
import type { Action } from '@/kit/screen/Action';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { showApproval } from '@/kit/dialogs/showApproval';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { FramedScreen } from '../FramedScreen';

interface Site {
  name: string;
  city: string;
  contact: string;
}

/**
 * `load` resolves with this same object each time, and `save` doesn't write to it, so loading
 * again after a save gives the initial values.
 */
const site: Site = { name: '临港新片区厂房', city: '上海市', contact: '周建国' };
const load = () => Promise.resolve(site);

const showProgress = () =>
  showApproval({
    title: '审批进度',
    // The dialog fetches its rows through a function that returns a promise, here one that is
    // already resolved. `outcome` is set just on the row that carries a result.
    load: () =>
      Promise.resolve([
        { name: '审批进度', value: '审批通过', outcome: 'passed' },
        { name: '目前审批节点', value: '总经理' },
      ]),
  });

/**
 * The three entries cover the placements: no `bar`, the main one and the second one. `run`
 * receives the loaded record, which is how the first entry can put its name in the toast.
 */
const actions: Action<Site>[] = [
  { name: '编辑', icon: 'edit_icon', run: ({ name }) => $toast(`编辑${name}`) },
  { name: '查看审批', bar: 'main', run: showProgress },
  { name: '取消', bar: 'second', run: () => $toast('取消') },
];

/**
 * The keys match properties of `Site`. `city` has no entry, so it appears in the details but isn't
 * described to the form.
 */
const fields = {
  name: { title: '工程名称', required: true, maxLength: 20 },
  contact: { title: '现场联系人', required: true },
};

/** The two screens that nearly every record has: its details and its form. */
export const RecordScreens = () => (
  <>
    <FramedScreen name="DetailScreen, RecordSections, showApproval">
      <DetailScreen
        title="工程详情"
        load={load}
        actions={actions}
        header={({ name, city }) => <InfoCard header={{ title: name, subTitle: city }} />}
      >
        {({ city, contact }) => (
          <RecordSections
            sections={[
              { title: '基本信息', rows: [{ name: '工程所在地', value: city }] },
              {
                title: '联系人',
                link: { name: '查看全部', onPress: () => $toast('查看全部') },
                rows: [{ name: '现场联系人', value: contact }],
              },
            ]}
          />
        )}
      </DetailScreen>
    </FramedScreen>
    <FramedScreen name="FormScreen">
      <FormScreen
        title="编辑工程"
        load={load}
        fields={fields}
        save={values => Promise.resolve(values)}
        onSaved={({ name }) => $toast(`已保存${String(name)}`)}
      />
    </FramedScreen>
  </>
);
