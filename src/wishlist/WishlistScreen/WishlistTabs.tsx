/*
 * Shows a tab for each wishlist, with its name, an icon for its access level and a listing of its
 * products. Listings are mounted lazily: a tab stays empty until it has been shown once, then
 * keeps its listing when the customer moves on. The parent owns the index, and what this component
 * doesn't use itself is passed through to each listing.
 */
import { type Ref, useRef } from "react";
import { Tabs, type TabsHandle } from "../../kit/Tabs";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { accessIcon, isPublic } from "../access";
import { WishlistListing, type WishlistListingProps } from "../WishlistListing";
import type { WishlistEntry } from "../WishlistService";

interface WishlistTabsProps extends Omit<WishlistListingProps, "wishlistCode" | "wishlistIndex"> {
  ref: Ref<TabsHandle>;
  lists: readonly WishlistEntry[];
  index: number;
  onTabChange: (index: number) => void;
}

export function WishlistTabs({ ref, lists, index, onTabChange, ...rest }: WishlistTabsProps) {
  // The index may outlive a list: with index 2 and two lists left, the last tab, 1, is shown.
  const shown = Math.min(index, lists.length - 1);
  /** A list asks for its products when its tab is first opened. */
  const opened = useRef(new Set<string>()).current;
  // Has to come before `views` is built, so that the current tab gets its listing in this very
  // render. Codes are kept instead of places, so an opened list stays opened when its place
  // changes.
  opened.add(lists[shown]?.wishlistCode ?? "");
  const { publicBlueIcon, privateBlueIcon } = ThemeManager.icons;
  return (
    <Tabs
      ref={ref}
      tabs={lists.map(({ wishlistName }) => wishlistName)}
      icons={lists.map((list, place) => {
        // The shown tab gets the blue variant of its icon. The icon functions are handed over
        // uncalled.
        if (place !== shown) return accessIcon(list);
        return isPublic(list) ? publicBlueIcon : privateBlueIcon;
      })}
      initialActiveTabIndex={shown}
      onTabChange={onTabChange}
      slideStyle={styles.slide}
      views={lists.map(({ wishlistCode, items }, place) =>
        opened.has(wishlistCode) ? (
          <WishlistListing
            // Another number of products is another list to load.
            key={`${wishlistCode}-${present(items).length}`}
            {...rest}
            wishlistCode={wishlistCode}
            wishlistIndex={place}
          />
        ) : null,
      )}
    />
  );
}

const styles = StyleSheet.create({ slide: { paddingVertical: 0 } });
