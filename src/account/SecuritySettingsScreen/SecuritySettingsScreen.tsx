/*
 * Explains account deletion and offers the button that leads to it. Nothing is deleted here: the
 * press opens a separate modal, and this screen keeps no state and waits for no result.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { toTitleCase } from "../../utils/toTitleCase";

/**
 * `styles` is a `const` declared further down. That works because it is read at render, once the
 * whole module has run; reading it while the module loads would throw.
 */
export const SecuritySettingsScreen: ScreenComponent = ({ navigator }: ScreenProps) => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    <View style={styles.card}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {toTitleCase(I18n.t("account_deletion"))}
      </Text>
      <Text allowFontScaling style={styles.message}>
        {I18n.t("account_deletion_message")}
      </Text>
      <Button
        title={I18n.t("delete_account")}
        onPress={() => void navigator.showModal({ screen: "zarn.AccountDeletionScreen" })}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    </View>
  </ScrollView>
);

// Called rather than read, so the title comes in the language that is set at that time.
SecuritySettingsScreen.options = () => ({
  topBar: { title: { text: I18n.t("security_settings_screen_title") } },
});

const styles = StyleSheet.create({
  screen: { backgroundColor: "$ghostWhiteColor" },
  content: { padding: "$edgeSpacing" },
  card: { padding: "$edgeSpacing", borderRadius: 12, backgroundColor: "$whiteColor" },
  title: { fontSize: 17, lineHeight: 24, fontWeight: "bold" },
  message: { marginTop: 8, fontSize: 14, lineHeight: 21, color: "$steelColor" },
  button: { alignSelf: "flex-start", minHeight: 44, marginTop: 8, alignItems: "flex-start" },
  buttonText: { fontSize: 15, fontWeight: "bold", color: "$redColor" },
});
