/*
 * Covers a deal's card with the reason it can't be had. A deal that is not live gets a blur and an
 * icon; the others get a dark layer with an icon, a message and, depending on the status, a clock
 * or a button. The clock's end and the button's press are handed back to the card.
 */
import { View } from "react-native";
import { platform } from "../../../../platform";
import { Button } from "../../../kit/Button";
import { type CountDown, CountDownTimer } from "../../../kit/CountDownTimer";
import { Image } from "../../../kit/Image";
import { ImageCDN } from "../../../kit/ImageCDN";
import { Text } from "../../../kit/Text";
import { fill } from "../../../theme/fill";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { FlashDeal } from "../deals";
import { wordingStyle } from "./wordingStyle";

type Overlay = NonNullable<FlashDeal["overlay"]>;

/**
 * The look shared by all the clocks; the end time is added for each deal when it is drawn.
 */
const clock: CountDown = {
  enabled: true,
  disableDays: true,
  displayUnitsBottom: false,
  flipFontSize: 18,
  flipTopBgColor: "#EB4448",
  flipBottomBgColor: "#EB4448",
  flipTopColor: "#FFFFFF",
  flipBottomColor: "#FFFFFF",
  fontColor: "#FFFFFF",
  position: "bottom-center",
};

function StatusIcon({ statusCode, overriddenOverlayIcons }: Overlay) {
  const { icons } = ThemeManager;
  // An icon sent for this very status wins. Without one, or with an empty imageUrl, a locked deal
  // gets the lock icon and any other status the sold-out icon.
  const own = overriddenOverlayIcons?.find((icon) => icon.statusCode === statusCode)?.imageUrl;
  return (
    <View style={styles.disc}>
      {own ? (
        <ImageCDN imageKey={own} style={styles.icon} resizeMode="contain" />
      ) : (
        <Image source={statusCode === "locked" ? icons.locked() : icons.soldOut()} style={styles.icon} />
      )}
    </View>
  );
}

interface StatusOverlayProps {
  overlay: Overlay;
  /**
   * Comes from the clock, so it is not called for a locked deal without an end time.
   */
  onExpire: () => void;
  onLinkPress: () => void;
}

/** Why a deal can't be had now. Presses go through to the card, except on the button. */
export function StatusOverlay({ overlay, onExpire, onLinkPress }: StatusOverlayProps) {
  const { statusCode, overlayMessage, overlayLink, countdownTimer } = overlay;
  // Returns early, so a message, clock or link sent with this status is not shown.
  if (statusCode === "not-live") {
    // Read while drawing, so the platform has to be provided before the first overlay appears.
    const { Blur } = platform.views;
    return (
      <Blur amount={3} fallbackColor="white" style={styles.cover}>
        <StatusIcon {...overlay} />
      </Blur>
    );
  }
  // It is also the clock's key: a new end time mounts a fresh clock instead of changing one that
  // may already have run out.
  const endTime = countdownTimer?.endTime;
  // box-none here and none on the wording let a press fall through to the card, which decides
  // whether it opens. The button lies outside the wording, so it still takes its own presses.
  return (
    <View style={[styles.cover, styles.dark]} pointerEvents="box-none">
      <View style={styles.said} pointerEvents="none">
        <StatusIcon {...overlay} />
        {overlayMessage?.text ? (
          <Text style={[styles.message, wordingStyle(overlayMessage)]}>{overlayMessage.text}</Text>
        ) : null}
        {statusCode === "locked" && endTime ? (
          <CountDownTimer
            key={endTime}
            isFlurraDealCountDown
            countDown={{ ...clock, endTime }}
            onExpire={onExpire}
          />
        ) : null}
      </View>
      {statusCode === "sold-out" && overlayLink?.text ? (
        <Button
          title={overlayLink.text}
          onPress={onLinkPress}
          style={[styles.button, { backgroundColor: overlayLink.bgColor }]}
          textStyle={wordingStyle(overlayLink)}
        />
      ) : null}
    </View>
  );
}

/**
 * The message is white unless the wording brings its own colour, which comes later in the style
 * list.
 */
const styles = StyleSheet.create({
  cover: {
    ...fill,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
  },
  dark: { backgroundColor: () => ThemeManager.colors.blackColor(0.6) },
  said: { alignItems: "center", gap: 10 },
  disc: { padding: 10, borderRadius: 24, backgroundColor: "$whiteColor" },
  icon: { width: 22, height: 22 },
  message: { fontSize: 14, fontWeight: "600", textAlign: "center", color: "$whiteColor" },
  button: { minHeight: 36, paddingHorizontal: 14, borderRadius: 8 },
});
