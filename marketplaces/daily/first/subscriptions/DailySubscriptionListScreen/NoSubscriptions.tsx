/*
 * Fills the place of an empty subscription list in one of two ways, chosen by isServed alone. A
 * served customer gets the default picture of NoDeliveries and a link that explains the service;
 * another gets a picture of their own case and a button to change the location. Nothing is kept
 * here, so a new isServed swaps the whole content on the next render.
 */
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { GroceryButton } from "../../../ScreenFooter";
import { NoDeliveries } from "../NoDeliveries";
import { showHowItWorks } from "../showSavings";

interface Props {
  navigator: ScreenNavigator;
  /** Subscriptions come to the customer's address. */
  isServed: boolean;
  /**
   * Reachable just where isServed is false; the other branch has no button for it.
   */
  onChangeLocation: () => void;
}

/**
 * The explanation is opened from here with the navigator, and its promise is dropped with void.
 */
export function NoSubscriptions({ navigator, isServed, onChangeLocation }: Props) {
  return isServed ? (
    <NoDeliveries title={I18n.t("daily_sub_empty_title")} text={I18n.t("daily_sub_empty_text")}>
      <Button
        title={I18n.t("daily_sub_how_it_works")}
        accessibilityRole="link"
        onPress={() => void showHowItWorks(navigator)}
        style={styles.link}
        textStyle={styles.linkText}
      />
    </NoDeliveries>
  ) : (
    <NoDeliveries
      title={I18n.t("daily_sub_empty_disabled_location_title")}
      text={I18n.t("daily_sub_empty_disabled_location_text")}
      picture={ThemeManager.images.dailySubscriptionDisabledLocation()}
    >
      <GroceryButton title={I18n.t("change_location")} onPress={onChangeLocation} style={styles.button} />
    </NoDeliveries>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: "center" },
  linkText: { fontSize: 14, color: "$accentColor", textDecorationLine: "underline" },
  button: { marginTop: 10, paddingHorizontal: 24 },
});
