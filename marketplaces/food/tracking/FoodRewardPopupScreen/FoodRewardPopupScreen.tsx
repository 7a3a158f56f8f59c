/*
 * Shows a reward in up to two overlays, a popup card and then a sheet. One flag picks which is
 * rendered, and the card's button either sets it or closes the popup, depending on whether the
 * second part has content. Both overlays take the ref, the navigator, the dismissal callback and
 * the animation setting from one shared object.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { SafeArea } from "../../../../src/device/SafeArea";
import { Image } from "../../../../src/kit/Image";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { hasMembers } from "../../../../src/utils/hasMembers";
import { usePictureHeight } from "../../usePictureHeight";
import type { FoodRewardPopupData } from "../FoodOrderTrackingData";

export interface FoodRewardPopupScreenProps extends ScreenProps {
  reward: FoodRewardPopupData;
  /** The customer goes on to the second part. */
  onNext?: () => void;
  /** However the present closes. */
  onDismiss?: () => void;
}

const MOTION = 400;

/** A present while the customer waits: first a card with confetti, then, where there is more, a sheet about it. */
export function FoodRewardPopupScreen({ navigator, reward, onNext, onDismiss }: FoodRewardPopupScreenProps) {
  const { first, second } = reward;
  const [isSecond, setSecond] = useState(false);
  const sheet = useRef<OverlayHandle>(null);
  // The ref belongs to whichever overlay is mounted, so this one function closes the card as well
  // as the sheet.
  const close = () => sheet.current?.close(true);
  const screenWidth = ThemeManager.metrics.screenWidth();
  // Both heights are asked for on every render, ahead of the branch, because hooks must run in the
  // same order each time. The width given here must match the width of the image drawn below: on a
  // screen 400 wide, the card's picture is 260 wide and the sheet's 400.
  const card = usePictureHeight(first?.imageUrl, screenWidth * 0.65);
  const page = usePictureHeight(second?.imageUrl, screenWidth);
  const goOn = () => {
    // An undefined second part and an empty object both end here, so onNext isn't called and no
    // blank sheet opens.
    if (!hasMembers(second)) return close();
    onNext?.();
    setSecond(true);
  };
  const frame = { ref: sheet, navigator, onDismiss, animationArbitraryHeight: MOTION };
  if (isSecond) {
    // The differing keys make React mount a new overlay instead of updating the popup in place, so
    // the sheet starts with component state of its own.
    return (
      <Overlay key="second" {...frame} isLoading={page.isLoading} contentContainerStyle={styles.sheet}>
        {() => (
          <>
            <Image source={second?.imageUrl} style={{ width: screenWidth, height: page.height }} />
            <PrimaryButton title={second?.buttonText} onPress={close} style={styles.sheetButton} />
          </>
        )}
      </Overlay>
    );
  }
  return (
    <Overlay
      key="first"
      {...frame}
      isPopup
      hideCloseButton
      isLoading={card.isLoading}
      popupContainerStyle={styles.popup}
    >
      {() => (
        <>
          <View style={styles.card}>
            <Image source={first?.imageUrl} style={{ width: screenWidth * 0.65, height: card.height }} />
            <PrimaryButton title={first?.buttonText} onPress={goOn} style={styles.cardButton} />
          </View>
          <View pointerEvents="none" style={styles.confettiPlace}>
            <Image source={ThemeManager.images.foodRewardConfetti()} style={styles.confetti} />
          </View>
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  popup: { overflow: "visible", alignItems: "center", paddingTop: 40, backgroundColor: "transparent" },
  confettiPlace: { position: "absolute", top: 0, start: 0, end: 0, alignItems: "center" },
  confetti: { width: "90%", height: 72 },
  card: { padding: 20, borderRadius: 20, backgroundColor: "$whiteColor" },
  cardButton: { marginTop: 16, borderRadius: 14 },
  sheet: {
    overflow: "hidden",
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    // Where the safe area is required, its bottom spacing replaces the edge spacing; the two
    // aren't added up.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
  sheetButton: { marginTop: 16, marginHorizontal: "$edgeSpacing", borderRadius: 14 },
});
