import { lazy, type ReactNode, Suspense, useMemo, useState } from 'react';
import { ImageViewerContext, type ImageViewerHandle, type ViewerPicture } from './picture/ImageViewerContext';

// Few sessions open a picture, and zooming takes a lot of code.
const ImageViewer = lazy(async () => ({ default: (await import('./picture/ImageViewer')).ImageViewer }));

/** Gives everything inside it the app's one picture viewer. */
export function ViewImageProvider({ children }: { children: ReactNode }) {
  const [shown, setShown] = useState<{ images: ViewerPicture[]; index: number }>();
  const viewer = useMemo<ImageViewerHandle>(
    () => ({ showImageViewer: (images, index = 0) => setShown({ images, index }) }),
    [],
  );
  return (
    <ImageViewerContext value={viewer}>
      {children}
      {shown && (
        <Suspense fallback={null}>
          <ImageViewer {...shown} onClose={() => setShown(undefined)} />
        </Suspense>
      )}
    </ImageViewerContext>
  );
}
