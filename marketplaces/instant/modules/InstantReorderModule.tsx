/*
 * Shows products in a strip that folds away under a pressable header. Whether it is open is row
 * state, which starts from `isCart` and is flipped by the header. While closed, the header
 * previews a few pictures and the number of the rest. `InstantReorderItem` draws the tiles and
 * adapts `StripTile` to the cart, where a longer pause applies and the opened screens are given no
 * parent navigator.
 */
import { View } from "react-native";
import { ModuleWrapper } from "../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { useRowState } from "../../../src/cms/useRowState";
import { Collapsible } from "../../../src/kit/Collapsible";
import { Image } from "../../../src/kit/Image";
import { ImageCDN } from "../../../src/kit/ImageCDN";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import type { InstantHit } from "../catalog/InstantHit";
import type { InstantProducts } from "./InstantProductBoxModule";
import { ProductStrip } from "./ProductStrip";
import { StripTile, type StripTileProps } from "./StripTile";
import { useOwnImpression } from "./useOwnImpression";

/**
 * The pause and the props for the opened screens follow from `isCart`, and a reorder strip has no
 * tabs, so callers can set none of these.
 */
type InstantReorderItemProps = Omit<
  StripTileProps,
  "debounceTime" | "productProps" | "summaryProps" | "tabCode"
> & {
  /**
   * Taken out before the rest is spread, so `StripTile` does not receive it.
   */
  isCart?: boolean;
};

/** In the cart its screens open over the cart, which no product may cover. */
export function InstantReorderItem({ isCart, ...tile }: InstantReorderItemProps) {
  // Null concerns the opened screens alone; the tile still gets its real `navigator` through the
  // spread.
  const owner = { parentNavigator: isCart ? null : tile.navigator };
  // The pause reaches `useCartQuantity` as the time it waits over changes of quantity. Both kinds
  // of screen share one `owner`.
  return <StripTile {...tile} debounceTime={isCart ? 800 : 500} productProps={owner} summaryProps={owner} />;
}

/**
 * Five products show three pictures and "+2"; with three or fewer the count is left out.
 */
const PEEKS = 3;

/** What a closed strip holds. */
const Peeks = ({ products }: { products: readonly InstantHit[] }) => (
  <View style={styles.peeks} aria-hidden>
    {products.slice(0, PEEKS).map(({ sku, image_key }) => (
      <ImageCDN key={sku} imageKey={image_key} resizeMode="contain" style={styles.peek} />
    ))}
    {products.length > PEEKS ? <Text style={styles.more}>+{products.length - PEEKS}</Text> : null}
  </View>
);

/** What the customer has ordered before. In the cart it begins closed. */
export function InstantReorderModule(inputs: ModuleInputs) {
  const { item, navigator, canonicalUrl, parentContext, isCart } = inputs;
  const { products = [], numPerRow }: InstantProducts = item;
  // The third argument is just the starting value. Outside the cart `isCart` may be undefined,
  // which also starts the row open.
  const [isOpen, setIsOpen] = useRowState(item, "open", !isCart);
  useOwnImpression(inputs);
  // Comes after the hooks, so that a row whose products go away still calls the same ones.
  if (products.length === 0) return null;
  // The header is drawn by hand, hence `hideHeader`. The previews exist only while the strip is
  // closed, and the arrow turns half round when it opens.
  return (
    <ModuleWrapper item={item} navigator={navigator} canonicalUrl={canonicalUrl} hideHeader>
      <Touchable
        accessibilityLabel={undefined}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <Text style={styles.title}>{item.moduleHeader?.titleText}</Text>
        {isOpen ? null : <Peeks products={products} />}
        <Image
          source={ThemeManager.icons.instantArrowDown()}
          style={[styles.arrow, isOpen && styles.openArrow]}
        />
      </Touchable>
      <Collapsible isCollapsed={!isOpen}>
        <ProductStrip
          row={item}
          products={products}
          numPerRow={numPerRow}
          renderItem={({ item: product, index }) => (
            <InstantReorderItem
              item={product}
              index={index}
              navigator={navigator}
              numPerRow={numPerRow}
              parentContext={parentContext}
              widgetCode={item.widgetCode}
              isCart={isCart}
              showPrice
            />
          )}
        />
      </Collapsible>
    </ModuleWrapper>
  );
}

/**
 * The negative margin makes the round previews overlap: each is 32 wide but moves the row on by
 * 24, so three take 72 instead of 96.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44, paddingHorizontal: 16 },
  title: { flex: 1, fontSize: 16, fontWeight: "bold", color: "$instantCTAColor" },
  arrow: { width: 18, height: 18 },
  openArrow: { transform: [{ rotate: "180deg" }] },
  peeks: { flexDirection: "row", alignItems: "center" },
  peek: {
    width: 32,
    height: 32,
    marginStart: -8,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: "$instantProductBoxBorderGray",
    backgroundColor: "$instantLightGrayColor",
  },
  more: { marginStart: 4, fontSize: 13, fontWeight: "bold", color: "$instantCTAColor" },
});
