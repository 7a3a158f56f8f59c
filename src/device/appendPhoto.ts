import { Platform } from "react-native";
import type { PickedPhoto } from "../../platform";

/** A phone's form takes a local file by its address, which the types of a browser don't know. */
export function appendPhoto(
  form: FormData,
  field: string,
  { uri, type, fileName }: Pick<PickedPhoto, "uri" | "type" | "fileName">,
): void {
  const address = Platform.OS === "ios" ? uri.replace("file://", "") : uri;
  form.append(field, { name: fileName, type, uri: address } as unknown as Blob);
}
