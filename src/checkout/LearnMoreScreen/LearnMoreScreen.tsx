/*
 * Shows a card in an overlay with a title, an optional icon, marked-up text, bullet points and a
 * price, and a button that closes it. The caller supplies the contents as props; for a shipping
 * preference these include price and code, which together decide whether a price line appears. The
 * overlay's own close button is hidden, and the button at the bottom closes the card through the
 * overlay's ref.
 */
import { useRef } from "react";
import { type ImageStyle, ScrollView, type StyleProp, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Image, type ImageSource } from "../../kit/Image";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { ShippingPreferencesCode } from "../../store/ShippingPreferencesCode";
import { StyleSheet } from "../../theme/StyleSheet";
import { amountOf } from "../../utils/amountOf";
import { isAmount } from "../../utils/isAmount";
import { present } from "../../utils/present";
import { ExtraPrice } from "../ExtraPrice";

export interface LearnMoreScreenProps extends ScreenProps {
  /**
   * A function, so the picture is looked up when the card is drawn and not when it is requested.
   */
  icon?: () => ImageSource;
  iconStyle?: StyleProp<ImageStyle>;
  title: string;
  /** Text with mark-up. */
  textContent?: string;
  /**
   * Plain text, one bullet point for each entry, shown below textContent.
   */
  messages?: readonly string[] | null;
  /** Of a shipping preference, what it adds to the order; then also its code. */
  price?: number;
  /**
   * Matters where the price is 0: it then decides whether the card says that the preference is
   * free.
   */
  code?: string;
  isVipPreference?: boolean;
}

/** A card that explains something small. */
export function LearnMoreScreen(props: LearnMoreScreenProps) {
  const { navigator, icon, iconStyle, title, textContent, messages, price, code } = props;
  const overlay = useRef<OverlayHandle>(null);
  // A price other than 0 is shown whatever the code. A price of 0 is shown as free, except for the
  // code DD, where the line is left out. So 15 with DD gives "+15", 0 with DD gives nothing, and 0
  // with another code gives the word for free.
  const hasPrice = isAmount(price) && (amountOf(price) !== 0 || code !== ShippingPreferencesCode.DD);
  // The card brings its own ScrollView, which is what scrollsItself tells the overlay. The
  // messages have no identifiers and may repeat, so their index is the key; that works as long as
  // the list does not change order while the card is open.
  return (
    <Overlay
      scrollsItself
      ref={overlay}
      navigator={navigator}
      hideCloseButton
      accessibilityLabel={title}
      contentContainerStyle={styles.card}
    >
      {() => (
        <>
          {icon ? <Image source={icon()} resizeMode="contain" style={[styles.icon, iconStyle]} /> : null}
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <ScrollView style={styles.body}>
            {textContent ? <HtmlView value={textContent} stylesheet={{ p: styles.text }} /> : null}
            {present(messages).map((message, index) => (
              <View key={index} style={styles.message}>
                <Text style={styles.messageText}>•</Text>
                <Text allowFontScaling style={[styles.messageText, styles.grow]}>
                  {message}
                </Text>
              </View>
            ))}
          </ScrollView>
          {hasPrice ? <ExtraPrice price={price} style={styles.price} /> : null}
          <PrimaryButton
            title={I18n.t("learn_more_close")}
            onPress={() => overlay.current?.close(true)}
            style={styles.button}
          />
        </>
      )}
    </Overlay>
  );
}

/**
 * The limit on the body's height, 70% of the screen, makes long text scroll inside it, while the
 * title, the price and the button stay outside the scrolling part.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: "$edgeSpacing",
    marginBottom: "$safeAreaBottomSpacing + $edgeSpacing",
    paddingHorizontal: 28,
    paddingVertical: 24,
    borderRadius: 16,
    // The sheet has its own at the top.
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
  },
  icon: { width: 48, height: 48 },
  title: { marginTop: 12, fontSize: 32, lineHeight: 40, fontWeight: "bold" },
  body: { maxHeight: "0.7 * $screenHeight", marginTop: 8 },
  text: { fontSize: 16, lineHeight: 24 },
  message: { flexDirection: "row", gap: 8, marginTop: 8 },
  messageText: { fontSize: 14, lineHeight: 20 },
  grow: { flex: 1 },
  price: { marginTop: 12, fontSize: 16 },
  button: { height: 48, marginTop: 20, borderRadius: 8 },
});
