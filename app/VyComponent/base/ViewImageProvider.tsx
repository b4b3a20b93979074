import { type ComponentType, type ReactNode, useMemo, useState } from 'react';
import type { ImageViewerProps } from './picture/ImageViewer';
import { ImageViewerContext, type ImageViewerHandle, type ViewerPicture } from './picture/ImageViewerContext';

/** Provides the app's picture viewer to everything inside it. */
export function ViewImageProvider({ children }: { children: ReactNode }) {
  const [Viewer, setViewer] = useState<ComponentType<ImageViewerProps>>();
  const [shown, setShown] = useState<{ images: ViewerPicture[]; index: number }>();

  const viewer = useMemo<ImageViewerHandle>(
    () => ({
      showImageViewer(images, index = 0) {
        // Loaded on demand: the code for zooming is large, and few users open a picture.
        import('./picture/ImageViewer').then(
          ({ ImageViewer }) => {
            setViewer(() => ImageViewer);
            setShown({ images, index });
          },
          error => {
            $error('[ImageViewer]', error);
            $toast('网络异常');
          },
        );
      },
    }),
    [],
  );
  return (
    <ImageViewerContext value={viewer}>
      {children}
      {shown && Viewer && <Viewer {...shown} onClose={() => setShown(undefined)} />}
    </ImageViewerContext>
  );
}
