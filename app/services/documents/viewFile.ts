import { openFile } from '@/platform/openFile';
import { mediaTypeOf } from './fileName';

/** Opens a file of this phone in the system's viewer for its type. */
export function viewFile(path: string): void {
  openFile(path, mediaTypeOf(path)).catch(error => {
    $warn('[FileViewer]', error);
    $toast('无法打开：文件已不在，或没有应用能打开它');
  });
}
