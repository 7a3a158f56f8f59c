/*
 * Tells the customer that the app has to be updated and offers to start the update or to leave for
 * another marketplace. The state of the update lives in useAppUpdate, and this view only hands it
 * to the button. The switcher on top and the buttons at the foot stand outside the scrolled part,
 * so they stay in reach however long or enlarged the text is.
 */
import { ScrollView, View } from "react-native";
import { useAppUpdate } from "../../../../src/device/useAppUpdate";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { ExperienceSwitcher } from "../../../../src/switcher/ExperienceSwitcher";
import { MoveToZarnButton } from "../../../../src/switcher/MoveToZarnButton";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { styles } from "../styles";

/** In place of the home of a daily marketplace that this version of the app can no longer serve. */
export function DailyUpdateRequiredView({ isExpandableSwitcher = true }: { isExpandableSwitcher?: boolean }) {
  // While isUpdating holds, the button shows its loader and another press starts nothing. After a
  // failure it can be pressed again, so the customer isn't stuck here.
  const { isUpdating, update } = useAppUpdate();
  return (
    <View style={styles.screen}>
      <ExperienceSwitcher
        expandedSwitcher={isExpandableSwitcher}
        style={{ marginTop: ThemeManager.metrics.homeSwitcherTopOffset(false) }}
      />
      <ScrollView contentContainerStyle={styles.centred}>
        <Image source={ThemeManager.images.dailyUpdateRequired()} style={styles.picture} />
        <Text allowFontScaling accessibilityRole="header" style={styles.updateTitle}>
          {I18n.t("daily_update_screen_main")}
        </Text>
        <Text allowFontScaling style={styles.updateWhy}>
          {I18n.t("daily_update_screen_info_one")}
        </Text>
        <Text allowFontScaling style={styles.updateHow}>
          {I18n.t("daily_update_screen_info_two")}
        </Text>
      </ScrollView>
      <View style={styles.foot}>
        <MoveToZarnButton style={styles.leave} />
        <PrimaryButton title={I18n.t("daily_update_screen_button")} isLoading={isUpdating} onPress={update} />
      </View>
    </View>
  );
}
