import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ZURText } from "../shell/ZURText";

/** "12 trophies" */
export const Trophies = ({ count }: { count?: number }) => (
  <View style={styles.row}>
    <ZURText weight="semibold" style={styles.text}>
      {I18n.t("zur_trophies", { count: count || 0 })}
    </ZURText>
    <Image source={ThemeManager.icons.zurTrophy()} style={styles.icon} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 6 },
  text: { fontSize: 14, color: "$whiteColor" },
  icon: { width: 16, height: 16 },
});
