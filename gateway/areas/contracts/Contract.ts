import type { FileAttachment } from '@/form/attachments/FileAttachment';
import { Records } from '../../model/Records';

/** What the framework contracts with customers and with merchants have in common. */
export interface Contract {
  id: string;
  /** Our company that the contract is with. */
  subjectId: string;
  kind: 'ELECTRONIC_CONTRACT' | 'PAPER_CONTRACT';
  cooperationMode: 'SUBLET_MODE' | 'INTERMEDIATE_MODE' | 'JOINT_VENTURE_MODE';
  status: 'WAIT_SIGN' | 'HAVE_SIGN' | 'WAIT_APPROVE' | 'APPROVE_FAIL' | 'CANCELLED';
  failureCause?: string;
  createTime: string;
  signDate?: string;
  /** The signed contract. */
  attachments?: FileAttachment[];
}

/** Cancelled contracts disappear from all lists, but can still be loaded for the orders that were made under them. */
export class ContractRecords<Row extends Contract> extends Records<Row> {
  private readonly cancelled: Row[] = [];

  override get(id: string | number | undefined): Row {
    return this.cancelled.find(row => row.id === String(id)) ?? super.get(id);
  }

  cancel(id: string): void {
    const contract = this.get(id);
    this.remove(id);
    this.cancelled.push({ ...contract, status: 'CANCELLED' });
  }
}
