/*
 * Draws a titled button that pops the current screen. Both referral pages render it as a child of
 * their error view, along with the retry button, so a failed load still leaves a way out.
 */
import { I18n } from "../../../src/i18n/I18n";
import { Button } from "../../../src/kit/Button";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";

/** The way back from a page that didn't load. */
export const BackButton = ({ navigator }: { navigator: ScreenNavigator }) => (
  <Button
    title={I18n.t("menu_back")}
    onPress={() => void navigator.pop()}
    style={styles.button}
    textStyle={styles.text}
  />
);

const styles = StyleSheet.create({
  button: { minHeight: 50, minWidth: 160, alignItems: "center", justifyContent: "center" },
  text: { fontSize: 15, fontWeight: "bold", color: "$instantPrimaryColor" },
});
