/*
 * Shows a product with its groups of choices and the footer that puts it into the cart. The
 * selection lives here: it starts from the choices of the cart's line, changes when a
 * ModifierGroup reports a press, and is turned into a list of modifiers when the footer is
 * pressed. Quantity, sending and closing after success are left to useCustomizedLine. The
 * product's lock is completed on the way to the footer, so that the footer needn't know the looser
 * forms a lock may come in.
 */
import { useState } from "react";
import { type Animated, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { Text } from "../../../../src/kit/Text";
import { ZoomableSlides } from "../../../../src/product/Gallery/ZoomableSlides";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { hasMembers } from "../../../../src/utils/hasMembers";
import { present } from "../../../../src/utils/present";
import type { InstantLock } from "../../catalog/InstantHit";
import type { InstantProductDetails } from "../../catalog/InstantProductDetails";
import { BuyFooter } from "../../product/BuyFooter";
import { InstantPriceDiscounted } from "../../product/InstantPriceDiscounted";
import { choose, chosenOf, isComplete, modifiersIn, selectionOf } from "../modifierSelection";
import type { InstantCustomizationScreenProps } from "./InstantCustomizationScreen";
import { ModifierGroup } from "./ModifierGroup";
import { useCustomizedLine } from "./useCustomizedLine";

export interface CustomizedProductProps extends InstantCustomizationScreenProps {
  /**
   * Already loaded; the first selection is made from its groups.
   */
  product: InstantProductDetails;
  /** How far it is scrolled. */
  offset: Animated.Value;
  /**
   * Called when the cart has taken the product, and when the footer leads elsewhere.
   */
  close: () => void;
}

/** A lock may say so by no more than its button's text or an explanation. */
const isLocked = (lock: InstantLock) => lock.isLocked ?? Boolean(lock.ATCOverride || lock.modal?.title);

/** The explanation stands in for a banner that is missing. */
function bannerOf({ banner, modal }: InstantLock): InstantLock["banner"] {
  // A banner with content wins over the explanation. Without either, what came is returned as it
  // is. A modal titled "Members" with the ctaText "Join" gives a banner titled "Members" with the
  // label "Join".
  if (hasMembers(banner) || !modal?.title) return banner;
  return { title: modal.title, label: modal.ctaText };
}

/** The product with its lock as the footer reads it. */
function withLock(product: InstantProductDetails): InstantProductDetails {
  const lock = product.lockedProductDetails;
  // An explicit isLocked decides, even when it is false: { isLocked: false, ATCOverride: "Join" }
  // is open, while { ATCOverride: "Join" } alone is locked. An open product goes on unchanged.
  if (!lock || !isLocked(lock)) return product;
  // Copies on both levels, because the product belongs to the loaded data and must not be changed.
  return { ...product, lockedProductDetails: { ...lock, isLocked: true, banner: bannerOf(lock) } };
}

/** What there is to choose, and beneath it what puts it into the cart. */
export function CustomizedProduct(props: CustomizedProductProps) {
  const { navigator, product, offset, qtyInCart, modifiersInCart, close } = props;
  const groups = present(product.modifierGroups);
  // Worked out once, when the component mounts. Later renders keep what the customer has chosen,
  // even if the props change.
  const [selection, setSelection] = useState(() => selectionOf(groups, modifiersInCart ?? []));
  const { stepper, isCartFull, isLoading, addOrUpdateItemInCart } = useCustomizedLine(props);
  // Scrolling writes into the shared offset and not into state, so the header can fade without a
  // render here. A press builds on the latest selection, so that two quick ones don't lose a
  // choice. The footer's isReady follows from the groups and the selection at each render, and a
  // qtyInCart of 0 reads as adding, not updating.
  return (
    <>
      <ScrollView
        withContentTopOffset={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
        contentContainerStyle={styles.content}
      >
        <Text accessibilityRole="header" allowFontScaling style={styles.title}>
          {product.title}
        </Text>
        <ZoomableSlides imageKeys={product.imageKeys} />
        <View style={styles.facts}>
          <InstantPriceDiscounted
            offerPrice={product.offerPrice}
            strikedPrice={product.strikedPrice}
            offerPriceStyle={styles.price}
          />
          {product.sizeInfo ? <Text style={styles.size}>{product.sizeInfo}</Text> : null}
        </View>
        {groups.map((group) => (
          <ModifierGroup
            key={group.modifierGroup}
            group={group}
            chosen={chosenOf(selection, group)}
            onModifierPress={(code) => setSelection((latest) => choose(latest, group, code))}
          />
        ))}
      </ScrollView>
      <BuyFooter
        navigator={navigator}
        product={withLock(product)}
        title={I18n.t(qtyInCart ? "instant_update" : "instant_add")}
        stepper={stepper}
        isCartFull={isCartFull}
        isReady={isComplete(groups, selection)}
        isLoading={isLoading}
        onPress={() => addOrUpdateItemInCart(modifiersIn(groups, selection))}
        onLeave={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  title: {
    marginHorizontal: "$edgeSpacing",
    marginBottom: 16,
    fontSize: 22,
    lineHeight: 28,
    fontWeight: "bold",
    color: "$instantCTAColor",
  },
  facts: { gap: 4, padding: "$edgeSpacing" },
  size: { color: "$steelColor" },
  price: { fontSize: 20 },
});
