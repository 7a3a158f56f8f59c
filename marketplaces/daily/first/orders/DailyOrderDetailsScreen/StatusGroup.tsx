/*
 * Draws one status group of an order: a heading with a count, a link for what can be done at that
 * status, and a sideways strip of product pictures. The items carry a SKU and a quantity, so
 * pictures are looked up in the enricher by SKU. Short strips are laid out whole and longer ones
 * go through a list, with one shared function drawing the pictures for both. Presses are passed up
 * to the parent, which does the navigating.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { HorizontalScrollView } from "../../../../../src/kit/HorizontalScrollView";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { OrderStatusValues } from "../../../../../src/store/statuses";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { present } from "../../../../../src/utils/present";
import { ItemPicture } from "../../../cart/ItemPicture";
import { DailyOrderStatusPill } from "../../../DailyOrderStatusPill";
import type { DailyStatusGroup, SkuEnricher } from "../DailyOrderData";

interface Props {
  group: DailyStatusGroup;
  skuEnricher: SkuEnricher;
  /**
   * Decided by the parent, since it depends on the neighbouring groups, which this component can't
   * see.
   */
  hasLineAbove: boolean;
  onCancel: () => void;
  onViewShipments: () => void;
}

const { PROCESSING, SHIPPED, DELIVERED, CANCELLED } = OrderStatusValues;
/**
 * Sets the picture size, the list's size estimate and the height of the strip, so the three change
 * together.
 */
const SIZE = 72;
/** So many are drawn at once. */
const FEW = 6;

/** What of an order stands alike, and what can be done about it. */
export function StatusGroup(props: Props) {
  const { group, skuEnricher, hasLineAbove, onCancel, onViewShipments } = props;
  const { status, statusDisplay } = group;
  // The pill counts these entries, not pieces: two SKUs with quantities 2 and 3 show 2, while the
  // quantities appear on the pictures.
  const items = present(group.items);
  const isGone = status === CANCELLED;
  // A SKU may be missing from the enricher or be null there; the picture then gets an undefined
  // imageKey and is still drawn with its count. Cancelled items are faded.
  const draw = (item: (typeof items)[number]) => (
    <View style={isGone && styles.gone}>
      <ItemPicture item={{ imageKey: skuEnricher[item.sku]?.imageKey }} count={item.quantity} size={SIZE} />
    </View>
  );
  // Without both a status and its display text, an empty view with flex 1 fills the row, which
  // keeps a link at the far end. PROCESSING offers cancelling, SHIPPED and DELIVERED offer
  // shipments, and other statuses have no link. Six items still use the plain ScrollView; the
  // seventh switches to the list.
  return (
    <>
      {hasLineAbove ? <View style={styles.divider} /> : null}
      <View style={styles.row}>
        {status && statusDisplay ? (
          <>
            <View>
              <DailyOrderStatusPill
                count
                value={items.length}
                statusCode={status}
                fontSize={11}
                fontWeight="bold"
              />
            </View>
            <Text allowFontScaling style={styles.status}>
              {statusDisplay}
            </Text>
          </>
        ) : (
          <View style={styles.status} />
        )}
        {status === PROCESSING ? (
          <Touchable accessibilityLabel={undefined} onPress={onCancel} style={styles.link}>
            <Text style={styles.linkText}>{I18n.t("daily_cancel_items")}</Text>
          </Touchable>
        ) : null}
        {status === SHIPPED || status === DELIVERED ? (
          <Touchable accessibilityLabel={undefined} onPress={onViewShipments} style={styles.link}>
            <Text style={styles.linkText}>{I18n.t("daily_view_shipments")}</Text>
            <Image source={ThemeManager.icons.dailyArrowRightGreen()} style={styles.arrow} />
          </Touchable>
        ) : null}
      </View>
      {items.length > FEW ? (
        <HorizontalScrollView
          data={items}
          initialNumToRender={2}
          estimatedItemSize={SIZE}
          keyExtractor={({ sku }, index) => `${sku} ${index}`}
          renderItem={({ item }) => draw(item)}
          ItemSeparatorComponent={() => <View style={styles.gap} />}
          style={styles.strip}
          contentContainerStyle={styles.stripContent}
        />
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={[styles.stripContent, styles.few]}
        >
          {items.map((item, index) => (
            <View key={`${item.sku} ${index}`}>{draw(item)}</View>
          ))}
        </ScrollView>
      )}
    </>
  );
}

/**
 * The strip's negative margin cancels the side padding of the section around it, so pictures
 * scroll to the screen's edge, and stripContent puts the same padding back so that the first one
 * lines up with the heading. The gap in few and the width of gap are both 10, which spaces short
 * and long strips alike.
 */
const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: "$borderColor" },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  status: { flex: 1, fontSize: 14, fontWeight: "600" },
  link: { flexDirection: "row", alignItems: "center", gap: 4, minHeight: 32 },
  linkText: { fontSize: 13, fontWeight: "600", color: "$accentColor" },
  arrow: { width: 12, height: 12 },
  strip: { flexGrow: 0, height: SIZE, marginHorizontal: "-1 * $edgeSpacing" },
  stripContent: { paddingHorizontal: "$edgeSpacing" },
  few: { gap: 10 },
  gap: { width: 10 },
  gone: { opacity: 0.4 },
});
