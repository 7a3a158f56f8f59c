/*
 * Draws a full-screen form frame in layers: a cover image at the back, and over it a
 * keyboard-aware scroll view that holds the logo, a close button, an optional header and the
 * caller's content. The marketplace context decides the artwork, so the same frame serves the
 * money marketplace and the others. It keeps no state of its own: closing goes through the
 * navigator that the caller hands in, and it neither reads nor checks what the children hold.
 */
import { type ReactNode, useContext } from "react";
import { View } from "react-native";
import MoneyThemeManager from "../../../marketplaces/money/theme/MoneyTheme";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { ScrollView } from "../ScrollView";
import { Text } from "../Text";
import { Touchable } from "../Touchable";

export interface BackgroundFormProps {
  navigator: ScreenNavigator;
  /**
   * Undefined and the empty string both leave out the header, together with its margins of 35
   * above and below.
   */
  title?: string;
  children?: ReactNode;
}

/** The frame of the modals that sign customers in and up. */
export function BackgroundForm({ navigator, title, children }: BackgroundFormProps) {
  const context = useContext(Marketplace.context);
  // This flag switches the background and the close icon; the logo gets the whole context instead.
  const isMoney = context.isMoney();
  const { images, icons, styles: themeStyles } = ThemeManager;
  return (
    <View style={styles.screen}>
      <Image
        source={isMoney ? MoneyThemeManager.images.moneyScreenBackground() : images.formBackground()}
        resizeMode="cover"
        style={themeStyles.backgroundImage()}
      />
      <ScrollView
        offsetHeader="statusbar"
        isKeyboardAware
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
      >
        <View style={styles.content}>
          <View style={styles.top}>
            <Image source={images.logo(context)} />
            <Touchable
              accessibilityLabel={I18n.t("close")}
              onPress={() => void navigator.dismissModal()}
              style={styles.close}
            >
              <Image
                source={isMoney ? MoneyThemeManager.icons.moneyModalClose() : icons.formClose()}
                style={styles.closeIcon}
              />
            </Touchable>
          </View>
          {title ? (
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          ) : null}
          {children}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The scroll view stays transparent because it lies over the background image and would hide it
 * otherwise.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  scroll: { backgroundColor: "transparent" },
  content: { paddingHorizontal: 40, paddingVertical: 30 },
  top: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  close: { paddingVertical: 10, paddingStart: 10 },
  closeIcon: { width: 24, height: 24 },
  title: { fontSize: 26, fontWeight: "bold", marginVertical: 35 },
});
