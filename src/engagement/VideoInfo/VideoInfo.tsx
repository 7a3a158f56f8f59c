import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HapticsButton } from "../../kit/HapticsButton";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";

/** What a video is called, and a way to tell others of it. */
export const VideoInfo = ({ title, onShare }: { title: string; onShare?: () => void }) => (
  <View style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    <HapticsButton
      title={I18n.t("share")}
      onPress={() => onShare?.()}
      iosHapticsStyle={IOSHapticsStyles.IMPACT_LIGHT}
      androidHapticsStyle={AndroidHapticsStyles.CONFIRM}
      renderBefore={() => <Image source={ThemeManager.icons.shareBlack()} style={styles.icon} />}
      style={styles.button}
      textStyle={styles.text}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, padding: 16 },
  title: { flex: 1, fontSize: 19, fontWeight: "bold" },
  button: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    height: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: "$accentColor",
    backgroundColor: "$whiteColor",
  },
  icon: { width: 16, height: 16, tintColor: "$accentColor" },
  text: { fontSize: 14, color: "$accentColor" },
});
