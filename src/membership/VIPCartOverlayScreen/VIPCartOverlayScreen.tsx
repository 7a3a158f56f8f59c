/*
 * Shows a sheet that offers the membership alongside a row of products, in a general and a one-day
 * form. Wording and buttons come from the cart overlay banner in the store where it has them, and
 * from the translations otherwise. The caller decides what follows: `viewPlans` and `goToCheckout`
 * are handed to `leaveFor`, while without a checkout the second button merely closes the sheet.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { Overlay, useSheet } from "../../kit/Overlay";
import { Price } from "../../kit/Price";
import { ProductFlag } from "../../kit/ProductFlag";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Logo } from "../Logo";
import { styles as shared } from "../styles";
import { secondary, TouchpointButton } from "../TouchpointButton";
import { wire } from "../wire";

export interface VIPCartOverlayScreenProps extends ScreenProps {
  /** What the membership would bring sooner, or for less. */
  items?: readonly unknown[];
  /** When they would be there. */
  date?: string;
  /** What a day of the membership would save. */
  discount?: unknown;
  /**
   * Puts `discount` into the title and leaves `date` unused, along with the banner's own title and
   * text.
   */
  isOneDay?: boolean;
  /**
   * Handed to `leaveFor` and not called from the press itself, so that the sheet closes before the
   * plans open.
   */
  viewPlans: () => void;
  /** Absent for a day of the membership, which is offered in the cart. */
  goToCheckout?: () => void;
}

/** Offers the membership for what is in the cart. */
export function VIPCartOverlayScreen(props: VIPCartOverlayScreenProps) {
  const { navigator, items, date, discount, isOneDay, viewPlans, goToCheckout } = props;
  const banners = useAppSelector(({ customer }) => customer.loyalty?.banners);
  const { sheet, close, leaveFor } = useSheet();
  // Without a banner all four are undefined, and each use below has its own fallback or draws
  // nothing.
  const { title, pageTitle, footerNote, buttons } = banners?.cartOverlay ?? {};
  // Gives the whole button, colours included, and not just its text. It is undefined when the
  // banner has none with that `cta`, which lets the callers fall back with `??` or `||`.
  const textOf = (cta: string) => buttons?.find((button) => button.cta === cta);
  // Worked out even when the banner has a title, which wins in the general form; the one-day form
  // uses this one regardless.
  const ownTitle = isOneDay
    ? I18n.t("membership_one_day_title", { discount: wire.discountIn(discount) })
    : I18n.t("membership_cart_title");
  // Empty without a date and in the one-day form, and an empty text is not drawn at all. With a
  // date, it shows only if the banner brings no `pageTitle`.
  const ownText = date && !isOneDay ? I18n.t("membership_cart_text", { date }) : "";
  // The second button has three cases. With `goToCheckout` and a matching banner button, it looks
  // as the server says; with `goToCheckout` alone, it is a secondary button with the translated
  // checkout text. Without `goToCheckout` it reads "not now", even if the banner has a checkout
  // button, because pressing it only closes the sheet.
  return (
    <Overlay {...sheet} navigator={navigator} contentContainerStyle={shared.sheet}>
      {() => (
        <View style={[shared.sheetContent, styles.card]}>
          <Logo style={isOneDay && styles.wideLogo} />
          <Text allowFontScaling accessibilityRole="header" style={shared.sheetTitle}>
            {(!isOneDay && title) || ownTitle}
          </Text>
          {!isOneDay && pageTitle ? (
            <HtmlView value={pageTitle} stylesheet={markup} />
          ) : ownText ? (
            <Text allowFontScaling style={shared.sheetText}>
              {ownText}
            </Text>
          ) : null}
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.products}
          >
            {wire.itemsIn(items).map(({ imageKey, title: name, unitPrice, flags }, index) => (
              <View key={index} style={styles.product}>
                <ImageCDN
                  imageKey={imageKey}
                  accessibilityLabel={name}
                  resizeMode="contain"
                  style={styles.picture}
                />
                <Price price={unitPrice} style={styles.price} />
                {ProductFlag.isDartex(flags) ? (
                  <Image source={ThemeManager.images.expressFilter()} style={styles.express} />
                ) : null}
              </View>
            ))}
          </ScrollView>
          <View style={shared.rule}>
            <TouchpointButton
              button={textOf(wire.cartOverlay.plans) ?? { text: I18n.t("membership_see_plans") }}
              onPress={() => leaveFor(viewPlans)}
            />
            <TouchpointButton
              button={
                (goToCheckout && textOf(wire.cartOverlay.checkout)) ||
                secondary(I18n.t(goToCheckout ? "membership_go_to_checkout" : "membership_not_now"))
              }
              onPress={() => (goToCheckout ? leaveFor(goToCheckout) : close())}
            />
            {footerNote ? (
              <Text allowFontScaling style={shared.note}>
                {footerNote}
              </Text>
            ) : null}
          </View>
        </View>
      )}
    </Overlay>
  );
}

/**
 * `card` stops at nine tenths of the screen, 720 on a height of 800. `wideLogo` replaces only the
 * logo's width of 126; the height stays 34, and "contain" keeps the picture from being stretched.
 * `flexGrow` lets a few products sit centred across the row, while more of them still scroll.
 */
const styles = StyleSheet.create({
  card: { maxHeight: "$screenHeight * 0.9" },
  wideLogo: { width: 197 },
  products: { flexGrow: 1, justifyContent: "center", gap: 10 },
  product: {
    alignItems: "center",
    gap: 4,
    padding: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$zarnGrey3",
  },
  picture: { width: 90, height: 90 },
  price: { fontSize: 14, fontWeight: "bold" },
  express: { width: 56, height: 15 },
});

/**
 * Applies to the banner's `pageTitle` only; the translated text takes `shared.sheetText`.
 */
const markup = StyleSheet.create({ p: { textAlign: "center", fontSize: 16, lineHeight: 22 } });
