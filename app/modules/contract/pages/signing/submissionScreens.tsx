import { hasAllFiles } from '@/form/attachments/FileAttachment';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import { TipBar } from '@/kit/display/TipBar';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import { type SignedFiles, type Submission, submissions } from './submissions';

interface SubmissionParams {
  /** The id of the contract. */
  id: string;
  /** tenantContract or customerContract */
  type?: string;
  signDate?: string;
  /** What was submitted before. */
  dataSource?: FormValues;
}

declare module '@/services/screens' {
  interface Screens {
    TenantContractSign: SubmissionParams;
    ContractSignUpload: SubmissionParams;
    ContractSign: SubmissionParams;
    UploadContract: SubmissionParams;
    CustomerUploadContract: SubmissionParams;
    UploadContractImage: SubmissionParams;
    CustomerUploadContractImage: SubmissionParams;
  }
}

const screenOf = ({ title, button, notice, fields, start, request, save, load, done }: Submission) =>
  function Submit() {
    const { id = '', type, dataSource = {} } = useParams<'ContractSign'>();
    return (
      <FormScreen<Fields, FormValues, unknown, SignedFiles>
        title={title}
        header={notice && <TipBar text={notice} />}
        id={id}
        load={() => Promise.resolve({ ...dataSource, ...start?.(dataSource) })}
        fields={fields(dataSource, type)}
        request={request}
        save={save}
        hasTakenEffect={async ({ contracts, contractAttachmentList: files = contracts }) => {
          const { status = '', contractAttachmentList } = await load({ id });
          return (
            (status === 'HAVE_SIGN' || (status === 'WAIT_APPROVE' && !!files?.length)) &&
            hasAllFiles(contractAttachmentList, files)
          );
        }}
        saveTitle={button}
        onSaved={() => {
          $toast(done);
          $goBack();
        }}
      />
    );
  };

export const TenantContractSign = screenOf(submissions.TenantContractSign);
export const ContractSignUpload = screenOf(submissions.ContractSignUpload);
export const ContractSign = screenOf(submissions.ContractSign);
export const UploadContract = screenOf(submissions.UploadContract);
export const CustomerUploadContract = screenOf(submissions.CustomerUploadContract);
export const UploadContractImage = screenOf(submissions.UploadContractImage);
export const CustomerUploadContractImage = screenOf(submissions.CustomerUploadContractImage);
