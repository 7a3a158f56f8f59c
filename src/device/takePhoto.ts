import { type PickedPhoto, platform } from "../../platform";
import { PermissionsProvider } from "./PermissionsProvider";

/** Enough for people and for the catalog to see what it shows. */
export const photoSize = { quality: 0.8, maxWidth: 1200, maxHeight: 1200 };

/** What the customer takes with the camera; nothing where that is cancelled or not allowed. */
export async function takePhoto(): Promise<PickedPhoto | undefined> {
  let photo: PickedPhoto | undefined;
  await PermissionsProvider.requestCamera(async () => {
    photo = await platform.photos.take(photoSize);
  });
  return photo;
}
