/*
 * Draws a ribbon with an icon, a text that may hold markup and an arrow. Two switches work
 * independently: isInstant picks colours, icons and text style, while isListView changes the upper
 * start corner and leaves out the fold. Leaving isInstant out gives the dartex look.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { HtmlView } from "../HtmlView";
import { Image } from "../Image";
import type { DeliveryAlternative } from "../ProductBox/CatalogHit";

export interface FlyOutLabelProps {
  isInstant?: boolean;
  data: DeliveryAlternative;
  /** The tile lies beside its picture, not under it. */
  isListView?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Meant for the text that HtmlView draws: the ribbon has a fixed height of 28, which a second line
 * or enlarged letters would outgrow.
 */
const oneLine = { numberOfLines: 1, allowFontScaling: false };

/** A ribbon round the edge of a tile: how soon the product could come another way. */
export function FlyOutLabel({ isInstant, data, isListView, style }: FlyOutLabelProps) {
  const { icons } = ThemeManager;
  // Later entries in a style array win, so dartexRibbon replaces the red of ribbon, and listRibbon
  // squares one of its corners.
  return (
    <View style={[styles.place, style]}>
      {isListView ? null : <View style={[styles.fold, !isInstant && styles.dartexFold]} />}
      <View style={[styles.ribbon, isListView && styles.listRibbon, !isInstant && styles.dartexRibbon]}>
        <Image
          source={isInstant ? icons.boltWhiteIcon() : icons.dartexFlyoutIcon()}
          resizeMode="contain"
          style={isInstant ? styles.icon : styles.dartexIcon}
        />
        <HtmlView
          value={data.estimation_text}
          nodeComponentProps={oneLine}
          stylesheet={isInstant ? instantText : dartexText}
          style={styles.text}
        />
        <Image
          source={isInstant ? icons.arrowRightWhiteSmall() : icons.arrowRightBlack()}
          style={styles.arrow}
        />
      </View>
    </View>
  );
}

/**
 * Without "as const" the values would widen to string, which the style types refuse.
 */
const loud = { fontWeight: "bold", fontStyle: "italic", textTransform: "uppercase" } as const;
/**
 * The key is the HTML tag that the style applies to, not a name used in this component.
 */
const instantText = StyleSheet.create({ p: { ...loud, fontSize: 13, color: "$whiteColor" } });
const dartexText = StyleSheet.create({ p: { ...loud, fontSize: 14, color: "$charcoalGreyColor" } });

/**
 * With a tile padding of 8, place starts at -12, which is 4 beyond the tile's edge. The fold is 4
 * wide and fills just that strip: 7 high with its bottom at -3, it hangs 3 below the ribbon, which
 * covers its upper 4 because it is drawn later.
 */
const styles = StyleSheet.create({
  /** It reaches over the tile's start edge, whatever room the tile keeps inside. */
  place: { marginStart: "-$productBoxPadding - 4", marginEnd: 10 },
  ribbon: {
    flexDirection: "row",
    alignItems: "center",
    gap: 5,
    height: 28,
    paddingHorizontal: 10,
    borderRadius: 8,
    borderBottomStartRadius: 0,
    backgroundColor: "$instantDarkRedColor",
  },
  dartexRibbon: { backgroundColor: "$dartexYellowColor" },
  listRibbon: { borderTopStartRadius: 0 },
  fold: {
    position: "absolute",
    start: 0,
    bottom: -3,
    width: 4,
    height: 7,
    borderBottomStartRadius: 4,
    backgroundColor: "#7C1D26",
  },
  dartexFold: { backgroundColor: "#C9BE17" },
  icon: { width: 12, height: 14 },
  dartexIcon: { width: 16, height: 21 },
  text: { flex: 1 },
  arrow: { width: 7, height: 9 },
});
