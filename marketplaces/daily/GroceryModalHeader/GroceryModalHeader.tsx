import { Platform, View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

interface Props {
  navigator: ScreenNavigator;
  headerTitle?: string;
  /** Leads back to the step before. */
  shouldRenderBackButton?: boolean;
}

/** The top of the grocery marketplace's modals: back a step, or out of them. */
export function GroceryModalHeader({ navigator, headerTitle, shouldRenderBackButton }: Props) {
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
        <View style={styles.side}>
          {shouldRenderBackButton ? (
            <Touchable accessibilityLabel={I18n.t("back")} onPress={() => void navigator.pop()}>
              <Image source={ThemeManager.icons.groceryBackButton()} style={styles.back} />
            </Touchable>
          ) : null}
        </View>
        {headerTitle ? (
          <Text allowFontScaling accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {headerTitle}
          </Text>
        ) : null}
        <Touchable
          accessibilityLabel={undefined}
          onPress={() => void navigator.dismissModal()}
          style={[styles.side, styles.end]}
        >
          <Text allowFontScaling style={styles.cancel}>
            {I18n.t("common_cancel")}
          </Text>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  above: { height: "$statusBarHeight", backgroundColor: "rgba(0, 0, 0, 0.4)" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    minHeight: 52,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  /** As wide as each other, so that the title stands in the middle. */
  side: { minWidth: 56 },
  end: { alignItems: "flex-end" },
  back: { width: 24, height: 24 },
  title: { flex: 1, textAlign: "center", fontSize: 16, fontWeight: "bold" },
  cancel: { fontSize: 14, color: "$accentColor" },
});
