import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';

declare module '@/services/screens' {
  interface Screens {
    TenantOrderSign: { id: string };
  }
}

const fields = {
  signDate: { title: '签署日期', valueType: 'date', required: true },
  orderAttachmentList: {
    title: '上传附件',
    valueType: 'fileUpload',
    placeholder: '请上传已签约订单附件',
    footer: '支持pdf/docx/doc/rar/zip/7z格式，文件大小请控制在100M以内',
  },
} satisfies Fields;

/** The form for confirming that a merchant has signed on paper. The files are optional. */
export function TenantOrderSign() {
  const { id } = useParams<'TenantOrderSign'>();
  return (
    <FormScreen
      title="确认签约"
      id={id}
      fields={fields}
      save={api.order.tenantOrderOfflineSign}
      saveTitle="确认签约"
      onSaved={() => {
        $toast('签约成功');
        $goBack();
      }}
    />
  );
}
