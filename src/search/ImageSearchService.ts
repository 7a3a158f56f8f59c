import type { PickedPhoto } from "../../platform";
import { ApiClient } from "../api/ApiClient";
import { FetchBlob } from "../api/FetchBlob";

const type = "application/octet-stream";

export const ImageSearchService = {
  /** Where to send a photo, and the name that the catalog will know it by. */
  getUploadUrl: () =>
    ApiClient.post<{ url: string; imageId: string }>("/_svc/catalog/api/v3/image-search/signed-url", {
      type,
    }),
  uploadImage: ({ uri }: PickedPhoto, signedUrl: string) =>
    FetchBlob.fetch(
      "PUT",
      signedUrl,
      { "Content-Type": type },
      FetchBlob.wrap(uri.replace(/^file:\/\//, "")),
    ),
};
