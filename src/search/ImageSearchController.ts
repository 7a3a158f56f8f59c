import { Alert } from "react-native";
import { type PickedPhoto, platform } from "../../platform";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { showGenericError } from "../api/showGenericError";
import { photoSize, takePhoto } from "../device/takePhoto";
import { I18n } from "../i18n/I18n";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { ImageSearchService } from "./ImageSearchService";

interface ImageSearch {
  /** Names this search in events. */
  jid?: string;
  /** The customer may choose a part of the photo. */
  isCropEnabled?: boolean;
  /** The bottom tab that it started on. */
  tab?: number;
  /** Told when the search begins and when it ends, however it does. */
  setLoader: (isLoading: boolean) => void;
  navigator: ScreenNavigator;
}

interface Found {
  imageId: string;
  imageBox?: readonly number[];
}

const choosePhoto = () =>
  new Promise<PickedPhoto | undefined>((resolve, reject) => {
    const get = (source: () => Promise<PickedPhoto | undefined>) => () => void source().then(resolve, reject);
    const leave = () => resolve(undefined);
    Alert.alert(
      I18n.t("search_by_photo"),
      "",
      [
        { text: I18n.t("image_search_take"), onPress: get(takePhoto) },
        { text: I18n.t("image_search_pick"), onPress: get(() => platform.photos.pick(photoSize)) },
        { text: I18n.t("alert_cancel"), style: "cancel", onPress: leave },
      ],
      { cancelable: true, onDismiss: leave },
    );
  });

/** Makes the photo known to the catalog, and answers the id that it has there. */
async function upload(asset: PickedPhoto): Promise<string> {
  const { data } = await ImageSearchService.getUploadUrl();
  const { status } = (await ImageSearchService.uploadImage(asset, data.url)).info();
  if (status >= 400) throw new Error(`The photo was refused: ${status}`);
  return data.imageId;
}

/** The photo and the part of it to search by; nothing when the customer leaves. */
const cropAndUpload = (asset: PickedPhoto, navigator: ScreenNavigator) =>
  new Promise<Found | undefined>((resolve) => {
    let found: Found | undefined;
    const search = async (imageBox?: readonly number[]) => {
      found = { imageId: await upload(asset), imageBox };
    };
    navigator
      .showModal({
        screen: "zarn.SearchImageCropScreen",
        passProps: { asset, search, onClose: () => resolve(found) },
      })
      .catch((error) => {
        resolve(undefined);
        throw error;
      });
  });

export const ImageSearchController = {
  /** Asks for a photo and opens the products that look like it. */
  async onImageSearch({ isCropEnabled, setLoader, navigator }: ImageSearch): Promise<void> {
    setLoader(true);
    try {
      const asset = await choosePhoto();
      if (!asset) return;
      const found = isCropEnabled ? await cropAndUpload(asset, navigator) : { imageId: await upload(asset) };
      if (!found) return;
      await navigator.push({
        screen: "zarn.DynamicLoaderScreen",
        passProps: { isImageSearch: true, ...found, asset },
      });
    } catch (error) {
      showGenericError(getDefaultApiError(error));
    } finally {
      setLoader(false);
    }
  },
};
