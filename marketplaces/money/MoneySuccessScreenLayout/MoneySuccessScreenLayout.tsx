/*
 * Lays out the page that tells of a success: a check mark that plays once, a fixed headline, the
 * caller's title and details, and two buttons at the bottom. It holds no state and does not
 * navigate; each press goes straight to the caller's handler. On a tall screen the parts spread
 * out, and on a short one the page scrolls.
 */
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { platform } from "../../../platform";
import { SafeArea } from "../../../src/device/SafeArea";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { MoneyPrimaryButton, outlinedLook } from "../MoneyPrimaryButton";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import MoneyThemeManager from "../theme/MoneyTheme";

export interface MoneySuccessScreenLayoutProps {
  /** Beneath the headline. */
  title: ReactNode;
  /**
   * Sits in the middle part, which takes up the column's spare height.
   */
  mainContent: ReactNode;
  /**
   * The filled button, above the outlined one. Both texts are shown as given, so the caller
   * translates them.
   */
  button1Text: string;
  onButton1Press: () => void;
  button2Text: string;
  onButton2Press: () => void;
}

/** How a transfer, a request or a top-up that went well is told. */
export const MoneySuccessScreenLayout = (props: MoneySuccessScreenLayoutProps) => (
  <ScrollView contentContainerStyle={styles.content}>
    <View style={styles.spacer} />
    <View style={styles.column}>
      <View style={styles.top}>
        <platform.views.VectorAnimation
          source={MoneyThemeManager.icons.moneySuccessCheckMarkAnimation()}
          autoPlay
          loop={false}
          speed={0.75}
          style={styles.check}
        />
        <Text allowFontScaling accessibilityRole="header" style={styles.headline}>
          {`${I18n.t("money_success")}!`}
        </Text>
        <View style={styles.title}>{props.title}</View>
      </View>
      <View style={styles.middle}>
        <View style={styles.aboveDetails} />
        {props.mainContent}
      </View>
      <View style={[styles.bottom, SafeArea.isRequired() && styles.aboveSafeArea]}>
        <MoneyPrimaryButton title={props.button1Text} onPress={props.onButton1Press} />
        <MoneyPrimaryButton {...outlinedLook} title={props.button2Text} onPress={props.onButton2Press} />
      </View>
    </View>
  </ScrollView>
);

/**
 * Growth shares out the height that is left over. With 110 to spare, the spacer gets 10 and the
 * column 100; the middle takes those 100, and aboveDetails 30 of them if the details don't grow
 * themselves. With nothing to spare, all of these add nothing. aboveSafeArea has to come after
 * bottom in the style list, as it replaces that padding instead of adding to it.
 */
const styles = MoneyStyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: "$edgeSpacing" },
  spacer: { flexGrow: 0.1 },
  column: { flexGrow: 1, justifyContent: "space-between" },
  top: { alignItems: "center" },
  check: { width: 70, height: 70 },
  headline: {
    fontSize: 32,
    lineHeight: 44,
    fontWeight: "bold",
    textAlign: "center",
    color: "$charcoalGreyColor",
  },
  title: { alignItems: "center", marginTop: 10 },
  middle: { flexGrow: 1, paddingVertical: 20 },
  aboveDetails: { flexGrow: 0.3 },
  bottom: { gap: 10, paddingBottom: "$edgeSpacing" },
  aboveSafeArea: { paddingBottom: "$safeAreaBottomSpacing" },
});
