/*
 * Offers up to two icons for the end of a header: one that opens the player's account and one that
 * shares. Each appears on its own condition, and with neither the row is empty.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { IconButton } from "./IconButton";

interface Props {
  navigator: ScreenNavigator;
  hideAccount?: boolean;
  /**
   * Its presence alone shows the share icon, so a page that can't be shared leaves it out.
   */
  onSharePress?: () => void;
}

export function ZURHeaderRightView({ navigator, hideAccount, onSharePress }: Props) {
  const { icons } = ThemeManager;
  const openAccount = () => {
    AnalyticsZAT.track("rsl_account");
    // The push goes through `oneAtATime` and not straight to the navigator. Nobody waits for its
    // promise, hence `void`.
    void oneAtATime(navigator).push({ screen: "zarn.ZURAccountScreen" });
  };
  return (
    <View style={styles.row}>
      {!hideAccount && (
        <IconButton icon={icons.zurAccount()} label={I18n.t("zur_account")} onPress={openAccount} />
      )}
      {typeof onSharePress === "function" && (
        <IconButton icon={icons.zurShare()} label={I18n.t("zur_share")} onPress={onSharePress} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center" } });
