/*
 * Passes its props on to the shared Overlay with other defaults for the animation and its own
 * styles. The caller's styles for the container and the close button come last in their arrays and
 * win, while the style of the close icon is set after the spread and can't be replaced.
 */
import { Overlay, type OverlayProps } from "../../kit/Overlay";
import { StyleSheet } from "../../theme/StyleSheet";

/** The sheets and pop-ups of the gift-card store: rounder than others, with the cross above them. */
export const GiftCardsOverlay = ({
  animationArbitraryHeight = 300,
  animationDuration = 250,
  tension = 40,
  ...rest
}: OverlayProps) => (
  <Overlay
    {...rest}
    animationArbitraryHeight={animationArbitraryHeight}
    animationDuration={animationDuration}
    tension={tension}
    contentContainerStyle={[rest.isPopup ? styles.popup : styles.sheet, rest.contentContainerStyle]}
    closeButtonStyle={[rest.isPopup ? styles.popupClose : styles.close, rest.closeButtonStyle]}
    closeIconStyle={styles.closeIcon}
  />
);

/**
 * Shared by both kinds of overlay. The negative top that each adds lifts the cross above the upper
 * edge.
 */
const close = {
  end: 20,
  width: 16,
  height: 16,
  backgroundColor: "transparent",
} as const;

const styles = StyleSheet.create({
  sheet: { borderTopStartRadius: 16, borderTopEndRadius: 16 },
  popup: { borderRadius: 10 },
  close: { ...close, top: -30 },
  popupClose: { ...close, top: -25 },
  closeIcon: { width: 16, height: 16, tintColor: "$whiteColor" },
});
