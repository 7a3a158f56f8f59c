/*
 * Shows the wishes for the delivery and the note to the rider, both read from the cart in the
 * store. A changed wish is drawn at once from `pending` and sent through the store's action; the
 * store's values take over again when no request is left unanswered. The note is written on a
 * screen of its own, which hands the text back through `onSubmit`.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { DeliveryWishes } from "../../../../src/delivery/DeliveryWishes";
import { NoteRow } from "../../../../src/delivery/NoteRow";
import { I18n } from "../../../../src/i18n/I18n";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { InstantCartActions } from "../InstantCartActions";
import { Section } from "./Section";

/** What the rider should know, and do at the door. */
export function DeliverySection({ navigator }: { navigator: ScreenNavigator }) {
  const dispatch = useAppDispatch();
  const { deliveryPreferences, deliveryPreferencesModal, driverNotes } = useAppSelector(
    ({ instantCart }) => instantCart.cartData,
  );
  /** Presses that the server hasn't answered yet: the next one must not undo them. */
  const [pending, setPending] = useState<Readonly<Record<string, boolean>>>({});
  // A ref, as `onDone` must see the present count and not the one of the render that sent its
  // request.
  const underWay = useRef(0);
  // What was pressed wins over what the server last said: `pending` true over a stored false shows
  // as on. `disabled` only dims a wish and doesn't keep it from being chosen.
  const wishes = present(deliveryPreferences).map(({ code, name, icon, value = false, disabled }) => ({
    code,
    name,
    icon: icon ? { uri: icon } : undefined,
    value: pending[code] ?? value,
    isDimmed: disabled === true,
  }));

  const change = (wanted: Readonly<Record<string, unknown>>) => {
    // The whole set is sent, not just the wish that changed. Anything but a plain `true` counts as
    // off.
    const preferences = Object.fromEntries(
      Object.entries(wanted).map(([code, isOn]) => [code, isOn === true]),
    );
    setPending(preferences);
    underWay.current += 1;
    return new Promise<void>((resolve) => {
      const onDone = () => {
        underWay.current -= 1;
        // With two presses under way, the first answer leaves the count at 1 and `pending` stays.
        // Clearing it then would show the second wish as undone until its own answer.
        if (underWay.current === 0) setPending({});
        resolve();
      };
      dispatch(InstantCartActions.setDeliveryPreference({ deliveryPreferences: preferences }, onDone));
    });
  };
  const opener = oneAtATime(navigator);
  const explain = () =>
    void opener.showOverlay({
      screen: "zarn.InstantTooltipScreen",
      passProps: { modal: deliveryPreferencesModal },
    });
  const write = () =>
    void opener.showOverlay({
      screen: "zarn.InstantCartNoteScreen",
      passProps: {
        note: driverNotes,
        onSubmit: (note) => void dispatch(InstantCartActions.setDriverNote({ driverNotes: note })),
      },
    });
  // An empty object explains nothing, so it gets no link either.
  const isExplained = Object.keys(deliveryPreferencesModal ?? {}).length > 0;
  return (
    <Section
      isWide
      title={I18n.t("instant_delivery_instructions")}
      link={isExplained ? { text: I18n.t("instant_more_about_it"), onPress: explain } : undefined}
    >
      {wishes.length > 0 ? (
        <DeliveryWishes
          wishes={wishes}
          onChange={change}
          isBusy={false}
          chosenIcon={ThemeManager.icons.instantPillSelected()}
        />
      ) : null}
      <View style={styles.note}>
        <NoteRow
          title={I18n.t("instant_delivery_instructions_placeholder")}
          icon={ThemeManager.icons.foodNoteRider()}
          note={driverNotes}
          onPress={write}
        />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({ note: { marginTop: 8 } });
