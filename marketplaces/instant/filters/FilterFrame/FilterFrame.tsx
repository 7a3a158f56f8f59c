import type { ReactNode, Ref } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { KeyboardAwareView } from "../../../../src/kit/KeyboardAwareView";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface Props {
  navigator: ScreenNavigator;
  overlay: Ref<OverlayHandle>;
  isOverlay?: boolean;
  title?: string;
  onBack: () => void;
  children: ReactNode;
}

const margin = { top: 10, bottom: 10, left: 10, right: 10 };

/** One filter: in a sheet over the listing, or on a screen behind the list of all filters. */
export function FilterFrame({ navigator, overlay, isOverlay, title, onBack, children }: Props) {
  const content = (
    <>
      <View style={styles.header}>
        {isOverlay ? null : (
          <Touchable accessibilityLabel={I18n.t("back")} hitSlop={margin} onPress={onBack}>
            <Image source={ThemeManager.icons.back()} style={styles.back} />
          </Touchable>
        )}
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      </View>
      {children}
    </>
  );
  if (!isOverlay) return <KeyboardAwareView style={styles.screen}>{content}</KeyboardAwareView>;
  return (
    <Overlay
      ref={overlay}
      navigator={navigator}
      accessibilityLabel={title}
      shouldHandleKeyboard
      contentContainerStyle={styles.sheet}
    >
      {() => content}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    gap: 12,
    paddingTop: "$statusBarHeight + 12",
    paddingBottom: "$safeAreaBottomSpacing + 12",
    backgroundColor: "$whiteColor",
  },
  sheet: { gap: 12, paddingTop: 24, paddingBottom: "$safeAreaBottomSpacing + 12" },
  header: { flexDirection: "row", alignItems: "center", gap: 14, paddingHorizontal: "$edgeSpacing" },
  back: { width: 22, height: 22 },
  title: { flex: 1, fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
});
