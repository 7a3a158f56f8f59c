/*
 * Shows one announcement as a bottom sheet, reports the impression, and tells the caller once the
 * sheet is gone. The callback hangs on the unmount and not on the button, so it also comes when
 * the sheet is closed in another way. A ref carries the latest callback and the fact that a link
 * was followed from the press to that unmount.
 */
import { useEffect, useRef } from "react";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { SafeArea } from "../../../src/device/SafeArea";
import { Image } from "../../../src/kit/Image";
import { Overlay, useSheet } from "../../../src/kit/Overlay";
import { PrimaryButton } from "../../../src/kit/PrimaryButton";
import { EventEmitter } from "../../../src/links/EventEmitter";
import type { ScreenProps } from "../../../src/navigation/screens";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import type { FoodAnnouncementData } from "../tracking/FoodHomeOrderStatusData";
import { usePictureHeight } from "../usePictureHeight";

export interface FoodAnnouncementScreenProps extends ScreenProps {
  announcement: FoodAnnouncementData;
  /** Comes once, however the sheet goes: what waits behind it is next. */
  onDismiss?: () => void;
}

/** What a link closes on its way must not be the next sheet. */
const untilLinkIsOpen = 1000;

/** News for the food home: a picture and one button. */
export function FoodAnnouncementScreen({ navigator, announcement, onDismiss }: FoodAnnouncementScreenProps) {
  const { code, imageUrl, buttonText, buttonUrl } = announcement;
  const screenWidth = ThemeManager.metrics.screenWidth();
  const picture = usePictureHeight(imageUrl, screenWidth);
  const { sheet, close } = useSheet();
  useEffect(() => AnalyticsZAT.track("announcement_impression", { id: code }), [code]);

  // One object for the life of the component: the cleanup below reads from it what holds at the
  // unmount, not what held at the first render.
  const { current: leaving } = useRef({ tell: onDismiss, isFollowed: false });
  leaving.tell = onDismiss;
  // `leaving` keeps its identity, so the cleanup waits for the unmount. With `onDismiss` as a
  // dependency it would run whenever the parent passed a new function, while the sheet is still
  // open.
  useEffect(
    () => () => {
      if (leaving.isFollowed) setTimeout(() => leaving.tell?.(), untilLinkIsOpen);
      else leaving.tell?.();
    },
    [leaving],
  );

  const press = () => {
    // Must be set before `close()`, since the unmount reads it to choose between telling at once
    // and waiting. An undefined or empty link counts as none.
    leaving.isFollowed = Boolean(buttonUrl);
    close();
    if (buttonUrl) EventEmitter.handleDeepLink({ link: buttonUrl, payload: "inAppDeepLink" });
  };
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      isLoading={picture.isLoading}
      animationArbitraryHeight={400}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <Image source={imageUrl} style={{ width: screenWidth, height: picture.height }} />
          <PrimaryButton title={buttonText} onPress={press} style={styles.button} />
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: {
    overflow: "hidden",
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 19),
  },
  button: { marginTop: 12, marginHorizontal: 16, borderRadius: 8 },
});
