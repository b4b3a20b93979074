import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { Divisions } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';

declare module '@/api/Calls' {
  interface Calls {
    'project.list': (query: ProjectQuery) => PagedResult<ProjectRow>;
    'project.details': (query: { projectId: string }) => Project;
    /** Returns the project's id. */
    'project.edit': (form: ProjectForm) => string;
    'project.delete': (query: { projectId: string }) => void;
  }
}

interface ProjectQuery extends PagedQuery {
  onlyMe?: boolean;
  provinceCode?: string;
  cityCode?: string;
  districtCode?: string;
  projectName?: string;
}

/** The request that saves a building site. The region of its address is sent in fields of its own. */
export interface ProjectForm extends Divisions {
  /** Missing for a new project. Stored ones also send their region again, as `division`. */
  id?: string;
  division?: Divisions;
  projectName: string;
  projectAddr: Pick<MapAddress, 'lat' | 'lng' | 'address' | 'addressTitle'>;
  buildField: string;
  constructionStage: string;
  buildStart?: string | null;
  buildEnd?: string | null;
  owner?: string;
  generalContracting?: string;
  scale?: string;
  /** The investment in one phase, in 亿 (100 million). */
  investment?: string;
  pictures?: FileAttachment[];
  message?: string;
}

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
  projectName: string;
  projectCode?: string;
  projectAddr: MapAddress;
  buildField: string;
  buildFieldDesc?: string;
  constructionStage: string;
  constructionStageDesc?: string;
  buildStart?: string | null;
  buildEnd?: string | null;
  owner?: string;
  generalContracting?: string;
  scale?: string;
  scaleDesc?: string;
  /** The investment in one phase, in 亿 (100 million). */
  investment?: string;
  pictures?: FileAttachment[];
  message?: string;
  creator?: string;
  createTime?: string;
}
