/*
 * Draws one tile of the side bar and turns a press on it into a new search. The press first tells
 * the side bar to select the tile, then tracks the touch, then passes the search built by
 * searchFor to the owner, whose callback ends the loading state. Selection comes from the side bar
 * and not from the pill, so the tile reacts before the answer is there. Each tile also reports its
 * height, from which the side bar places its indicator. A tile is disabled while it loads or is
 * selected.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, Easing, type LayoutChangeEvent, View } from "react-native";
import { Analytics } from "../../../../src/analytics/Analytics";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import type { CatalogSearchQuery } from "../../../../src/catalog/CatalogPageData";
import { Image } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { useStillness } from "../../../../src/kit/useStillness";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { useIsHere } from "../../../../src/utils/useIsHere";
import type { InstantNavPill } from "../InstantListing";
import type { OnLoadDone } from "../InstantListingContent";
import { searchFor } from "./searchFor";

interface Props {
  navPill: InstantNavPill;
  search: CatalogSearchQuery;
  canonicalUrl?: string;
  isSelected: boolean;
  areMarksCurrent: boolean;
  onSelect: () => void;
  onHeight: (height: number) => void;
  onSearchChange: (search: CatalogSearchQuery, onDone: OnLoadDone) => void;
}

/**
 * In points; negative is upwards. It is also the lower end of the range from which the scale is
 * derived.
 */
const LIFT = -10;

/** A picture that rises out of its circle while its shelf is the selected one. */
function RisingPicture({ source, isSelected }: { source: string; isSelected: boolean }) {
  // Starts where the picture belongs, so a tile that is selected from the start is drawn raised
  // and doesn't rise on its first render.
  const lift = useRef(new Animated.Value(isSelected ? LIFT : 0)).current;
  const isStill = useStillness();
  useEffect(() => {
    const rise = Animated.timing(lift, {
      toValue: isSelected ? LIFT : 0,
      duration: isStill ? 0 : 350,
      easing: Easing.cubic,
      useNativeDriver: true,
    });
    rise.start();
    // A quick change of selection stops the running motion, and the next one goes on from wherever
    // the picture is then.
    return () => rise.stop();
  }, [lift, isSelected, isStill]);
  // Size follows height, so one value drives both: at 0 the scale is 1, at -5 it is 1.165, at -10
  // it is 1.33. An input range has to ascend, which is why LIFT comes first.
  const scale = lift.interpolate({ inputRange: [LIFT, 0], outputRange: [1.33, 1] });
  return (
    <View style={styles.clip}>
      <Animated.View style={[styles.rising, { transform: [{ translateY: lift }, { scale }] }]}>
        <Image source={source} resizeMode="contain" style={styles.picture} />
      </Animated.View>
    </View>
  );
}

/** The way to one of the shelves next door. */
export function InstantCategoryNav(props: Props) {
  const { navPill, search, canonicalUrl, isSelected, areMarksCurrent, onSelect, onHeight } = props;
  const { code, name, imageKey, imageKeyV2 } = navPill;
  // Only a tile without `imageKeyV2` shows a loader for this; one with a rising picture keeps the
  // picture and is merely disabled.
  const [isLoading, setLoading] = useState(false);
  const isHere = useIsHere();

  const onNavPillPress = () => {
    // The pill's own mark counts only while the marks are current. Otherwise it may belong to a
    // shelf that the customer has already left, and the press would be taken for leaving this one.
    const isMarked = areMarksCurrent && navPill.isSelected === true;
    onSelect();
    Analytics.trackTouch({ eventAction: "touch_nav_pill", eventLabel: isMarked ? "" : code });
    const event = { code, selected: !isMarked, value: code, curl: canonicalUrl };
    AnalyticsZAT.track("navpill_facet_clicked", event);
    setLoading(true);
    props.onSearchChange(searchFor(navPill, search, isMarked), () => {
      // The answer may come after the tile has gone, so its state is set only while it is here.
      if (isHere()) setLoading(false);
    });
  };
  // Rounded up to whole points, 88.3 to 89, because the side bar adds these heights up and
  // compares them with the ones it knows.
  const measure = ({ nativeEvent }: LayoutChangeEvent) => onHeight(Math.ceil(nativeEvent.layout.height));
  return (
    <Touchable
      accessibilityLabel={name}
      accessibilityRole="tab"
      aria-selected={isSelected}
      disabled={isLoading || isSelected}
      onPress={onNavPillPress}
      onLayout={measure}
      style={styles.tile}
    >
      <View
        style={[
          styles.circle,
          imageKeyV2 ? styles.ground : null,
          imageKeyV2 && isSelected ? styles.selectedGround : null,
        ]}
      >
        {imageKeyV2 ? (
          <RisingPicture source={imageKeyV2} isSelected={isSelected} />
        ) : isLoading ? (
          <Loader size={24} color={ThemeManager.colors.instantPrimaryColor()} />
        ) : (
          <Image
            source={imageKey || ThemeManager.images.instantDefaultCategory()}
            resizeMode="contain"
            style={styles.picture}
          />
        )}
      </View>
      <Text style={[styles.name, isSelected && styles.selectedName]}>{name}</Text>
    </Touchable>
  );
}

const CIRCLE = 48;
/**
 * At rest the picture sits (48 - 38) / 2 = 5 below the top of its circle; the 15 in `rising` makes
 * up for the clip starting 15 above it. Raised by 10 and scaled to about 50.5, its top is some 11
 * above the circle, still within the clip. A larger lift or scale needs a higher clip.
 */
const PICTURE = 38;

const styles = StyleSheet.create({
  tile: { alignItems: "center", gap: 4, paddingVertical: 8, paddingHorizontal: 6 },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: CIRCLE / 2,
    backgroundColor: "$whiteColor",
  },
  ground: { backgroundColor: "$borderColor" },
  selectedGround: { backgroundColor: "rgba(232, 68, 66, 0.40)" },
  // Its square top leaves room for the picture to rise beyond the circle.
  clip: {
    position: "absolute",
    top: -15,
    bottom: 0,
    width: CIRCLE,
    overflow: "hidden",
    borderBottomStartRadius: CIRCLE / 2,
    borderBottomEndRadius: CIRCLE / 2,
  },
  rising: { marginTop: 15 + (CIRCLE - PICTURE) / 2, alignItems: "center" },
  picture: { width: PICTURE, height: PICTURE },
  name: { fontSize: 11, lineHeight: 14, textAlign: "center" },
  selectedName: { fontWeight: "bold" },
});
