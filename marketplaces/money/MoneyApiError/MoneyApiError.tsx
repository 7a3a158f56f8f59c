/*
 * Stacks a picture, a title, a message and a retry button in a centred column. A title or message
 * that is missing or empty takes no room. The caller keeps the state of the retry:
 * `isButtonLoading` both shows the loader and disables the button, so that a second press can't
 * start another try meanwhile.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image, type ImageSource } from "../../../src/kit/Image";
import { PrimaryButton } from "../../../src/kit/PrimaryButton";
import { Text } from "../../../src/kit/Text";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import MoneyThemeManager from "../theme/MoneyTheme";

export interface MoneyApiErrorProps {
  /**
   * Has the role of an alert, which the message lacks.
   */
  title?: string;
  message?: string;
  /** Without it there is no button. */
  onRetry?: () => void;
  isButtonLoading?: boolean;
  hideImage?: boolean;
  /**
   * Replaces the theme's picture; `hideImage` wins over both.
   */
  image?: ImageSource;
  style?: StyleProp<ViewStyle>;
}

/** What went wrong, and another try. */
export const MoneyApiError = (props: MoneyApiErrorProps) => (
  <View style={[styles.block, props.style]}>
    {props.hideImage ? null : (
      <Image
        source={props.image ?? MoneyThemeManager.images.moneyApiError()}
        resizeMode="contain"
        style={styles.image}
      />
    )}
    {props.title ? (
      <Text allowFontScaling role="alert" style={[styles.text, styles.title]}>
        {props.title}
      </Text>
    ) : null}
    {props.message ? (
      <Text allowFontScaling style={styles.text}>
        {props.message}
      </Text>
    ) : null}
    <PrimaryButton
      title={I18n.t("retry")}
      onPress={props.onRetry}
      isLoading={props.isButtonLoading}
      disabled={props.isButtonLoading}
      loaderColor={MoneyThemeManager.colors.moneyPurple()}
      style={styles.button}
      textStyle={styles.buttonText}
    />
  </View>
);

/**
 * The text keeps two edge spacings free on either side, one of them being the block's own padding:
 * on a screen of 375 with edges of 16 it is at most 375 - 64 = 311 wide. `title` comes after
 * `text` in the style list, so its size and line height win.
 */
const styles = MoneyStyleSheet.create({
  block: { alignItems: "center", gap: 12, padding: "$edgeSpacing" },
  image: { width: 140, height: 140 },
  text: {
    maxWidth: "$screenWidth - 4 * $edgeSpacing",
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: "$moneyTextBlue",
  },
  title: { fontSize: 16, lineHeight: 22, fontWeight: "bold" },
  button: {
    height: 40,
    minHeight: 40,
    minWidth: 100,
    maxWidth: 200,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$moneyPurple",
    backgroundColor: "transparent",
  },
  buttonText: { fontWeight: "600", color: "$moneyPurple" },
});
