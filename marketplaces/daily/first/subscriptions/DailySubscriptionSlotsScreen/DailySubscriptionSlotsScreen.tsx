/*
 * Lets the customer pick a delivery time in a sheet and sends it to the server. Tapping a cell
 * only marks it in local state; the button below submits the marked one. After a successful change
 * the answer goes to the opener through `onUpdateSuccess`, and then the sheet closes. The slots
 * are loaded by the sheet itself, and an error view offers to load them again.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { readList } from "../../../../../src/api/readList";
import { useAPI } from "../../../../../src/api/useAPI";
import { I18n } from "../../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { Overlay, useSheet } from "../../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../../src/kit/PrimaryButton";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { leftToRight } from "../../../../../src/utils/leftToRight";
import { ChoiceCell } from "../../../ChoiceCell";
import { useChange } from "../../../useChange";
import type { DailySubscriptionsData } from "../DailySubscriptionData";
import { DailySubscriptionService } from "../DailySubscriptionService";
import { styles } from "./styles";

export interface DailySubscriptionSlotsScreenProps extends ScreenProps {
  /** The time that holds now. */
  selectedTimeCode?: string;
  /** Changes that day alone. */
  deliveryDate?: string;
  /** Changes all deliveries to come. */
  isPreference?: boolean;
  /** Gets the whole new view of the screen that opened this one. */
  onUpdateSuccess: (info?: DailySubscriptionsData) => void;
}

/**
 * Takes the list of slots out of the nested answer. If a level is absent, `readList` gets
 * undefined and nothing throws here.
 */
async function load() {
  const { data: body } = await DailySubscriptionService.getSubscriptionDeliverySlots();
  return { data: readList(body?.data?.deliverySlots) };
}

/** The time at which subscriptions come, on one day or always. */
export function DailySubscriptionSlotsScreen(props: DailySubscriptionSlotsScreenProps) {
  const { navigator, selectedTimeCode, deliveryDate, isPreference, onUpdateSuccess } = props;
  const [slots, state, message, , reload] = useAPI(load, undefined);
  // Starts with the time that holds now, so its cell is marked as soon as the list appears. The
  // prop is read on the first render only; later the taps decide.
  const [chosen, setChosen] = useState(selectedTimeCode);
  const { isChanging, change } = useChange();
  const { sheet, close } = useSheet();

  // Sends either the preference flag or the date, not both. With `isPreference` true the body is
  // the slot code and `isPreference: true`, and a `deliveryDate` given as well is left out;
  // otherwise the code goes with the date.
  const submit = (deliveryTimeSlotCode: string) =>
    change(
      () =>
        DailySubscriptionService.setSubscriptionDeliverySlot({
          deliveryTimeSlotCode,
          ...(isPreference ? { isPreference } : { deliveryDate }),
        }),
      (info) => {
        // The opener receives its new data first and the sheet closes after it. Both belong to the
        // success callback, so the sheet isn't closed before there is an answer.
        onUpdateSuccess(info);
        close();
      },
    );
  // True as long as there is nothing new to send, which disables the button. Opened with "A", it
  // turns false on choosing "B" and true again on going back to "A".
  const isSame = !chosen || chosen === selectedTimeCode;
  // A slot that doesn't say whether it is available counts as free; a full one stays in the list
  // with a note, but can't be pressed. During a request all cells are disabled, so the marked time
  // remains the one that was sent.
  return (
    <Overlay scrollsItself {...sheet} navigator={navigator} contentContainerStyle={styles.sheet}>
      {() => (
        <>
          <Text allowFontScaling accessibilityRole="header" style={styles.header}>
            {I18n.t("daily_sub_choose_slot")}
          </Text>
          <View style={styles.area}>
            <View style={styles.listPlace}>
              <FeedbackView
                state={state}
                offsetHeader="none"
                errorView={{ message, buttonAction: () => void reload() }}
              >
                {() => (
                  <ScrollView contentContainerStyle={styles.list} accessibilityRole="radiogroup">
                    {slots?.map(({ code = "", name = "", isAvailable = true }) => (
                      <ChoiceCell
                        key={code}
                        title={leftToRight(name)}
                        note={isAvailable ? undefined : I18n.t("daily_sub_slot_full")}
                        isChosen={code === chosen}
                        disabled={!isAvailable || isChanging}
                        onPress={() => setChosen(code)}
                        style={[styles.cell, !isAvailable && styles.full]}
                        titleStyle={[code === chosen && styles.chosenText, !isAvailable && styles.fullText]}
                      />
                    ))}
                  </ScrollView>
                )}
              </FeedbackView>
            </View>
            <PrimaryButton
              title={I18n.t("daily_sub_set_slot")}
              disabled={isSame}
              isLoading={isChanging}
              onPress={() => chosen && submit(chosen)}
              style={[styles.button, isSame && styles.disabled]}
              textStyle={styles.buttonText}
            />
          </View>
        </>
      )}
    </Overlay>
  );
}
