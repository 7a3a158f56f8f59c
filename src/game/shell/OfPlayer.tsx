/*
 * Puts a page behind `OfCustomer`, which gets two things to show: the page itself as children, and
 * a guest view for whoever isn't signed in. The guest view is a whole screen with its own header,
 * a title, an explanation and a button. The button runs the `signIn` callback that `OfCustomer`
 * hands to `renderGuest`.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { OfCustomer } from "../../account/OfCustomer";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { colours } from "./colours";
import { ZURButton } from "./ZURButton";
import { ZURPageHeader } from "./ZURPageHeader";
import { ZURText } from "./ZURText";

interface Props {
  navigator: ScreenNavigator;
  /**
   * Used by the header of the guest view only; the children have to bring their own way back.
   */
  onBackPress: () => void;
  children: ReactNode;
}

/** A page of the player's own. Whoever was signed out in the middle of the game can sign in again. */
export const OfPlayer = ({ navigator, onBackPress, children }: Props) => (
  <OfCustomer
    navigator={navigator}
    renderGuest={(signIn) => (
      <View style={styles.screen}>
        <ZURPageHeader onBackPress={onBackPress} />
        <View style={styles.place}>
          <ZURText weight="semibold" accessibilityRole="header" style={styles.title}>
            {I18n.t("zur_sign_in_to_play")}
          </ZURText>
          <ZURText style={styles.text}>{I18n.t("zur_sign_in_to_play_text")}</ZURText>
          <ZURButton title={I18n.t("zur_login")} onPress={signIn} style={styles.button} />
        </View>
      </View>
    )}
  >
    {children}
  </OfCustomer>
);

/**
 * The guest view stands in place of the page, so it sets its own background and keeps its header
 * clear of the status bar. `place` fills the height below the header and centres the texts there.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: "$statusBarHeightValue + 12", backgroundColor: colours.page },
  place: { flex: 1, alignItems: "center", justifyContent: "center", padding: 24 },
  title: { fontSize: 22, textAlign: "center", color: "$whiteColor" },
  text: { marginTop: 8, fontSize: 14, textAlign: "center", color: "$whiteColor" },
  button: {
    minHeight: 44,
    marginTop: 24,
    paddingHorizontal: 32,
    borderRadius: 22,
    backgroundColor: "$yellowColor",
  },
});
