/*
 * Draws a question with a confirming button and, unless hidden, a cancelling one. Confirming runs
 * the given action once, shows the button as loading meanwhile, and closes the overlay after the
 * action's promise has resolved. A ref and a state both record that work has begun: the ref keeps
 * out second presses, the state redraws the button.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTButton } from "../kit/HTButton";
import { HTScreenActionBtn } from "../kit/HTScreenActionBtn";
import { findIcon } from "../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

interface HTConfirmationOverlayProps {
  title: string;
  msg: string;
  actionTitle: string;
  /** Nothing is drawn for one that there isn't. */
  iconName?: string;
  /**
   * Takes away the cancel button only; `closeOverlay` is still called after the action.
   */
  hideCancelButton?: boolean;
  /** The overlay stays until it has ended. */
  action: () => Promise<unknown>;
  /**
   * Called after the action and by the cancel button. Without it, neither of them closes anything
   * from here.
   */
  closeOverlay?: () => void;
}

/** Asks once more before something is sent, and shows that it is. */
export function HTConfirmationOverlay(props: HTConfirmationOverlayProps) {
  const { title, msg, actionTitle, iconName, hideCancelButton, action, closeOverlay } = props;
  const [isLoading, setLoading] = useState(false);
  // A ref changes at once, while `isLoading` shows its new value only in the next render. Two
  // quick presses in the same render would both read `isLoading` as false.
  const isAtWork = useRef(false);
  const confirm = async () => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setLoading(true);
    // Closing waits for this, so whatever the action does, such as going back or loading again,
    // has ended before the overlay goes.
    await action();
    closeOverlay?.();
  };
  const icon = findIcon(iconName);
  return (
    <View style={styles.content}>
      {icon ? <Image source={icon} style={styles.icon} /> : null}
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.message}>{msg}</Text>
      <HTScreenActionBtn
        title={actionTitle}
        isLoading={isLoading}
        action={() => void confirm()}
        customContainerStyle={styles.button}
      />
      {hideCancelButton ? null : (
        <HTButton
          variant="secondary"
          title={I18n.t("ht_search_cancel")}
          onPress={closeOverlay}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: "center",
    gap: HTSpacing.level6,
    padding: HTSpacing.level8,
    paddingTop: HTSpacing.level12,
    paddingBottom: `${HTSpacing.level8} + $safeAreaBottomSpacing`,
  },
  icon: { width: 64, height: 64 },
  title: {
    fontSize: HTFontSizes.level11,
    fontWeight: "bold",
    textAlign: "center",
    color: HTColors.fontPrimary,
  },
  message: {
    marginBottom: HTSpacing.level6,
    fontSize: HTFontSizes.level8,
    lineHeight: 23,
    textAlign: "center",
    color: HTColors.fontSecondary,
  },
  button: { alignSelf: "stretch" },
});
