/*
 * Shows the membership offer that comes with the cart, or nothing when the cart has none to show.
 * Icon and link text are optional, and the offer can be pressed only if it carries a link address.
 */
import { View } from "react-native";
import { ModuleHelper } from "../../../../src/cms/ModuleHelper";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/** What the order would be for members. */
export function MembershipOffer({ navigator }: { navigator: ScreenNavigator }) {
  const offer = useAppSelector(({ groceryCart }) => groceryCart.cartData.loyaltyComponentInfo);
  // One test covers both a missing offer and one that is switched off; below it the fields can be
  // read without further checks.
  if (!offer?.renderLoyaltyComponent) return null;
  const { iconUrl, messageText, linkText, linkUrl } = offer;
  // Built once, so that the offer looks the same in either wrapper below.
  const content = (
    <>
      {iconUrl ? <Image source={iconUrl} resizeMode="contain" style={styles.icon} /> : null}
      <View style={styles.texts}>
        <Text allowFontScaling style={styles.message}>
          {messageText}
        </Text>
        {linkText ? (
          <Text allowFontScaling style={styles.link}>
            {linkText}
          </Text>
        ) : null}
      </View>
    </>
  );
  // The address decides, not the text: with linkText but no linkUrl the words still appear in the
  // link's style, yet a press does nothing.
  return linkUrl ? (
    <Touchable
      accessibilityLabel={undefined}
      onPress={() => ModuleHelper.handlePress({ item: {}, linkUrl, navigator, canonicalUrl: "" })}
      style={styles.offer}
    >
      {content}
    </Touchable>
  ) : (
    <View style={styles.offer}>{content}</View>
  );
}

const styles = StyleSheet.create({
  offer: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    margin: "$edgeSpacing",
    padding: 14,
    borderRadius: 8,
    backgroundColor: "$dailyScotchMistColor",
  },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: 2 },
  message: { fontSize: 14, lineHeight: 20 },
  link: { fontSize: 14, fontWeight: "bold", color: "$groceryZarnOneColor" },
});
