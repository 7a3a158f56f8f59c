/*
 * Draws one delivery group of the cart as a card: a header, a sideways strip of item pictures, and
 * below it whatever the shop has to add. The group brings its items and an index, and by that
 * index the delivery slot is read from the store. The slot then feeds the two lower parts, the row
 * with timer and subtotal, which stands there under automatic checkout, and the message. A press
 * on a picture goes up to the parent with the item's key, while a press on the wish in the message
 * goes straight to the shipping preference hook.
 */
import { ScrollView, View } from "react-native";
import type { CartItemData } from "../../../../../src/cart/CartData";
import { I18n } from "../../../../../src/i18n/I18n";
import { HtmlView } from "../../../../../src/kit/HtmlView";
import { ImageCDN } from "../../../../../src/kit/ImageCDN";
import { OptimizedFlatList } from "../../../../../src/kit/OptimizedFlatList";
import { Price } from "../../../../../src/kit/Price";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { Marketplace } from "../../../../../src/marketplace/Marketplace";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { amountOf } from "../../../../../src/utils/amountOf";
import { DailyItemsGroupHeader } from "../../../DailyItemsGroupHeader";
import { GroupIcon } from "../../../DailyItemsGroupHeader/GroupIcon";
import { type DailyCartItemGroup, DailyUtil } from "../../../DailyUtil";
import { isAutoCheckout } from "../../../isAutoCheckout";
import type { DailyShippingPreference, DailySlotData } from "../../DailyCartData";
import { DailyTimer } from "../../slots/DailyTimer";
import { isActive, PreferenceControl, roleOf } from "../PreferenceControl";
import { useShippingPreference } from "../useShippingPreference";
import { styles } from "./styles";

interface Props {
  group: DailyCartItemGroup;
  navigator: ScreenNavigator;
  /** Gets the key of the item's line in the cart. */
  onItemPress?: (key: string) => void;
}

/** More of them are drawn as they come into view. */
const MOST_AT_ONCE = 6;

/** What is delivered together, at a glance. */
export function DailyItemsGroup({ group, navigator, onItemPress }: Props) {
  // The index is looked up anew whenever the store changes, so the card follows the slot without
  // new props. An index can lead to null or to nothing at all, which is why the slot is read with
  // care further down.
  const slot = useAppSelector(({ cart }) => cart.dailyDeliverySlotGroup?.[group.deliverySlotGroupIx]);
  const isAuto = useAppSelector(({ cart }) => isAutoCheckout(cart.dailyExperience));
  // This return has to stay below both selectors, because React needs the same hooks in the same
  // order on each render.
  if (!Marketplace.isDaily()) return null;
  const { items } = group;
  const keyOf = (item: CartItemData) => DailyUtil.getCartItemKey(item) ?? "";
  // The same function serves the list and the plain map, so both strips draw alike. It sets the
  // key itself, which the map needs. The list takes its keys from keyExtractor.
  const thumbnail = (item: CartItemData) => (
    <Thumbnail key={keyOf(item)} item={item} onPress={() => onItemPress?.(keyOf(item))} />
  );
  // The comparison is strict: with 6 items the plain ScrollView draws them all at once, with 7 the
  // list takes over.
  return (
    <View style={styles.card}>
      <DailyItemsGroupHeader group={group} navigator={navigator} />
      {items.length > MOST_AT_ONCE ? (
        <OptimizedFlatList
          horizontal
          data={items}
          initialItemWidth={62}
          showsHorizontalScrollIndicator={false}
          keyExtractor={keyOf}
          renderItem={({ item }) => thumbnail(item)}
          contentContainerStyle={styles.strip}
        />
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
          style={styles.stripPlace}
        >
          {items.map(thumbnail)}
        </ScrollView>
      )}
      {isAuto ? <AutoCheckoutRow slot={slot} count={group.count} /> : null}
      <GroupMessage message={slot?.deliverySlotMessage} />
    </View>
  );
}

function Thumbnail({ item, onPress }: { item: CartItemData; onPress: () => void }) {
  // The default steps in for an undefined quantity, so such a line reads "x1", and one with
  // quantity 2 reads "x2".
  const { imageKey, title, quantity = 1 } = item;
  return (
    <Touchable accessibilityLabel={title} onPress={onPress} style={styles.picture}>
      <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
      <Text style={styles.quantity}>x{quantity}</Text>
    </Touchable>
  );
}

/** How long the customer may still change the group, and what it costs. */
function AutoCheckoutRow({ slot, count }: { slot: DailySlotData | null | undefined; count: number }) {
  // A slot that is null or undefined becomes an empty object here, so both values are simply
  // undefined and the row can still be drawn with its timer text.
  const { deliverySlotExpires: expires, deliverySlotSubtotal: subtotal } = slot ?? {};
  // The expiry doubles as the timer's key: when the server moves it, React mounts a new timer
  // instead of keeping one that was started for the old time. The total appears for a subtotal
  // above zero.
  return (
    <View style={styles.auto}>
      <DailyTimer
        key={expires}
        deliverySlotExpires={expires}
        renderText={() => (
          <Text numberOfLines={2} style={styles.caption}>
            {I18n.t("daily_items_group_timer_text", { count })}
          </Text>
        )}
      />
      {amountOf(subtotal) > 0 ? (
        <View style={styles.total}>
          <Text style={styles.totalText}>{I18n.t("daily_items_group_total")}</Text>
          <Price price={subtotal} style={styles.price} currencyStyle={styles.currency} />
        </View>
      ) : null}
    </View>
  );
}

/** What the shop says about the group, perhaps with a wish that the customer can grant at once. */
function GroupMessage({ message: said }: { message: DailySlotData["deliverySlotMessage"] }) {
  // The hook comes before the early return, so that a message which arrives or goes away later
  // doesn't change the order of hooks.
  const setShippingPreference = useShippingPreference();
  // An empty object is truthy, so it takes the count of its keys to see that nothing was said.
  if (!said || Object.keys(said).length === 0) return null;
  const { icon, message, bgColor, shippingPreference } = said;
  // Each part stands for itself: without an icon, a colour or a wish, the text still shows. The
  // whole wish is handed to the setter, not just its code.
  return (
    <View style={[styles.message, bgColor ? { backgroundColor: bgColor } : null]}>
      {icon ? <GroupIcon icon={icon} size={20} /> : null}
      <HtmlView value={message} style={styles.grow} stylesheet={{ p: styles.messageText }} />
      {shippingPreference ? (
        <Wish preference={shippingPreference} onPress={() => setShippingPreference(shippingPreference)} />
      ) : null}
    </View>
  );
}

function Wish({ preference, onPress }: { preference: DailyShippingPreference; onPress: () => void }) {
  // A difference that comes to zero shows no price. The name isn't drawn here, but it labels the
  // control for screen readers, since the surrounding message is not part of what is pressed.
  const { name, priceDifference } = preference;
  return (
    <>
      {amountOf(priceDifference) ? (
        <Text style={styles.extra}>
          +<Price price={priceDifference} isCompact style={styles.extra} />
        </Text>
      ) : null}
      <Touchable
        accessibilityLabel={name}
        accessibilityRole={roleOf(preference)}
        aria-checked={isActive(preference)}
        onPress={onPress}
        style={styles.control}
      >
        <PreferenceControl preference={preference} />
      </Touchable>
    </>
  );
}
