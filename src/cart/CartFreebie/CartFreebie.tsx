/*
 * Shows the gifts of a choice as a horizontal row of radios and asks the store to select the one
 * pressed. The selected gift comes from the cart data and not from local state, so a press changes
 * the mark only once new data arrives. The one piece of local state, isLoading, spans the time
 * from the dispatch to its callback; it drives the header's loading look and blocks further
 * presses. A locked choice keeps its gifts in place but lays a veil with the reason over them.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { CanFocus } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppDispatch } from "../../store/AppHooks";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { CartActions } from "../CartActions";
import type { FreebieChoice } from "../CartData";
import { FreebieHeader } from "../FreebieHeader";
import { SimpleProductBox } from "../SimpleProductBox";

export interface CartFreebieProps {
  /**
   * Nothing is rendered without it or when it holds no gifts.
   */
  cartFreebie?: FreebieChoice;
  navigator: ScreenNavigator;
}

/** Gifts of which the customer chooses one. */
export function CartFreebie({ cartFreebie, navigator }: CartFreebieProps) {
  const dispatch = useAppDispatch();
  const [isLoading, setLoading] = useState(false);
  // While lockedMessage is set, the gifts can't take focus and are hidden from screen readers. The
  // link then moves: the header gets none, and the veil offers it as its button instead, so it
  // isn't shown twice.
  const { title, linkUrl, lockedMessage, stockMessage, selectedOfferCode } = cartFreebie ?? {};
  const gifts = present(cartFreebie?.items);
  // This return has to stay below the hooks, because React needs the same hooks on every render,
  // whether or not there are gifts.
  if (gifts.length === 0) return null;

  const select = (offerCode = "") => {
    // With "a" selected, pressing "a" again does nothing and pressing "b" goes on. During a
    // running change every press is dropped, so two selections from this row can't overlap.
    if (isLoading || offerCode === selectedOfferCode) return;
    // Set before the dispatch: if the callback ran at once, setting it afterwards would leave the
    // row loading for good.
    setLoading(true);
    dispatch(CartActions.setSelectedFreebie(offerCode, () => setLoading(false)));
  };
  return (
    <View style={styles.band}>
      <FreebieHeader
        title={title}
        linkUrl={lockedMessage ? undefined : linkUrl}
        isLoading={isLoading}
        navigator={navigator}
      />
      <View>
        <CanFocus value={!lockedMessage}>
          <View aria-hidden={Boolean(lockedMessage)}>
            <ScrollView
              horizontal
              accessibilityRole="radiogroup"
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.gifts}
            >
              {gifts.map((gift, index) => {
                const isSelected = gift.offerCode === selectedOfferCode;
                // A single gift, too, has to be taken first.
                const isSettled = isSelected && gifts.length === 1;
                // One gift "a" with nothing selected is still drawn as a choice, 220 wide. Once
                // "a" is the selected code, it is settled, loses that fixed width and is shown as
                // a single item. With two or more gifts none is ever settled, so each keeps the
                // width.
                return (
                  <SimpleProductBox
                    key={gift.offerCode ?? index}
                    item={gift}
                    isSelected={isSelected}
                    isSingleItem={isSettled}
                    onSelectItem={() => select(gift.offerCode)}
                    style={[styles.gift, !isSettled && styles.choice]}
                  />
                );
              })}
            </ScrollView>
            {stockMessage ? <Text style={styles.stock}>{stockMessage}</Text> : null}
          </View>
        </CanFocus>
        {lockedMessage ? <Veil message={lockedMessage} linkUrl={linkUrl} navigator={navigator} /> : null}
      </View>
    </View>
  );
}

/** Over gifts that the cart is too small for. */
const Veil = ({
  message,
  linkUrl,
  navigator,
}: Pick<CartFreebieProps, "navigator"> & { message: string; linkUrl?: string }) => (
  <View style={styles.veil}>
    <Image source={ThemeManager.icons.locked()} style={styles.lock} />
    <Text style={styles.veilText}>{message}</Text>
    {linkUrl ? (
      <Button
        title={I18n.t("learn_more")}
        onPress={() =>
          void navigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured: linkUrl } })
        }
        textStyle={styles.veilLink}
      />
    ) : null}
  </View>
);

/**
 * The veil is 90 percent opaque, so the gifts stay faintly visible below it. The gifts get their
 * white background here because the band around them is coloured.
 */
const styles = StyleSheet.create({
  band: {
    marginTop: 10,
    paddingBottom: 13,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: "$lightGreenColor",
    backgroundColor: "$lightOrangeColor",
  },
  gifts: { gap: 10, paddingHorizontal: "$edgeSpacing" },
  gift: { backgroundColor: "$whiteColor" },
  choice: { width: 220 },
  stock: { marginTop: 10, paddingHorizontal: "$edgeSpacing", color: "$steelColor" },
  veil: {
    ...fill,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 60,
    backgroundColor: "rgba(85, 90, 104, 0.9)",
  },
  lock: { width: 22, height: 22, tintColor: "$whiteColor" },
  veilText: { marginTop: 5, fontWeight: "bold", textAlign: "center", color: "$whiteColor" },
  veilLink: { fontWeight: "bold", color: "$yellowColor" },
});
