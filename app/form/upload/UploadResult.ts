/** The server's record of a stored file. */
export interface UploadResult {
  id: string;
  url: string;
  urlPath?: string;
  fileName: string;
  /** The file's extension. */
  fileType: string;
  /** The file on this phone. */
  sourceURL: string;
}

/** A stored file as forms keep it. Only `url` is needed to show one. */
export interface FileAttachment {
  fileId?: string;
  fileName?: string;
  extension?: string;
  url?: string;
  sourceURL?: string;
}

export const toAttachment = ({ id, fileName, fileType, url, sourceURL }: UploadResult): FileAttachment => ({
  fileId: id,
  fileName,
  extension: fileType,
  url,
  sourceURL,
});
