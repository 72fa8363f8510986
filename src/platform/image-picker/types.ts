export interface PickedImage {
  uri: string;
  mimeType: string;
  sizeBytes: number;
}

export interface PickImageOptions {
  source?: 'library' | 'frontCamera';
  /** The picture is cut to this shape; only the ratio counts. */
  crop?: { width: number; height: number };
  /** From 0 to 1. */
  quality?: number;
}

export interface PickedVideo {
  assetId: string;
  uri: string;
  mimeType: string;
  durationSeconds: number;
  sizeBytes: number;
  width: number;
  height: number;
}

/** Picking nothing, or cancelling, gives `null` or an empty list; only a real error rejects. */
export interface ImagePicker {
  pickImage(options?: PickImageOptions): Promise<PickedImage | null>;
  /** In the order in which they were picked, each once it has been read. */
  pickImages(options: { limit: number; quality?: number }): Promise<Promise<PickedImage>[]>;
  pickVideo(): Promise<PickedVideo | null>;
}
