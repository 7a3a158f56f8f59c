/*
 * Draws a slim strip with a logo and one line of text, and goes to the membership when it is
 * pressed. It doesn't look at the basket or the customer: `HTBasketFooter` decides whether it is
 * there at all.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { htNavigation } from "../../navigation/htNavigation";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

/** Offers the membership to who hasn't got it. */
export const MembershipStrip = ({ navigator }: { navigator: ScreenNavigator }) => (
  <Touchable
    accessibilityLabel={undefined}
    onPress={htNavigation(navigator).goToZarnOne}
    style={styles.strip}
  >
    <Image source={Icons.zarnOneRegular()} style={styles.logo} />
    <Text style={styles.text}>{I18n.t("ht_basket_membership")}</Text>
  </Touchable>
);

/**
 * The width is the screen's and not the parent's, so the strip belongs outside any padded
 * container, as in the footer. `tintColor` paints the logo in the colour of the text.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: HTSpacing.level4,
    width: "$screenWidth",
    minHeight: 32,
    backgroundColor: HTColors.zarnOneBackgroundPrimary,
  },
  logo: { width: 16, height: 16, tintColor: HTColors.zarnOneTextPrimary },
  text: { fontSize: HTFontSizes.level6, fontWeight: "bold", color: HTColors.zarnOneTextPrimary },
});
