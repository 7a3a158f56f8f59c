/*
 * Lets the customer pick a photo, previews it, uploads it and passes the resulting address up as
 * the module's answer. The picker opens as an overlay and calls back with the photos; the upload's
 * promise goes to the form through onUpload. A photo sent in the meantime overtakes the older one,
 * whose result is then ignored.
 */
import { useState } from "react";
import { View } from "react-native";
import type { PickedPhoto } from "../../../../platform";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { useNewest } from "../../../../src/utils/useNewest";
import { FoodHelpService } from "../../FoodHelpService";
import { textOf } from "../helpForm";
import type { AnswerProps, FoodHelpModuleProps } from "./FoodHelpModuleProps";
import { styles as shared } from "./styles";

type Props = AnswerProps & Pick<FoodHelpModuleProps, "onUpload" | "navigator">;

/**
 * An answer without an address is made an error, so that it ends in the caller's catch and doesn't
 * become the module's answer.
 */
async function send({ uri, type, fileName }: PickedPhoto): Promise<string> {
  const { data } = await FoodHelpService.uploadImage({
    userPhoto: uri,
    userPhotoType: type,
    userPhotoFileName: fileName,
  });
  if (!data?.data) throw new Error("No address");
  return data.data;
}

/** A photo of what went wrong. It is sent at once; of several the newest one counts. */
export function ImageUploader({ data, onChange, onUpload, navigator }: Props) {
  const begin = useNewest();
  const [userPhoto, setUserPhoto] = useState("");
  const [isUploading, setUploading] = useState(false);
  // The local file can show at once; after a remount userPhoto is empty again and the answer
  // already given takes its place.
  const picture = userPhoto || textOf(data);

  const upload = async ([photo]: readonly PickedPhoto[]) => {
    if (!photo?.uri) return;
    setUserPhoto(photo.uri);
    if (!photo.type || !photo.fileName) return;
    const isNewest = begin();
    setUploading(true);
    try {
      const upload = send(photo);
      // Handed over before it is awaited, so the form knows of the upload while it runs.
      onUpload(upload);
      const address = await upload;
      // Say photo 1 is slow and photo 2 is sent after it: when 1 arrives its check is false and
      // nothing changes, not even the loader. Photo 2 then sets the answer and ends the loader.
      if (isNewest()) onChange(address);
    } catch (failure) {
      if (isNewest()) showGenericError(getDefaultApiError(failure));
    }
    if (isNewest()) setUploading(false);
  };
  const uploadPhoto = () =>
    void navigator.showOverlay({
      screen: "zarn.ImageUploadOptionsScreen",
      passProps: { selectionLimit: 1, onSuccess: (photos) => void upload(photos) },
    });
  // During an upload picture is already set, so the box shows just the loader, without picture or
  // prompt.
  return (
    <View style={shared.answer}>
      {data.title ? <Text style={shared.title}>{data.title}</Text> : null}
      <Touchable accessibilityLabel={I18n.t("food_upload_image")} onPress={uploadPhoto} style={styles.box}>
        {isUploading ? <Loader size={20} /> : null}
        {picture && !isUploading ? (
          <Image source={picture} resizeMode="contain" style={styles.picture} />
        ) : null}
        {picture ? null : (
          <>
            <Image source={ThemeManager.icons.foodCamera()} style={styles.camera} />
            <View>
              <Text style={shared.text}>{I18n.t("food_upload_image")}</Text>
              <Text style={shared.description}>{I18n.t("food_max_size")}</Text>
            </View>
          </>
        )}
      </Touchable>
    </View>
  );
}

/**
 * The picture's 80 and the padding of 12 above and below make 104, the least height. The border
 * brings it to 106, so the box hardly grows when a photo comes in.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    minHeight: 104,
    padding: 12,
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: "$borderColor",
    borderRadius: 12,
  },
  picture: { width: "100%", height: 80 },
  camera: { width: 28, height: 28 },
});
