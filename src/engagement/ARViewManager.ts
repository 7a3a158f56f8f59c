import { platform } from "../../platform";
import config from "../api/altConfig";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { showGenericError } from "../api/showGenericError";
import { DocumentDownloader } from "../device/DocumentDownloader";
import { I18n } from "../i18n/I18n";

const { USDZ } = DocumentDownloader.extensions;

/** Lets customers place a product in their room, through the camera. */
export class ARViewManager {
  /** `path` is that of the product's page. `onDone` is called once, however it ends. */
  static showARModel(modelUrl: string, path: string, onDone: () => void): void {
    const pageLink = `${config.productionBaseUrl}/${I18n.selectedLocale()}${path}`;
    DocumentDownloader.downloadDocument(modelUrl, USDZ)
      .then((file) => platform.arViewer.openARModelFile(file, pageLink))
      .then(onDone, () => {
        onDone();
        showGenericError(getDefaultApiError({}));
      });
  }
}
