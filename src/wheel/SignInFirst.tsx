/*
 * Shows a full page that asks the customer to sign in before going on with the wheel. It keeps no
 * state: the caller supplies the sign-in and may replace the header and the title. The default
 * header closes the modal that the wheel stands in, so a caller that shows this page elsewhere
 * needs a header of its own.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../i18n/I18n";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";
import { SpinTheWheelButton } from "./SpinTheWheelButton";
import { SpinTheWheelHeader } from "./SpinTheWheelHeader";
import { styles as page } from "./SpinTheWheelScreen/styles";

interface Props {
  navigator: ScreenNavigator;
  /**
   * Runs on a press of the button; nothing here waits for it or closes the page afterwards.
   */
  signIn: () => void;
  /** In place of the wheel's own, which leaves the wheel. */
  header?: ReactNode;
  /** What the sign-in is for; without it, to spin. */
  title?: string;
}

/** For who was signed out in the middle of it. */
export const SignInFirst = ({ navigator, signIn, header, title }: Props) => (
  <View style={page.screen}>
    {header ?? <SpinTheWheelHeader navigator={navigator} onBackPress={() => void navigator.dismissModal()} />}
    <View style={styles.place}>
      <Image source={ThemeManager.images.stwEmptyBox()} style={styles.picture} />
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {title ?? I18n.t("stw_sign_in_to_spin")}
      </Text>
      <SpinTheWheelButton title={I18n.t("sign_in")} onPress={signIn} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 32 },
  picture: { width: 120, height: 120 },
  title: { fontSize: 20, fontWeight: "bold", textAlign: "center" },
});
