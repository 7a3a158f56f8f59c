/*
 * The content of an overlay that asks for a confirmation, with an icon, texts and one or two
 * buttons. It doesn't close anything itself: both buttons run their own action, then call the
 * closeOverlay they were given. Without closeOverlay a press runs just the action.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

export interface HTFeedbackOverlayProps {
  /**
   * Its Text is drawn even when this is absent, unlike the title's.
   */
  msg?: string;
  title?: string;
  /** Runs before the overlay closes. */
  action?: () => void;
  buttonText?: string;
  /** Without one there is nothing to cancel. */
  cancelBtnTitle?: string;
  /**
   * Runs before the overlay closes, and can be reached only if cancelBtnTitle is set.
   */
  cancelAction?: () => void;
  closeOverlay?: () => void;
}

export function HTFeedbackOverlay(props: HTFeedbackOverlayProps) {
  const { msg, title, action, buttonText, cancelBtnTitle, cancelAction, closeOverlay } = props;
  // An empty text falls back as well, so the button always has a caption to show and read out.
  const confirm = buttonText || I18n.t("ht_replacement_okay");
  // Builds a press handler around an action that may be absent. The action isn't awaited, so one
  // that returns a promise is still under way when the overlay closes; one that throws keeps it
  // from closing.
  const closeAfter = (act?: () => void) => () => {
    act?.();
    closeOverlay?.();
  };
  return (
    <View style={styles.column}>
      <Image source={Icons.tempDeleteIcon()} style={styles.icon} />
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <Text allowFontScaling style={styles.message}>
        {msg}
      </Text>
      <Touchable accessibilityLabel={confirm} onPress={closeAfter(action)} style={styles.button}>
        <Text style={styles.buttonText}>{confirm}</Text>
      </Touchable>
      {cancelBtnTitle ? (
        <Touchable
          accessibilityLabel={cancelBtnTitle}
          onPress={closeAfter(cancelAction)}
          style={[styles.button, styles.cancel]}
        >
          <Text style={[styles.buttonText, styles.cancelText]}>{cancelBtnTitle}</Text>
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The buttons' width takes off the column's padding of 16 on both sides: a screen 390 wide gives
 * 358. The cancel button takes button first and cancel second, so white replaces the black ground.
 */
const styles = StyleSheet.create({
  column: { alignItems: "center", padding: 16, paddingTop: 28, paddingBottom: "$safeAreaBottomSpacing + 16" },
  icon: { width: 56, height: 56, marginBottom: HTSpacing.level8 },
  title: {
    marginBottom: HTSpacing.level4,
    color: HTColors.fontPrimary,
    fontSize: HTFontSizes.level11,
    fontWeight: "bold",
    textAlign: "center",
  },
  message: {
    marginBottom: HTSpacing.level10,
    color: HTColors.fontSecondary,
    fontSize: HTFontSizes.level8,
    lineHeight: 23,
    textAlign: "center",
  },
  button: {
    alignItems: "center",
    justifyContent: "center",
    width: "$screenWidth - 32",
    minHeight: 50,
    borderRadius: HTSpacing.level6,
    backgroundColor: HTColors.black,
  },
  buttonText: { color: HTColors.white, fontSize: HTFontSizes.level8, fontWeight: "bold" },
  cancel: {
    marginTop: HTSpacing.level6,
    borderWidth: 1,
    borderColor: HTColors.black,
    backgroundColor: HTColors.white,
  },
  cancelText: { color: HTColors.black },
});
