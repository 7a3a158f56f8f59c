/*
 * Loads the help pages of an order, uploads a photo for a complaint and sends the complaint
 * itself. Each method builds a path under `foodOrdering` and returns the request's result as it
 * is.
 */
import { toPath } from "../../src/api/toPath";
import { appendPhoto } from "../../src/device/appendPhoto";
import { type FoodAnswer, foodOrdering, getFood, postFood } from "./FoodApi";
import type { FoodHelpComplaintData, FoodHelpPageData } from "./help/FoodHelpPageData";

export interface FoodHelpPhoto {
  /** The address of a local file. */
  userPhoto: string;
  userPhotoType: string;
  userPhotoFileName: string;
}

/**
 * The picture goes under the field name "image", with its type and file name beside the local
 * address.
 */
function formOf({ userPhoto, userPhotoType, userPhotoFileName }: FoodHelpPhoto): FormData {
  const form = new FormData();
  appendPhoto(form, "image", { uri: userPhoto, type: userPhotoType, fileName: userPhotoFileName });
  return form;
}

/**
 * Without a `screenCode`, `getScreen` asks by order number alone. The answer of `submitComplaint`
 * is typed as wrapped twice, so its page lies one level deeper than that of `getScreen`.
 */
export const FoodHelpService = {
  getScreen: (orderNr: string, screenCode?: string) =>
    getFood<FoodAnswer<FoodHelpPageData | null>>(
      `${foodOrdering}/help_page/screen${toPath`/${orderNr}`}${screenCode ? toPath`/${screenCode}` : ""}`,
    ),
  /** Answers the address of the stored picture. */
  uploadImage: (photo: FoodHelpPhoto) =>
    postFood<FoodAnswer<string>>(`${foodOrdering}/help_page/upload-image`, formOf(photo), {
      headers: { "Content-Type": "multipart/form-data", "Access-Control-Allow-Origin": "*" },
      timeout: 20_000,
    }),
  /** To where the form's button says. */
  submitComplaint: (path: string, complaint: FoodHelpComplaintData) =>
    postFood<FoodAnswer<FoodAnswer<FoodHelpPageData | null>>>(`${foodOrdering}/${path}`, complaint),
};
