/*
 * Tells in a sheet what a member would pay for a product and leads on to the membership page. The
 * wording and the banner come from the settings in the store, with translated text or nothing
 * where they are missing. The prices come from the product's sheet beneath, along with the
 * callback that closes it and the navigator on which the next page opens.
 */
import { View } from "react-native";
import { SafeArea } from "../../../../src/device/SafeArea";
import { getFormattedPrice } from "../../../../src/i18n/getFormattedPrice";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

export interface GroceryZarnOneItemPromotionScreenProps extends ScreenProps {
  /** Of the screen beneath the product's sheet. */
  parentNavigator?: ScreenNavigator;
  /** Takes the product's sheet away. */
  onOpeningNewScreen?: () => void;
  zarnOnePrice?: number;
  /**
   * Without it the text names the member price alone.
   */
  regularPrice?: number;
}

/**
 * The settings' content is not trusted to be text: a number, null or an empty string all count as
 * missing, so that `??` can reach the fallback.
 */
const textOf = (value: unknown): string | undefined =>
  typeof value === "string" && value ? value : undefined;

/** What a member would pay for the product, and the way to become one. */
export function GroceryZarnOneItemPromotionScreen(props: GroceryZarnOneItemPromotionScreenProps) {
  const { navigator, parentNavigator, onOpeningNewScreen, zarnOnePrice = 0, regularPrice } = props;
  const content = useAppSelector(({ settings }) => settings.zarnOneOverlayContent);
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  const { sheet, close, leaveFor } = useSheet();
  // Without an address no banner is drawn, and the title comes first.
  const bannerUrl = textOf(content.imageUrl);

  const title = textOf(content.title) ?? I18n.t("grocery_zarnone_title");

  // Two sheets have to go before the page is seen: the product's through the callback, then this
  // one through `leaveFor`. The push is handed to `leaveFor` instead of being made here, and it
  // goes to the parent's navigator because that screen remains when both sheets are gone.
  const learnMore = () => {
    onOpeningNewScreen?.();
    leaveFor(
      () =>
        void parentNavigator?.push({
          screen: "zarn.DynamicLoaderScreen",
          passProps: { unstructured: textOf(content.linkUrl) ?? "/zarnone" },
        }),
    );
  };
  const member = getFormattedPrice(zarnOnePrice, currency);
  // Compared with undefined, so a regular price of 0 would still be shown. Both amounts are
  // formatted in the same currency, which keeps them comparable.
  const text =
    regularPrice === undefined
      ? I18n.t("grocery_zarnone_price", { price: member })
      : I18n.t("grocery_zarnone_text", { member, regular: getFormattedPrice(regularPrice, currency) });
  // The button to learn more is left out without a parent navigator: pressing it would close the
  // sheets and open nothing. The button for later is there in either case.
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      accessibilityLabel={title}
      animationArbitraryHeight={420}
      childrenContainerStyle={styles.sheet}
    >
      {() => (
        <>
          {bannerUrl ? <StaticImage url={bannerUrl} width={ThemeManager.metrics.screenWidth()} /> : null}
          <View style={styles.content}>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            <HtmlView value={text} style={styles.text} />
            {parentNavigator ? (
              <PrimaryButton
                title={I18n.t("grocery_zarnone_more")}
                onPress={learnMore}
                style={styles.primary}
              />
            ) : null}
            <PrimaryButton
              isOutlined
              title={I18n.t("grocery_zarnone_later")}
              onPress={close}
              style={styles.secondary}
            />
          </View>
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopStartRadius: 14, borderTopEndRadius: 14 },
  content: {
    gap: 12,
    padding: "$edgeSpacing",
    paddingTop: 20,
    // One spacing or the other, not their sum.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
  title: { fontSize: 19, fontWeight: "bold" },
  text: { marginBottom: 8 },
  primary: { height: 50, backgroundColor: "$blackColor" },
  secondary: { height: 50 },
});
