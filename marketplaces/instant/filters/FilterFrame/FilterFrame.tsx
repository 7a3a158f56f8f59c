/*
 * Puts the same filter content into one of two frames: a full screen with a header to go back, or
 * a sheet with a title. The caller supplies the content, and the closing too where it is a screen.
 */
import type { ReactNode, Ref } from "react";
import { KeyboardAwareView } from "../../../../src/kit/KeyboardAwareView";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { InstantModalHeader } from "../../InstantModalHeader";

interface Props {
  navigator: ScreenNavigator;
  /**
   * Attached to the sheet alone. As a screen the frame leaves it unset, so a caller can't rely on
   * the handle to close there.
   */
  overlay: Ref<OverlayHandle>;
  isOverlay?: boolean;
  title?: string;
  /**
   * Called by the header of the screen. The sheet doesn't use it and is dismissed by way of
   * `Overlay`.
   */
  onBack: () => void;
  children: ReactNode;
}

/** One filter: in a sheet over the listing, or on a screen behind the list of all filters. */
export function FilterFrame({ navigator, overlay, isOverlay, title, onBack, children }: Props) {
  // The screen has no overlay around it, so it minds the keyboard, the status bar and the
  // background itself.
  if (!isOverlay) {
    return (
      <KeyboardAwareView style={styles.screen}>
        <InstantModalHeader isPushed title={title} onClose={onBack} />
        {children}
      </KeyboardAwareView>
    );
  }
  return (
    <Overlay
      scrollsItself
      ref={overlay}
      navigator={navigator}
      accessibilityLabel={title}
      shouldHandleKeyboard
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          {children}
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    gap: 8,
    paddingTop: "$statusBarHeight",
    paddingBottom: "$safeAreaBottomSpacing + 12",
    backgroundColor: "$whiteColor",
  },
  sheet: { gap: 12, paddingTop: 24, paddingBottom: "$safeAreaBottomSpacing + 12" },
  title: {
    marginHorizontal: "$edgeSpacing",
    fontSize: "$instantHeading",
    fontWeight: "bold",
    color: "$instantCTAColor",
  },
});
