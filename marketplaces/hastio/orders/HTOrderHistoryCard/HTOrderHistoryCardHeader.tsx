/*
 * Shows the store's logo and name, the time of the order and its status tag, in one row with two
 * targets for a press. A Touchable behind the row takes what falls beside the store, and the store
 * has its own, drawn later and so above it. The tag and the arrow take no touches, so a press on
 * them goes to the one behind. Both targets share goToStore when the header stands in the order's
 * details.
 */
import { View } from "react-native";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { CanFocus, Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTImage } from "../../kit/HTImage";
import { HTTag } from "../../kit/HTTag";
import { htNavigation } from "../../navigation/htNavigation";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { formatTo12Hours } from "../../utils/formatTo12Hours";
import type { HTOrderData } from "../HTOrderData";

interface HTOrderHistoryCardHeaderProps {
  order: HTOrderData;
  navigator: ScreenNavigator;
  /**
   * Adds the arrow after the tag. Without it the tag stands alone, and the presses work the same.
   */
  showNavIcon?: boolean;
  /** There all of it leads to the store, elsewhere the part beside the store leads to the order. */
  fromOrderDetails?: boolean;
}

/** Where it takes two lines, the time stays whole: "Dec 11 2026" and "at 04:09 PM". */
const timeOf = (createdAt: string) => formatTo12Hours(createdAt).replace(/ (?=\d\d:|\S+$)/g, "\u00a0");

/** At which store an order was placed, when, and how it stands. */
export function HTOrderHistoryCardHeader(props: HTOrderHistoryCardHeaderProps) {
  // With fromOrderDetails the Touchable behind leads to the store, since the order is already
  // open; otherwise it opens the order.
  const { order, navigator, showNavIcon, fromOrderDetails } = props;
  // The time goes through timeOf, which makes two kinds of space unbreakable: one before two
  // digits and a colon, and one before the last word. In "Dec 11 2026 at 04:09 PM" these are the
  // spaces before 04:09 and before PM. The one before "at" stays as it is, so the line can break
  // there.
  const { orderNr, storeInfo, createdAt, customerStatusCode } = order;
  // The empty object lets an order without storeInfo through: name, image and storeCode are then
  // undefined, and the row is still drawn.
  const { storeCode, name, image } = storeInfo ?? {};
  // Without a storeCode there is nowhere to go, and a press does nothing.
  const goToStore = () => storeCode && htNavigation(navigator).goToStore(storeCode);
  return (
    <View style={styles.row}>
      {/* For fingers alone: the store beside it and the card around it do the same, and have names. */}
      <CanFocus value={false}>
        <Touchable
          accessibilityLabel={undefined}
          aria-hidden
          onPress={() => (fromOrderDetails ? goToStore() : htNavigation(navigator).goToOrderDetails(orderNr))}
          style={fill}
        />
      </CanFocus>
      <Touchable accessibilityLabel={name} onPress={goToStore} style={styles.store}>
        <HTImage source={image} style={styles.logo} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.time}>{createdAt ? timeOf(createdAt) : ""}</Text>
        </View>
      </Touchable>
      <View pointerEvents="none" style={styles.status}>
        <HTTag type="order-status" status={customerStatusCode} />
        {showNavIcon ? <Image source={Icons.navRight()} style={styles.arrow} /> : null}
      </View>
    </View>
  );
}

/**
 * The store's width is an expression for the app's own StyleSheet to work out; React Native itself
 * doesn't know $screenWidth. What is taken off leaves room for the tag and the arrow. Within that
 * width the texts get what the logo leaves, and there a long name wraps into its two lines.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: HTSpacing.level8,
  },
  store: {
    flexDirection: "row",
    alignItems: "center",
    gap: HTSpacing.level4,
    flexShrink: 1,
    width: `$screenWidth - ${HTSpacing.level16 + HTSpacing.level15}`,
  },
  logo: {
    width: HTSpacing.level13,
    height: HTSpacing.level13,
    borderRadius: HTSpacing.level4,
    borderWidth: 1,
    borderColor: HTColors.backgroundCanvas,
  },
  texts: { flex: 1 },
  name: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.fontPrimary },
  time: { fontSize: HTFontSizes.level5, color: HTColors.fontSecondary },
  status: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level2 },
  arrow: { width: 14, height: 14 },
});
