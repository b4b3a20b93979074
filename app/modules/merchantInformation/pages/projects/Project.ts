import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { Divisions } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';

/** A building site in the list. */
export interface ProjectRow {
  id: string;
  projectName?: string;
  projectAddr?: string;
  buildField?: string;
  creator?: string;
}

/** Everything the server knows of one building site. */
export interface Project extends Divisions {
  id: string;
  projectName?: string;
  projectCode?: string;
  projectAddr?: Partial<MapAddress>;
  buildField?: string;
  buildFieldDesc?: string;
  constructionStage?: string;
  constructionStageDesc?: string;
  buildStart?: string | null;
  buildEnd?: string | null;
  owner?: string;
  generalContracting?: string;
  scale?: string;
  scaleDesc?: string;
  /** Of one phase, in units of 100 million. */
  investment?: string | number;
  pictures?: FileAttachment[] | null;
  message?: string;
  creator?: string;
  createTime?: string;
}
