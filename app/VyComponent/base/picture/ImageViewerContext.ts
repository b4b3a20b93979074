import { createContext, useContext } from 'react';

export interface ViewerPicture {
  url: string;
}

export interface ImageViewerHandle {
  /** Shows the pictures full-screen, beginning with the one at the index. */
  showImageViewer: (images: ViewerPicture[], index?: number) => void;
}

export const ImageViewerContext = createContext<ImageViewerHandle | undefined>(undefined);

/** The app's picture viewer. Undefined outside of `ViewImageProvider`. */
export const useImageViewer = () => useContext(ImageViewerContext);
