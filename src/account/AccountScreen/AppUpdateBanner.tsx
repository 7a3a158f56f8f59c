/*
 * Shows a card that offers an update when the settings name a higher build than the one running.
 * useAppUpdate starts the update and tells whether it is under way.
 */
import { View } from "react-native";
import config from "../../api/altConfig";
import { useAppUpdate } from "../../device/useAppUpdate";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Text } from "../../kit/Text";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

/** Offers the newest version to who has an older one. */
export function AppUpdateBanner() {
  // Compared as numbers because as strings "99" would count as higher than "100". If the latest
  // build is undefined or not numeric, it becomes NaN, the comparison is false and no card
  // appears.
  const hasNewer = useAppSelector(({ settings }) => Number(settings.latestAppBuild) > Number(config.build));
  const { isUpdating, update } = useAppUpdate();
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!hasNewer) return null;

  // The loader takes the button's place during an update, so it cannot be pressed a second time.
  return (
    <View style={[styles.card, styles.update]}>
      <Image source={ThemeManager.icons.inAppUpdateIcon()} style={styles.updateIcon} />
      <View style={styles.names}>
        <Text allowFontScaling style={styles.updateTitle}>
          {I18n.t("inapp_update_title")}
        </Text>
        <Text allowFontScaling style={styles.updateText}>
          {I18n.t("inapp_update_subTitle")}
        </Text>
      </View>
      {isUpdating ? (
        <Loader size={20} />
      ) : (
        <Button
          title={I18n.t("inapp_update_text")}
          onPress={update}
          style={styles.updateButton}
          textStyle={styles.updateButtonText}
        />
      )}
    </View>
  );
}
