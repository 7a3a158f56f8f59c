/*
 * Tells the customer that the profile is complete, with an animation that plays once, and offers a
 * single button to go on shopping. Two navigators are at work: the sheet's own one serves the
 * overlay, while the one of the screen underneath does the moving. No state is kept beyond the
 * handle that closes the sheet.
 */
import { useRef } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface PersonalizedExperienceSuccessScreenProps extends ScreenProps {
  /** That of the screen underneath. */
  mainScreenNavigator: ScreenNavigator;
}

/** The profile is complete. */
export function PersonalizedExperienceSuccessScreen(props: PersonalizedExperienceSuccessScreenProps) {
  const { navigator, mainScreenNavigator } = props;
  const overlay = useRef<OverlayHandle>(null);
  // Read on render rather than on import, so the platform has to be provided before this screen is
  // shown. The capital letter lets JSX take it as a component.
  const { VectorAnimation } = platform.views;

  // Closes this sheet, then moves the screen underneath: first to the home tab, then back to the
  // root. The last result is dropped, so nothing here waits for the pop to end.
  const goHome = () => {
    overlay.current?.close();
    mainScreenNavigator.switchToTab(TabBarItemIndex.HOME);
    void mainScreenNavigator.popToRoot();
  };
  return (
    <Overlay ref={overlay} navigator={navigator} hideCloseButton>
      {() => (
        <View style={styles.content}>
          <VectorAnimation
            source={ThemeManager.icons.personalizedExperienceSuccessAnimation()}
            autoPlay
            loop={false}
            speed={0.75}
            style={styles.animation}
          />
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("account_success_title")}
          </Text>
          <Text allowFontScaling style={styles.text}>
            {I18n.t("account_success_description")}
          </Text>
          <PrimaryButton title={I18n.t("account_continue_shopping")} onPress={goHome} style={styles.button} />
        </View>
      )}
    </Overlay>
  );
}

/**
 * The content centres its children, so the button needs its own stretch to fill the width.
 */
const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 12, padding: "$edgeSpacing" },
  animation: { width: 120, height: 120 },
  title: { fontSize: 20, fontWeight: "bold", textAlign: "center" },
  text: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "$steelColor" },
  button: { alignSelf: "stretch", marginTop: 12 },
});
