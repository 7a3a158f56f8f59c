import type { PickedPhoto } from "../../../platform";
import { present } from "../../utils/present";
import { ReviewsService } from "../ReviewsService";

/**
 * Puts the picked photos into the storage, all at once, and answers where they are. Where one of them doesn't arrive,
 * none counts. Cameras call every photo the same: the second address of a name is for the second photo of that name.
 */
export async function uploadImagesAndGetSignedUrls(photos: readonly PickedPhoto[]): Promise<string[]> {
  if (photos.length === 0) return [];
  const files = photos.map(({ fileName }) => fileName);
  const { data } = await ReviewsService.getReviewImagesSignedUrl(photos.length, files);
  const addresses = present(data?.signedUrls);
  const waiting = [...photos];
  const pairs = addresses.map(({ filename, signedUrl }) => {
    const [photo] = waiting.splice(
      waiting.findIndex(({ fileName }) => fileName === filename),
      1,
    );
    if (photo?.fileName !== filename || !signedUrl) throw new Error("An address belongs to no photo");
    return { photo, signedUrl };
  });
  if (waiting.length > 0) throw new Error("Not every photo has an address");
  await Promise.all(pairs.map(({ photo, signedUrl }) => ReviewsService.uploadReviewImage(photo, signedUrl)));
  return pairs.map(({ signedUrl }) => signedUrl);
}
