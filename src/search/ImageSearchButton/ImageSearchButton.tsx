/*
 * Shows a camera button while the store's settings offer search by photo, and leaves the search
 * itself to `ImageSearchController`. The controller is given this button's `setLoader`, so it
 * decides when the button turns busy and when it comes back.
 */
import { useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ImageSearchController } from "../ImageSearchController";

interface Props {
  navigator: ScreenNavigator;
  tab?: number;
  /**
   * Applied after the button's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** A camera that starts a search by photo, where the shop offers it. */
export function ImageSearchButton({ navigator, tab, style }: Props) {
  const isOffered = useAppSelector(({ settings }) => settings.isImgSearchEnabled);
  const [isLoading, setLoader] = useState(false);
  // Has to stay below the hooks, as React needs the same ones in every render.
  if (!isOffered) return null;
  return (
    <Touchable
      accessibilityLabel={I18n.t("search_by_photo")}
      isBusy={isLoading}
      onPress={() =>
        void ImageSearchController.onImageSearch({ isCropEnabled: true, setLoader, tab, navigator })
      }
      style={[styles.button, style]}
    >
      <Image source={ThemeManager.icons.cameraGrey()} style={styles.icon} />
      {isLoading && <Loader size={24} style={styles.loader} />}
    </Touchable>
  );
}

/**
 * The icon stays mounted during a search; the loader is drawn after it, and its white background
 * hides it.
 */
const styles = StyleSheet.create({
  button: { width: 40, alignItems: "center", justifyContent: "center" },
  icon: { width: 22, height: 22 },
  loader: { ...fill, borderRadius: 8, backgroundColor: "$whiteColor" },
});
