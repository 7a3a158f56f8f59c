import { Platform, View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";

interface Props {
  navigator: ScreenNavigator;
  headerTitle: string;
}

function Cancel({ onPress }: { onPress: () => void }) {
  const title = I18n.t("common_cancel");
  return (
    <Touchable accessibilityLabel={title} onPress={onPress}>
      <Text allowFontScaling style={styles.cancel}>
        {title}
      </Text>
    </Touchable>
  );
}

/** The top of the grocery marketplace's modals: back a step, or out of them. */
export function GroceryModalHeader({ navigator, headerTitle }: Props) {
  return (
    <View>
      {Platform.OS === "android" && (
        <Touchable
          accessibilityLabel={I18n.t("close")}
          onPress={() => void platform.navigation.dismissAllModals()}
          style={styles.above}
        />
      )}
      <View style={styles.header}>
        <Cancel onPress={() => void navigator.pop()} />
        <Text allowFontScaling accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {headerTitle}
        </Text>
        <Cancel onPress={() => void navigator.dismissModal()} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  above: { height: "$statusBarHeight", backgroundColor: "rgba(0, 0, 0, 0.4)" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 52,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  title: { flex: 1, textAlign: "center", fontSize: 16, fontWeight: "bold" },
  cancel: { fontSize: 14, color: "$accentColor" },
});
