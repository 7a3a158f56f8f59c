/*
 * Shows a given text in an overlay whose inner ScrollView does the scrolling, which is why the
 * Overlay gets scrollsItself. The text comes in whole through the props, so nothing is loaded
 * here.
 */
import { ScrollView, View } from "react-native";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { Overlay } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";

export interface GameCardsRedeemInfoScreenProps extends ScreenProps {
  text: string;
}

/** A long text, such as a card's terms. */
export const GameCardsRedeemInfoScreen = ({ navigator, text }: GameCardsRedeemInfoScreenProps) => (
  <Overlay scrollsItself navigator={navigator} accessibilityLabel={I18n.t("gm_c_tnc_btn")}>
    {() => (
      <View style={[styles.container, SafeArea.isRequired() && styles.aboveBar]}>
        <ScrollView style={styles.scroll}>
          <Text allowFontScaling style={styles.text}>
            {text}
          </Text>
        </ScrollView>
      </View>
    )}
  </Overlay>
);

/**
 * The limit is a maxHeight, so a short text keeps the overlay low and a long one scrolls from 70%
 * of the screen height on. aboveBar replaces just the bottom padding of container.
 */
const styles = StyleSheet.create({
  container: { padding: "$edgeSpacing", paddingTop: 10, borderRadius: 15 },
  aboveBar: { paddingBottom: "$safeAreaBottomSpacing" },
  scroll: { maxHeight: "0.7 * $screenHeight" },
  text: { fontSize: "$increasedLargeFont", lineHeight: 22 },
});
