/*
 * Shows a heart that adds a restaurant to the favourites or takes it out, for signed-in customers.
 * The store says what is a favourite; a press dispatches an action by outlet, plays the animation
 * at once and waits for the store to change. Until then `shouldRemove` holds what the next press
 * has to do, and it falls back in line with the store when the answer comes or fails.
 */
import { useEffect, useRef } from "react";
import { Platform, type StyleProp, View, type ViewStyle } from "react-native";
import { platform, type VectorAnimationHandle } from "../../../platform";
import { I18n } from "../../../src/i18n/I18n";
import { HapticsView } from "../../../src/kit/HapticsView";
import { Touchable } from "../../../src/kit/Touchable";
import { useAppDispatch, useAppSelector } from "../../../src/store/AppHooks";
import { CustomerState } from "../../../src/store/states";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { AndroidHapticsStyles } from "../../../src/utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../../src/utils/IOSHapticsStyles";
import { useLatest } from "../../../src/utils/useLatest";
import { FoodAnalytics } from "../FoodAnalytics";
import { FoodFavoritesActions } from "../FoodFavoritesActions";

export interface FoodFavoriteProps {
  /** Favourites are kept by restaurant and changed by outlet. */
  restaurantCode?: string;
  outletCode: string;
  /** What the restaurant's record says, for one that comes without a `restaurantCode`. */
  isFavorite?: boolean;
  /** Of the disc that holds the heart. */
  size?: number;
  hitSlop?: number;
  black?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The heart of a restaurant. Guests have no favourites and see none. */
export function FoodFavorite(props: FoodFavoriteProps) {
  // The check sits outside `Heart`, so that its hooks and refs exist only while the customer is
  // signed in.
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  return isSignedIn ? <Heart {...props} /> : null;
}

function Heart({
  restaurantCode = "",
  outletCode,
  isFavorite: wasFavorite = false,
  size = 26,
  hitSlop = 0,
  black = false,
  style,
}: FoodFavoriteProps) {
  const dispatch = useAppDispatch();
  // With a restaurant code the store alone decides, and a missing entry means no favourite.
  // Without one, a change made by a tap comes before the record. `??` matters here: a removed
  // outlet is stored as false, and that has to win over a `wasFavorite` of true.
  const isFavorite = useAppSelector(({ foodFavorites }) =>
    restaurantCode
      ? Boolean(foodFavorites.restaurantCodes[restaurantCode])
      : (foodFavorites.changedOutlets?.[outletCode] ?? wasFavorite),
  );
  const animation = useRef<VectorAnimationHandle>(null);
  // The next press is worked out from the one before, whose answer may not be there yet.
  const shouldRemove = useRef(isFavorite);
  const held = useLatest(isFavorite);
  useEffect(() => {
    shouldRemove.current = isFavorite;
  }, [isFavorite]);

  // Example from no favourite: the first press adds, plays the animation and sets `shouldRemove`
  // to true. A second press before the answer removes, resets the animation and sets it back to
  // false.
  const press = () => {
    const { addFavorite, removeFavorite } = FoodFavoritesActions;
    const change = shouldRemove.current ? removeFavorite : addFavorite;
    // Tracked before the flip below, while `shouldRemove` still speaks of this press.
    FoodAnalytics.trackFavorite(!shouldRemove.current, { outletCode, restaurantCode });
    dispatch(
      change(outletCode, () => {
        // On failure the heart goes back to its first frame, and the next press starts from what
        // the store says now, not from what it said when this press was made.
        animation.current?.reset();
        shouldRemove.current = held.current;
      }),
    );
    // A second press before the answer leads back to what the first frame shows.
    if (shouldRemove.current === isFavorite) animation.current?.play();
    else animation.current?.reset();
    shouldRemove.current = !shouldRemove.current;
  };

  const { VectorAnimation } = platform.views;
  // The animation is drawn at twice the disc's size, 52 in a disc of 26. It is keyed by
  // `isFavorite`, so a change in the store mounts a new one at its first frame.
  const disc = { width: size, height: size, borderRadius: size / 2 };
  return (
    <HapticsView
      hapticsStyle={Platform.OS === "ios" ? IOSHapticsStyles.IMPACT_LIGHT : AndroidHapticsStyles.CONFIRM}
      style={style}
    >
      <Touchable
        accessibilityLabel={I18n.t(isFavorite ? "food_favorite_remove" : "food_favorite_add")}
        onPress={press}
        style={{ padding: hitSlop }}
      >
        <View style={[styles.disc, disc]}>
          <VectorAnimation
            key={String(isFavorite)}
            ref={animation}
            source={ThemeManager.icons.foodFavoriteAnimation(isFavorite, black)}
            loop={false}
            style={{ width: 2 * size, height: 2 * size }}
          />
        </View>
      </Touchable>
    </HapticsView>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: "center", justifyContent: "center", backgroundColor: "$whiteColor" },
});
