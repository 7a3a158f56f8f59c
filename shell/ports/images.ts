import type { ImageStore } from "../../platform";
import { Image } from "../react-native/Image";

export const images: ImageStore = {
  async preload(urls) {
    await Promise.all(urls.map(Image.prefetch));
  },
  /** A browser empties its picture cache by itself. */
  clearMemoryCache: async () => {},
  canDecode: (dataUri) =>
    Image.getSize(dataUri).then(
      (size) => (size?.width ?? 0) > 0,
      () => false,
    ),
};
