/*
 * Shows two hearts side by side, one for a product outside the wishlists and one for a saved
 * product. Both read the store, so Example puts a made-up wishlist there after mounting, and the
 * second heart fills only once that action has been reduced.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { useAppDispatch } from "../../store/AppHooks";
import { WishlistActions } from "../../wishlist/WishlistActions";
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";
import { Favourite } from "./Favourite";

const saved = { offerCode: "oz00001v", skuConfig: "Z00001V", sku: "Z00001V" };
const others = { offerCode: "oz00020v", skuConfig: "Z00020V", sku: "Z00020V" };

function Example() {
  const dispatch = useAppDispatch();
  // Dispatching in an effect keeps the store change out of rendering.
  useEffect(() => {
    const wishlists = [{ wishlistCode: "w1", wishlistName: "Birthday", items: [saved] }];
    dispatch(WishlistActions.getWishlistSuccess({ wishlists }));
  }, [dispatch]);
  return (
    <View style={{ flexDirection: "row", gap: 24 }}>
      <Favourite {...others} navigator={galleryNavigator()} />
      <Favourite {...saved} navigator={galleryNavigator()} />
    </View>
  );
}

export default {
  title: "Favourite",
  states: [{ name: "Not saved, saved", render: () => <Example /> }],
} satisfies Story;
