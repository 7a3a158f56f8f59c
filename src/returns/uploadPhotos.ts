import type { PickedPhoto } from "../../platform";
import { presentTexts } from "../utils/presentTexts";
import { ReturnsService } from "./ReturnsService";

/** Puts all photos into the storage at once. Where one of them doesn't arrive, none counts. */
export async function uploadPhotos(photos: readonly PickedPhoto[]): Promise<string[]> {
  if (photos.length === 0) return [];
  const { data } = await ReturnsService.getReturnableImagesSignedUrl(photos.length);
  const addresses = presentTexts(data?.signed_urls).slice(0, photos.length);
  if (addresses.length < photos.length) throw new Error("Not every photo has an address");
  await Promise.all(
    photos.map((photo, index) => ReturnsService.uploadReturnImage(photo, addresses[index] ?? "")),
  );
  return addresses;
}
