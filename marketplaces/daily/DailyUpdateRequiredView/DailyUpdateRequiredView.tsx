/*
 * Replaces a daily home with a notice to update the app. Its main button starts the update through
 * the platform, while the switcher above and the button below offer ways to other parts of the
 * app, so the notice isn't a dead end.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../../src/i18n/I18n";
import { EmptyView } from "../../../src/kit/EmptyView";
import { ExperienceSwitcher } from "../../../src/switcher/ExperienceSwitcher";
import { MoveToZarnButton } from "../../../src/switcher/MoveToZarnButton";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

/** In place of the home of a daily marketplace that this version of the app can no longer serve. */
export function DailyUpdateRequiredView({ isExpandableSwitcher = true }: { isExpandableSwitcher?: boolean }) {
  // A failed update is swallowed: the view stays as it is, and the button can be pressed again.
  // Without the `catch` the rejected promise would go unhandled.
  return (
    <View style={styles.screen}>
      <ExperienceSwitcher
        expandedSwitcher={isExpandableSwitcher}
        style={{ marginTop: ThemeManager.metrics.homeSwitcherTopOffset(true) }}
      />
      <EmptyView
        title={I18n.t("daily_update_title")}
        message={I18n.t("daily_update_message")}
        buttonText={I18n.t("daily_update_button")}
        buttonAction={() => void platform.application.startAppUpdate().catch(() => undefined)}
      />
      <MoveToZarnButton style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  button: { alignSelf: "center", marginBottom: 32 },
});
