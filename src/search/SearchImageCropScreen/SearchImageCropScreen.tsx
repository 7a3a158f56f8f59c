/*
 * Shows a picked photo, lets the customer crop it and sends the chosen part to the search. Layout
 * comes first: the room is measured, the photo is fitted into it, and only then can the crop area
 * be drawn. Drags pass through settle before they reach the state, and confirming converts the box
 * into pixels of the photo. Closing is reported from the unmount, so that each way out is covered.
 */
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import type { PickedPhoto } from "../../../platform";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Touchable } from "../../kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { CropArea } from "./CropArea";
import { type CropBox, fitInto, type Size, settle, toImageBox, wholePicture } from "./cropBox";
import { styles } from "./styles";

export interface SearchImageCropScreenProps extends ScreenProps {
  asset: PickedPhoto;
  /** Sends the photo off; what comes of it is handed on once the screen has closed. */
  search: (imageBox?: readonly number[]) => Promise<void>;
  /** However the screen is left. */
  onClose: () => void;
}

/** Lets the customer choose the part of a photo that matters. */
export const SearchImageCropScreen: ScreenComponent = (props: SearchImageCropScreenProps) => {
  const { asset, navigator, search } = props;
  const [room, setRoom] = useState<Size>();
  const [box, setBox] = useState(wholePicture);
  const [isSearching, setSearching] = useState(false);
  // Undefined until the first layout. A photo of 800 by 1600 in a room of 400 by 600 is scaled by
  // 0.375 and shown at 300 by 600.
  const shown = room && fitInto(room, asset);

  // One mutable object for the life of the screen, shared by the cleanup and confirm. It keeps the
  // onClose of the first render.
  const { current: leaving } = useRef({ tell: props.onClose, hasLeft: false });
  // The dependency never changes, so the cleanup waits for the unmount.
  useEffect(
    () => () => {
      leaving.hasLeft = true;
      leaving.tell();
    },
    [leaving],
  );

  const confirm = async () => {
    setSearching(true);
    try {
      // Without a measured room, or with an untouched box, no edges are passed on.
      await search(shown && toImageBox(box, shown, asset));
      // The back button works during a search, so the screen may be gone by now; then it is
      // neither dismissed again nor is an error shown.
      if (!leaving.hasLeft) await navigator.dismissModal();
    } catch (error) {
      if (!leaving.hasLeft) showGenericError(getDefaultApiError(error));
    } finally {
      // After a failure the buttons work again and the box is still in place for another try.
      setSearching(false);
    }
  };
  // The updater form gives settle the newest box, even when several moves arrive before a render.
  const changeBox = (wished: CropBox) => shown && setBox((current) => settle(current, wished, shown));
  const { statusBarHeight, safeAreaBottomSpacing } = ThemeManager.metrics;

  return (
    <View
      style={[styles.screen, { paddingTop: statusBarHeight(), paddingBottom: safeAreaBottomSpacing() || 8 }]}
    >
      <Touchable
        accessibilityLabel={I18n.t("back")}
        onPress={() => void navigator.dismissModal()}
        style={styles.back}
      >
        <Image source={ThemeManager.icons.back()} style={styles.backIcon} />
      </Touchable>
      <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
        {shown && <CropArea uri={asset.uri} shown={shown} box={box} onChange={changeBox} />}
      </View>
      <View style={styles.buttons}>
        <Button
          title={I18n.t("image_search_reset")}
          disabled={isSearching}
          onPress={() => setBox(wholePicture)}
          style={styles.secondary}
          textStyle={styles.secondaryText}
        />
        <View style={styles.main}>
          <Button
            title={I18n.t("image_search_confirm")}
            disabled={isSearching}
            onPress={() => void confirm()}
            style={styles.primary}
            textStyle={styles.primaryText}
          />
          {isSearching && <Loader size={30} style={styles.loader} />}
        </View>
      </View>
    </View>
  );
};
