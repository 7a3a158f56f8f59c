/*
 * Lays a band with a close button over the top of the tracking screen. The button and the back key
 * share one handler, so both ways out lead to the home and not to the screen before.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Touchable } from "../../../src/kit/Touchable";
import { closeModals } from "../../../src/navigation/closeModals";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useBackKey } from "../../../src/navigation/useBackKey";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { htNavigation } from "../navigation/htNavigation";
import { Icons } from "../theme/Icons";
import { HTColors, HTSpacing } from "../theme/tokens";

interface HTTrackingHeaderProps {
  navigator: ScreenNavigator;
  /**
   * Applied after the band's own style, so it can override the position or the background.
   */
  customStyles?: StyleProp<ViewStyle>;
}

/** The way from an order's tracking to the home. */
export function HTTrackingHeader({ navigator, customStyles }: HTTrackingHeaderProps) {
  // Going home is asked for first, then this modal is dismissed, and closeModals runs only after
  // that dismissal has resolved. Nothing waits for the chain, hence the void.
  const close = () => {
    htNavigation(navigator).goToHome();
    // An order's details may lead to its tracking once more.
    void navigator.dismissModal().then(closeModals);
  };
  useBackKey(close);
  return (
    <View style={[styles.band, customStyles]}>
      <Touchable accessibilityLabel={I18n.t("close")} onPress={close} style={styles.close}>
        <Image source={Icons.overlayClose()} style={styles.icon} />
      </Touchable>
    </View>
  );
}

/**
 * The band is absolute and takes no room in the layout, so the content below must leave space for
 * it: the status bar, the button's 44 and its margin above and below.
 */
const styles = StyleSheet.create({
  band: {
    position: "absolute",
    top: 0,
    start: 0,
    end: 0,
    zIndex: 1,
    paddingTop: "$statusBarHeight",
    paddingHorizontal: HTSpacing.level6,
    backgroundColor: HTColors.fadedPrimary,
  },
  close: {
    alignItems: "center",
    justifyContent: "center",
    width: 44,
    height: 44,
    marginVertical: HTSpacing.level3,
    borderRadius: 22,
    backgroundColor: HTColors.white,
  },
  icon: { width: 20, height: 20, tintColor: HTColors.fontPrimary },
});
