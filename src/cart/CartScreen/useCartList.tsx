/*
 * Prepares what the empty and the filled cart have in common: list props, header, cart lines,
 * saved lines and a function that yields the server's modules for a position. The caller spreads
 * the list props and decides on the order. The list's ref is among those props, and scrolling to
 * the top works through it, so a list rendered without them would not respond.
 */
import { useEffect, useRef } from "react";
import { useModulesAt } from "../../cms/useModulesAt";
import { useVisibility } from "../../cms/useVisibility";
import type { CompoundFlatListHandle, CompoundFlatListProps } from "../../kit/CompoundFlatList";
import { EventEmitter } from "../../links/EventEmitter";
import { useAppSelector } from "../../store/AppHooks";
import { present } from "../../utils/present";
import { useSame } from "../../utils/useSame";
import { useSameEntries } from "../../utils/useSameEntries";
import type { CartBodyProps } from "./CartBody";
import { CartHeader } from "./CartHeader";
import { lineSection, savedSections, single } from "./lineSections";
import { styles } from "./styles";

/** The list that the cart is shown in, empty or not: its lines, and the modules that the server puts between them. */
export function useCartList(props: CartBodyProps) {
  const { navigator, isActiveScreen } = props;
  const list = useRef<CompoundFlatListHandle>(null);
  useEffect(() => {
    const subscription = EventEmitter.onScrollToTop(() => {
      // The event isn't addressed to one screen, so a cart that is mounted but out of sight has to
      // ignore it.
      if (navigator.screenIsCurrentlyVisible()) {
        list.current?.flatListRef?.scrollToOffset({ offset: 0, animated: true });
      }
    });
    // Without the removal each new navigator, and each unmount, would leave a listener behind.
    return () => subscription.remove();
  }, [navigator]);

  const { handler, referenceOf } = useVisibility();
  const cart = useAppSelector((state) => state.cart);
  const customerStatus = useAppSelector(({ customer }) => customer.status);
  const currencyCode = useAppSelector(({ settings }) => settings.country.currencyCode);
  const items = useSameEntries(present(cart.items));
  const savedItems = useSameEntries(present(cart.savedCartItems));
  const cartData = useSame({ items, currencyCode });
  // The modules share referenceOf with the caller's own rows. A count of 0, or none yet, makes the
  // address "/cart-empty".
  const modulesAt = useModulesAt(cart.cms, {
    referenceOf,
    navigator,
    canonicalUrl: cart.count ? "/cart" : "/cart-empty",
    isActiveScreen,
    isCart: true,
    cartData,
  });
  // Common to both kinds of line. What differs is the items and isSavedCart, which also goes into
  // the row key: an offer A1 in both lists has the keys "line A1" and "saved A1".
  const line = { navigator, customerStatus };

  return {
    items,
    referenceOf,
    listProps: {
      ref: list,
      offsetHeader: "statusbar",
      isKeyboardAware: true,
      keyboardShouldPersistTaps: "handled",
      // Lines keep what is under way about them.
      disableVirtualization: true,
      viewabilityConfigCallbackPairs: handler.viewabilityConfigCallbackPairs,
      contentContainerStyle: styles.content,
    } satisfies Partial<CompoundFlatListProps>,
    header: single("header", () => <CartHeader {...props} />),
    lines: lineSection({ ...line, items, isSavedCart: false }),
    savedLines: savedSections({ ...line, items: savedItems }),
    modulesAt,
  };
}
