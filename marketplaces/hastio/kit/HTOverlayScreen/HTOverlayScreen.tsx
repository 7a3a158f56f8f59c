import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

export interface OverlayOptions {
  /** The customer has closed the overlay. */
  onDismiss?: () => void;
  /** The overlay has gone, also where a link has taken it away. */
  onGone?: () => void;
  /** For content that closes itself. */
  hideCloseButton?: boolean;
  isPopup?: boolean;
}

export interface HTOverlayScreenProps extends ScreenProps, OverlayOptions {
  renderContent: (closeOverlay: () => void) => ReactNode;
}

/** The sheet, or the card, in which everything stands that this marketplace shows over a screen. */
export function HTOverlayScreen({ navigator, renderContent, ...options }: HTOverlayScreenProps) {
  const { onDismiss, onGone, hideCloseButton, isPopup } = options;
  const tellGone = useEffectEvent(() => onGone?.());
  useEffect(() => () => tellGone(), []);
  const sheet = useRef<OverlayHandle>(null);
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      shouldHandleKeyboard
      isPopup={isPopup}
      onDismiss={onDismiss}
      hideCloseButton={hideCloseButton}
      canBeClosed={!hideCloseButton}
      emptyAreaStyle={styles.backdrop}
      closeButtonStyle={!isPopup && styles.close}
      closeIconStyle={styles.closeIcon}
      contentContainerStyle={!isPopup && styles.sheet}
    >
      {() => renderContent(() => sheet.current?.close(true))}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  /** 70 % black, half drawn. */
  backdrop: { backgroundColor: "rgba(0, 0, 0, 0.35)" },
  close: { top: -30, end: 10, width: 24, height: 24, backgroundColor: "transparent" },
  closeIcon: { width: 24, height: 24, tintColor: "$whiteColor" },
  sheet: { borderTopStartRadius: 16, borderTopEndRadius: 16 },
});
