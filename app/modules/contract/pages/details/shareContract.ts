import { api } from '@/api/api';
import { BASE_URL } from '@/config/env';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { offerFile } from '@/kit/share/offerFile';
import { formatDate } from '@/services/dates';
import { documentPath } from '@/services/documents/documentAddress';
import type { ContractDownload } from './ContractView';

const sharedHintText = '该下载地址有效期为30分钟，超过30分钟请重新下载。';

/**
 * Offers a link to the contract to a WeChat friend, and nowhere else: anybody who has the link can read the contract.
 * A copy with a seal is as good as signed.
 */
export async function shareContract(
  id: string,
  load: () => Promise<ContractDownload>,
  sealed: boolean,
): Promise<void> {
  const found = await loadForNextStep(async () => {
    const download = await load();
    return { ...download, sign: await api.pdf.sign({ id, pdfTemplate: download.pdfTemplate }) };
  });
  if (!found) return;
  const { pdfTemplate, partner, subjectId, sign } = found;
  const document = { id, pdfTemplate, electronicSeal: sealed, subjectId };
  const url = BASE_URL + documentPath(document, sign, { typeEnum: 'DOWNLOAD_CONTRACT' });
  const name = [partner, formatDate(new Date(), 'YYYY年MM月DD日')].filter(Boolean).join('-');
  await offerFile({ url, title: `${name}.pdf` }, sharedHintText);
}
