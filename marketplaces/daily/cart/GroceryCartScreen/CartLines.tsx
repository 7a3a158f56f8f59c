/*
 * Builds the scrolling body of the cart as one list of three sections: a head with the count and
 * messages, the product lines, and a foot with the parent's children. Items, count and messages
 * come from the store, while the parent steers the rest through props. While `isCovered` holds, an
 * invisible layer over the list catches presses and closes the keyboard.
 */
import { type ReactNode, useEffect, useMemo, useRef } from "react";
import { Keyboard, Pressable, View } from "react-native";
import { getItemUniqueIdentifier } from "../../../../src/basket/getItemUniqueIdentifier";
import { I18n } from "../../../../src/i18n/I18n";
import { CompoundFlatList, type CompoundFlatListHandle, section } from "../../../../src/kit/CompoundFlatList";
import { Text } from "../../../../src/kit/Text";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { useSameEntries } from "../../../../src/utils/useSameEntries";
import type { GroceryCartItem } from "../../GroceryCartData";
import { CartMessage } from "../CartMessage";
import { CartLine } from "./CartLine";

interface Props {
  /** Of the cart's loads: each shows the messages again. */
  round: number;
  /** While a coupon is typed, a press beside it only puts the keyboard away. */
  isCovered: boolean;
  /** Scrolls with the lines, below them. */
  children?: ReactNode;
  /** What the end of the page has to say, and is to be seen at once. */
  news?: string;
}

/** What is in the cart, with what the shop has to say about it. */
export function CartLines({ round, isCovered, children, news }: Props) {
  const list = useRef<CompoundFlatListHandle>(null);
  // Runs when `news` changes, and scrolls only for a non-empty text. The same text twice in a row,
  // without being cleared between, doesn't scroll again.
  useEffect(() => {
    if (news) list.current?.scrollToEnd();
  }, [news]);
  // The memo below depends on this list alone, so `lines` keeps its identity for as long as the
  // list does.
  const items = useSameEntries(useAppSelector(({ groceryCart }) => groceryCart.cartData.items));
  const lines = useMemo(
    () =>
      section<GroceryCartItem>({
        data: items,
        // The key takes three fields because one product can fill two rows, for example "milk"
        // bought and "milk" as a gift. With the code alone their keys would collide.
        keyExtractor: ({ pskuCode, expiryLevel, freebieText }) =>
          getItemUniqueIdentifier(pskuCode, expiryLevel, freebieText),
        renderItem: (item) => <CartLine item={item} />,
      }),
    [items],
  );
  return (
    <View style={styles.lines}>
      <CompoundFlatList
        ref={list}
        offsetHeader="none"
        compoundData={[
          section({ keyExtractor: () => "head", renderItem: () => <Head round={round} /> }),
          lines,
          section({
            // A constant key lets React match this row from one render to the next while the lines
            // above it come and go.
            keyExtractor: () => "foot",
            renderItem: () => (children ? <View style={styles.foot}>{children}</View> : null),
          }),
        ]}
      />
      {isCovered ? <Pressable aria-hidden tabIndex={-1} onPress={Keyboard.dismiss} style={fill} /> : null}
    </View>
  );
}

/**
 * Each message has the round in its `key`, so going from round 1 to 2 mounts new messages that
 * start open again. The prefixes keep the keys of the two siblings apart.
 */
function Head({ round }: Pick<Props, "round">) {
  // Read from the cart data and not from the number of rows, which can differ: 2 bought and 1 free
  // of the same product are two rows but a count of 3.
  const count = useAppSelector(({ groceryCart }) => groceryCart.cartData.count);
  const message = useAppSelector(({ groceryCart }) => groceryCart.cartData.message);
  const freebieMessage = useAppSelector(({ groceryCart }) => groceryCart.cartData.freebieMessage);
  const { groceryCartPriceAdjustment, groceryFreebieIcon } = ThemeManager.icons;
  return (
    <View style={styles.head}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("grocery_cart_count", { count })}
      </Text>
      <CartMessage key={`message ${round}`} text={message} icon={groceryCartPriceAdjustment()} />
      <CartMessage key={`freebie ${round}`} text={freebieMessage} icon={groceryFreebieIcon()} isFreebie />
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { flex: 1 },
  foot: { paddingVertical: 12 },
  head: { paddingHorizontal: "$edgeSpacing", paddingTop: 14, paddingBottom: 4 },
  title: { fontSize: 18, fontWeight: "bold" },
});
