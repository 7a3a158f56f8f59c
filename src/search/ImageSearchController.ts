import { platform } from "../../platform";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { showGenericError } from "../api/showGenericError";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { ImageSearchService } from "./ImageSearchService";

interface ImageSearch {
  /** Names this search in events. */
  jid?: string;
  /** The customer may choose a part of the photo. */
  isCropEnabled?: boolean;
  /** The bottom tab that it started on. */
  tab?: number;
  setLoader: (isLoading: boolean) => void;
  navigator: ScreenNavigator;
}

const LARGEST = 1200;

export const ImageSearchController = {
  /** Asks for a photo and opens the products that look like it. */
  async onImageSearch({ setLoader, navigator }: ImageSearch): Promise<void> {
    try {
      const asset = await platform.photos.pick({ maxWidth: LARGEST, maxHeight: LARGEST, quality: 0.8 });
      if (!asset) return;
      setLoader(true);
      const { data } = await ImageSearchService.getUploadUrl();
      const { status } = (await ImageSearchService.uploadImage(asset, data.url)).info();
      if (status >= 400) throw new Error(`The photo was refused: ${status}`);
      await navigator.push({
        screen: "zarn.DynamicLoaderScreen",
        passProps: { isImageSearch: true, imageId: data.imageId, asset },
      });
    } catch (error) {
      showGenericError(getDefaultApiError(error));
    } finally {
      setLoader(false);
    }
  },
};
