import { useRef } from 'react';
import { api } from '@/api/api';
import type { SiteAuthorizer, AuthorizerForm } from '@/form/authorizers/SiteAuthorizer';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import { TipText } from '@/kit/display/TipText';
import { ask } from '@/kit/screen/ask';
import { BarLink } from '@/kit/screen/BarLink';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { useParams } from '@/kit/screen/useParams';

declare module '@/services/screens' {
  interface Screens {
    AddMultipleSelectItem: {
      title: string;
      customerId?: string;
      isLeague?: boolean;
      /** The person to edit; missing for a new one. */
      item?: SiteAuthorizer;
      /** Called with the saved person, or with nothing if they were deleted. */
      onSaved?: (person?: SiteAuthorizer) => void;
      /** The id of the person who is deleted to make room for the new one. */
      leaving?: string;
    };
  }
}

const SIGNER = '该授权人为订单签署人，不允许调整。';

const fieldsOf = (item?: SiteAuthorizer, isLeague?: boolean) =>
  ({
    authorizerName: {
      title: '姓名',
      required: !item,
      editable: !item,
      defaultValue: item?.authorizerName,
    },
    authorizerIdNumber: {
      title: '身份证号码',
      required: !item && isLeague,
      editable: !item?.authorizerIdNumber,
      defaultValue: item?.authorizerIdNumber,
      footer: () => <TipText showTipIcon title="线上签约或非预付的订单，身份证号为必需信息" />,
    },
    authorizerPhone: {
      title: '手机号',
      required: true,
      maxLength: 11,
      rules: [{ type: 'phone' }],
      defaultValue: item?.authorizerPhone,
    },
  }) satisfies Fields;

/** Adds, edits or deletes a person who may act for a customer on site. */
export function AddMultipleSelectItem() {
  const { title = '', customerId, isLeague, item, onSaved, leaving } = useParams<'AddMultipleSelectItem'>();
  const form = useRef<FormHandle<ReturnType<typeof fieldsOf>>>(null);

  const remove = async () => {
    if (item?.isSigner) return $toast(SIGNER);
    if (!(await ask({ title: '请确认是否删除此信息？' }))) return;
    await runTask(async () => {
      await form.current?.validateFields();
      await api.customer.deleteAuthorizer({ id: item?.id });
      if (item) recordChanged(item.id);
      onSaved?.();
      $goBack();
    });
  };

  const save = async (request: AuthorizerForm & { id: string }) => {
    if (item) return api.customer.editAuthorizer(request);
    await api.customer.addAuthorizer(request);
    // The new person has been saved, so a failure to delete the old one is ignored.
    if (leaving)
      await api.customer.deleteAuthorizer({ id: leaving }).catch(error => $warn('[Authorizer]', error));
  };

  return (
    <FormScreen
      title={`${item ? '编辑' : '新增'}${title}`}
      titleBar={{
        rightComponent: item && <BarLink title="删除" onPress={remove} />,
      }}
      form={form}
      id={item?.id}
      fields={fieldsOf(item, isLeague)}
      check={async store => {
        if (item?.isSigner) throw new Error(SIGNER);
        await store.validateFields();
      }}
      request={values => ({ ...values, customerId })}
      saveTitle={item ? '确认修改' : '确认新增'}
      save={save}
      onSaved={(_reply, saved) => {
        if (item) onSaved?.({ ...item, ...saved });
        else if (customerId) recordChanged(customerId);
        $goBack();
      }}
    />
  );
}
