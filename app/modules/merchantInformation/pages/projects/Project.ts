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

/** What the record of a building site and the request that saves it have in common. */
export interface ProjectBase {
  projectName: string;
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

/** The request that saves a building site. The region of its address is sent in fields of its own. */
export interface ProjectForm extends ProjectBase, Divisions {
  /** Missing for a new project. Stored ones also send their region again, as `division`. */
  id?: string;
  division?: Divisions;
  projectAddr: Pick<MapAddress, 'lat' | 'lng' | 'address' | 'addressTitle'>;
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
export interface Project extends ProjectBase, Divisions {
  id: string;
  projectCode?: string;
  projectAddr: MapAddress;
  buildFieldDesc?: string;
  constructionStageDesc?: string;
  scaleDesc?: string;
  creator?: string;
  createTime?: string;
}
