/*
 * Draws the heart button, except in the daily marketplace, where it draws nothing. Whether the
 * heart is filled comes from the store, while the press and its loading state come from
 * useFavourite. A still icon is used until the first press; that mounts the animation, which takes
 * over once it reports that it is shown.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { HapticsView } from "../HapticsView";
import { Image } from "../Image";
import { Loader } from "../Loader";
import { Touchable } from "../Touchable";
import type { FavouriteProps } from "./FavouriteProps";
import { HeartAnimation } from "./HeartAnimation";
import { useFavourite } from "./useFavourite";

/** Saves a product to the customer's wishlists with one press, and takes it out with the next. */
export function Favourite(props: FavouriteProps) {
  // Heart is a component of its own, so its hooks don't run where nothing is drawn.
  return Marketplace.isDaily() ? null : <Heart {...props} />;
}

function Heart(props: FavouriteProps) {
  const { skuConfig, style, iconStyle, containerStyle } = props;
  // Selecting a boolean rather than the map's entry keeps this heart from being redrawn when only
  // other products change.
  const isHeld = useAppSelector(({ wishlist }) => Boolean(wishlist.wishlistItemsMap[skuConfig]));
  const { isLoading, press } = useFavourite(props);
  const [isPressed, setPressed] = useState(false);
  // The icon stays until onShown is called, so the frame isn't left empty while the animation gets
  // ready.
  const [isAnimated, setAnimated] = useState(false);
  const { icons, colors } = ThemeManager;
  return (
    <HapticsView disabled={isLoading}>
      <Touchable
        accessibilityLabel={I18n.t(isHeld ? "favourite_remove" : "favourite_add")}
        aria-busy={isLoading}
        onPress={() => {
          setPressed(true);
          press();
        }}
        style={style}
      >
        <View style={[styles.frame, containerStyle]}>
          {isAnimated ? null : (
            <Image source={isHeld ? icons.favouriteActive() : icons.favourite()} style={iconStyle} />
          )}
          {isPressed ? <HeartAnimation isHeld={isHeld} onShown={() => setAnimated(true)} /> : null}
          {isLoading ? <Loader size={20} color={colors.grayColor()} style={styles.loader} /> : null}
        </View>
      </Touchable>
    </HapticsView>
  );
}

const styles = StyleSheet.create({
  frame: { width: 30, height: 30, alignItems: "center", justifyContent: "center" },
  loader: { position: "absolute" },
});
