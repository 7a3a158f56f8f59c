/*
 * Lets the customer choose between delivery and pickup, and a time where the restaurant offers
 * any. What is selected comes from the restaurant's data, not from state kept here: a tap goes to
 * the page through changeDeliveryType or showScheduleDelivery, and the choice shows once new data
 * is passed in.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Tooltip, TooltipArrow } from "../../../../src/kit/Tooltip";
import { Touchable } from "../../../../src/kit/Touchable";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodDeliveryType } from "../../FoodCheckoutSessionData";
import { FoodDateUtil } from "../../FoodDateUtil";
import type { FoodRestaurantData } from "../../FoodRestaurantData";
import { changeDeliveryType, showScheduleDelivery } from "../orderingMode";
import type { RestaurantPage } from "../RestaurantPage";
import { FoodDeliveryTypeBtn } from "./FoodDeliveryTypeBtn";

interface DeliveryOptionsProps {
  /**
   * Its state is read at the moment of a tap, so the check for loading sees the current state and
   * not the one of the last rendering.
   */
  page: RestaurantPage;
  restaurant: FoodRestaurantData;
}

/**
 * One row with two faces: an offer to pick a time, or the time already picked with a word to
 * change it. Pressing either opens the same choice.
 */
function SchedulingRow({ page, restaurant }: DeliveryOptionsProps) {
  // The defaults let a restaurant without scheduling data pass through as one without slots.
  const { scheduleAt, schedulingInfo = {} } = restaurant;
  const { slots = {}, slotSize, selectorTitle, selectorSubtitle } = schedulingInfo;
  // Without slots there is nothing to choose, so the row goes even if scheduleAt is set.
  if (Object.keys(slots).length === 0) return null;
  const { icons } = ThemeManager;
  // Used as a component, unlike the arrow below, whose function is called to give an image source.
  const Icon = scheduleAt ? icons.foodCheckGreenCircle : icons.foodCalendarUtensils;
  return (
    <Touchable accessibilityLabel={undefined} onPress={() => showScheduleDelivery(page)} style={styles.row}>
      <Icon />
      <View style={styles.texts}>
        <Text style={styles.title}>
          {scheduleAt ? I18n.t("food_delivery_scheduled") : selectorTitle || I18n.t("food_schedule_delivery")}
        </Text>
        <Text style={styles.subtitle}>
          {scheduleAt ? FoodDateUtil.formatShortDate(scheduleAt, true, slotSize) : selectorSubtitle}
        </Text>
      </View>
      {scheduleAt ? (
        <Text style={styles.change}>{I18n.t("change")}</Text>
      ) : (
        <Image source={icons.foodArrowPink()} style={styles.arrow} />
      )}
    </Touchable>
  );
}

/** How and when the food is wanted. */
export function DeliveryOptions({ page, restaurant }: DeliveryOptionsProps) {
  // A restaurant that names no type is shown as delivering, with the tooltip about pickup.
  const { deliveryType = "default" } = restaurant;
  const { icons } = ThemeManager;
  // The order here is the order on the screen. The list is built at each rendering, so its texts
  // and icons follow the current language and theme.
  const choices: readonly {
    type: FoodDeliveryType;
    icon: ReturnType<typeof icons.foodNoteRider>;
    text: string;
  }[] = [
    { type: "default", icon: icons.foodNoteRider(), text: I18n.t("food_delivery") },
    { type: "self_pickup", icon: icons.foodNoteRestaurant(), text: I18n.t("food_pickup") },
  ];
  // The tooltip is there while delivery is selected, as it tells of the other choice. It hangs at
  // the end side, which is the left in Arabic; its arrow is named by physical sides and has to be
  // switched by hand.
  return (
    <View style={styles.options}>
      <View accessibilityRole="radiogroup" style={styles.types}>
        {choices.map(({ type, icon, text }) => (
          <FoodDeliveryTypeBtn
            key={type}
            icon={icon}
            text={text}
            selected={deliveryType === type}
            onPress={() => {
              // A second tap asks for what is on its way.
              if (page.state.screenState !== ScreenState.LOADING) void changeDeliveryType(page, type);
            }}
          />
        ))}
        {deliveryType === "default" ? (
          <Tooltip name="FoodPickup" style={styles.tooltip}>
            <TooltipArrow position={I18n.isRTL() ? "bottomLeft" : "bottomRight"} />
            <Text style={styles.tooltipText}>{I18n.t("food_pickup_tooltip")}</Text>
          </Tooltip>
        ) : null}
      </View>
      <SchedulingRow page={page} restaurant={restaurant} />
    </View>
  );
}

/**
 * The radius of 19 is half the height of the group: buttons of 32 and a padding of 3 above and
 * below make 38. The tooltip's bottom of 100% sets it wholly above that group.
 */
const styles = StyleSheet.create({
  // The tooltip lies over the facts before it, where there is nothing to press.
  options: { zIndex: 1, paddingHorizontal: "$edgeSpacing", paddingBottom: 6, gap: 12 },
  types: {
    flexDirection: "row",
    alignSelf: "flex-start",
    padding: 3,
    borderRadius: 19,
    backgroundColor: "$foodLightGray",
  },
  tooltip: { position: "absolute", bottom: "100%", end: 0, width: 200, marginBottom: 8 },
  tooltipText: { fontSize: 13, color: "$whiteColor" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    padding: 12,
    borderWidth: 1,
    borderColor: "$foodBrightGray",
    borderRadius: 12,
  },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 14, fontWeight: "bold", color: "$foodChineseBlack" },
  subtitle: { fontSize: 13, color: "$foodSlateGray" },
  change: { fontSize: 13, fontWeight: "600", color: "$accentColor" },
  arrow: { width: 12, height: 12 },
});
