/*
 * Shows the return policy as a title and a text, both from the translations, with a divider below.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTComponentDivider } from "../kit/HTComponentDivider";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/**
 * It takes no props, so the text can't vary by store or basket. The divider stands outside the
 * section so that the padding doesn't inset it.
 */
export const HTReturnPolicy = () => (
  <>
    <View style={styles.section}>
      <Text style={styles.title}>{I18n.t("ht_basket_return_policy")}</Text>
      <Text style={styles.message}>{I18n.t("ht_basket_return_policy_msg")}</Text>
    </View>
    <HTComponentDivider />
  </>
);

const styles = StyleSheet.create({
  section: { padding: HTSpacing.level8, gap: HTSpacing.level3 },
  title: { fontSize: HTFontSizes.level8, fontWeight: "bold", color: HTColors.fontPrimary },
  message: { fontSize: HTFontSizes.level6, lineHeight: 20, color: HTColors.fontSecondary },
});
