/*
 * Draws the card with the delivery preferences and the notes for the rider and the restaurant.
 * What it shows is read from the basket in the checkout's state, and changes go out through
 * `setDeliveryPreferenceRequest` and `setNoteRequest`, so nothing is kept here.
 */
import { DeliveryWishes } from "../../../../src/delivery/DeliveryWishes";
import { NoteRow } from "../../../../src/delivery/NoteRow";
import { I18n } from "../../../../src/i18n/I18n";
import type { ImageSource } from "../../../../src/kit/Image";
import { RequestState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { setDeliveryPreferenceRequest, setNoteRequest } from "../sessionChanges";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { Section } from "./Section";

/**
 * `leavedoor` has a picture of its own only while it is on. Turned off it shares the plain home
 * icon with codes that aren't known here.
 */
function preferenceIcon(code: string, isOn: boolean) {
  const { icons } = ThemeManager;
  if (code === "leavedoor" && isOn) return icons.foodDeliveryPreferencesHomeActive();
  if (code === "dontring") {
    return isOn ? icons.foodDeliveryPreferencesBellActive() : icons.foodDeliveryPreferencesBell();
  }
  return icons.foodDeliveryPreferencesHome();
}

/** What the rider and the restaurant should know. */
export function Wishes({ checkout }: CheckoutPartProps) {
  // Before a basket has come `data` is `{}` and `deliveryType` undefined, so the rider's note is
  // shown: only an explicit `self_pickup` takes it away.
  const { data = {}, requestState, restaurantData } = useCheckoutState(checkout);
  const { foodNoteRider, foodNoteRestaurant } = ThemeManager.icons;
  const preferences = present(data.deliveryPreferences);

  // `to` picks the texts and `field` the basket's property. They have to be passed as a pair,
  // since the names differ: `rider` goes with `driverNotes`, `restaurant` with `notes`.
  const noteRow = (to: "rider" | "restaurant", icon: ImageSource, field: "driverNotes" | "notes") => {
    const title = I18n.t(`food_checkout_note_${to}`);
    const write = () =>
      void checkout.opener.showOverlay({
        screen: "zarn.FoodCheckoutNoteScreen",
        passProps: {
          title,
          placeholder: I18n.t(`food_checkout_note_${to}_placeholder`),
          disclaimer: I18n.t(`food_checkout_note_${to}_disclaimer`),
          note: data[field],
          // The computed key sends just the note that was edited: for the rider the change is `{
          // driverNotes: text }`, without the restaurant's note.
          onSubmit: (text) => setNoteRequest(checkout, { [field]: text }),
        },
      });
    // Used for its truthiness alone: a restaurant with an external logistics code gets a gap above
    // its note.
    const isApart = to === "restaurant" && restaurantData.restaurant.externalLogisticsCode;
    return (
      <NoteRow
        title={title}
        icon={icon}
        note={data[field]}
        onPress={write}
        style={isApart ? styles.apart : null}
      />
    );
  };
  return (
    <Section title={I18n.t("food_checkout_wishes")}>
      {preferences.length > 0 && (
        <DeliveryWishes
          wishes={preferences.map((wish) => ({
            ...wish,
            icon: preferenceIcon(wish.code, wish.value === true),
          }))}
          onChange={(wanted) => setDeliveryPreferenceRequest(checkout, wanted)}
          isBusy={requestState === RequestState.LOADING}
        />
      )}
      {data.deliveryType !== "self_pickup" && noteRow("rider", foodNoteRider(), "driverNotes")}
      {noteRow("restaurant", foodNoteRestaurant(), "notes")}
    </Section>
  );
}

const styles = StyleSheet.create({ apart: { marginTop: 12 } });
