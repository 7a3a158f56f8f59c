import { type PickedPhoto, platform } from "../../platform";
import { PermissionsProvider } from "../device/PermissionsProvider";

const size = { quality: 0.8, maxWidth: 1200, maxHeight: 1200 };

/** Hands over what the customer takes with the camera; nothing where that is cancelled or not allowed. */
export const takePhoto = (onTake: (photo: PickedPhoto) => void): Promise<void> =>
  PermissionsProvider.requestCamera(async () => {
    const photo = await platform.photos.take(size).catch(() => undefined);
    if (photo) onTake(photo);
  });
