import { Platform } from "react-native";
import { toPath } from "../../src/api/toPath";
import { type FoodAnswer, foodOrdering, getFood, postFood } from "./FoodApi";
import type { FoodHelpComplaintData, FoodHelpPageData } from "./help/FoodHelpPageData";

export interface FoodHelpPhoto {
  /** The address of a local file. */
  userPhoto: string;
  userPhotoType: string;
  userPhotoFileName: string;
}

function formOf({ userPhoto, userPhotoType, userPhotoFileName }: FoodHelpPhoto): FormData {
  const form = new FormData();
  const uri = Platform.OS === "ios" ? userPhoto.replace("file://", "") : userPhoto;
  // A phone's form takes a local file by its address, which the types of a browser don't know.
  form.append("image", { name: userPhotoFileName, type: userPhotoType, uri } as unknown as Blob);
  return form;
}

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
