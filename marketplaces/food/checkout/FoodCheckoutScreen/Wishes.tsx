import { I18n } from "../../../../src/i18n/I18n";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { FoodCheckoutNote } from "../FoodCheckoutNote";
import { FoodDeliveryPreferences } from "../FoodDeliveryPreferences";
import { setDeliveryPreferenceRequest, setNoteRequest } from "../sessionChanges";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { Section } from "./Section";

/** What the rider and the restaurant should know. */
export function Wishes({ checkout }: CheckoutPartProps) {
  const { data = {}, requestState, restaurantData } = useCheckoutState(checkout);
  const { icons } = ThemeManager;
  const preferences = present(data.deliveryPreferences);
  return (
    <Section title={I18n.t("food_checkout_wishes")}>
      {preferences.length > 0 && (
        <FoodDeliveryPreferences
          preferences={preferences}
          onChange={(wanted) => setDeliveryPreferenceRequest(checkout, wanted)}
          requestState={requestState}
        />
      )}
      {data.deliveryType !== "self_pickup" && (
        <FoodCheckoutNote
          title={I18n.t("food_checkout_note_rider")}
          placeholder={I18n.t("food_checkout_note_rider_placeholder")}
          icon={icons.foodNoteRider()}
          navigator={checkout.opener}
          note={data.driverNotes}
          disclaimer={I18n.t("food_checkout_note_rider_disclaimer")}
          onSubmit={(driverNotes) => setNoteRequest(checkout, { driverNotes })}
        />
      )}
      <FoodCheckoutNote
        title={I18n.t("food_checkout_note_restaurant")}
        placeholder={I18n.t("food_checkout_note_restaurant_placeholder")}
        icon={icons.foodNoteRestaurant()}
        navigator={checkout.opener}
        note={data.notes}
        disclaimer={I18n.t("food_checkout_note_restaurant_disclaimer")}
        style={restaurantData.restaurant.externalLogisticsCode ? styles.apart : null}
        onSubmit={(notes) => setNoteRequest(checkout, { notes })}
      />
    </Section>
  );
}

const styles = StyleSheet.create({ apart: { marginTop: 12 } });
