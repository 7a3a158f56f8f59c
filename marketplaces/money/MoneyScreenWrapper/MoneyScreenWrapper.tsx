import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { UIManager } from "../../../src/kit/UIManager";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { fill } from "../../../src/theme/fill";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import { MoneyThemeManager } from "../theme/MoneyThemeManager";

export interface MoneyScreenWrapperProps {
  navigator: ScreenNavigator;
  title: string;
  /** Closes instead of going back. */
  isModal?: boolean;
  children?: ReactNode;
}

/** The frame of Money's own screens: its background, and a header with the way out. */
export function MoneyScreenWrapper({ navigator, title, isModal, children }: MoneyScreenWrapperProps) {
  const { images, icons } = MoneyThemeManager;
  const leave = () => void (isModal ? navigator.dismissModal() : navigator.pop());
  return (
    <View style={[styles.screen, { paddingTop: UIManager.contentTopOffset("statusbar") }]}>
      <Image source={images.moneyScreenBackground()} resizeMode="cover" style={styles.ground} />
      <View style={[styles.header, isModal && styles.modalHeader]}>
        <Touchable
          accessibilityLabel={I18n.t(isModal ? "close" : "back")}
          onPress={leave}
          style={styles.button}
        >
          <Image source={isModal ? icons.moneyModalClose() : icons.back()} style={styles.icon} />
        </Touchable>
        <Text allowFontScaling accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = MoneyStyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  ground: fill,
  header: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 56, paddingHorizontal: 12 },
  modalHeader: { flexDirection: "row-reverse" },
  button: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  icon: { width: 24, height: 24 },
  title: { flex: 1, fontSize: 20, fontWeight: "bold" },
});
