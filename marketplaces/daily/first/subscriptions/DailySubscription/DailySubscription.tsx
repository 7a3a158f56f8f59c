/*
 * Draws the form that subscribes a product or changes an existing subscription: frequency, days
 * and quantity. The choices live in `useSubscriptionForm`, which starts from the stored
 * subscription; the cells and the ticker report to it and are drawn from it again. On submit the
 * form turns its choices into a request, and `useChange` runs that and receives the success
 * callback. A new and a changed subscription take the same service call and differ in the button's
 * title.
 */
import { type LayoutChangeEvent, View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { QuantitySelectorTicker } from "../../../../../src/kit/QuantitySelectorTicker";
import { Text } from "../../../../../src/kit/Text";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ChoiceCell } from "../../../ChoiceCell";
import { GroceryButton } from "../../../ScreenFooter";
import { useChange } from "../../../useChange";
import type { DailySubscriptionInfo, DailySubscriptionSkuData } from "../DailySubscriptionData";
import { DailySubscriptionService } from "../DailySubscriptionService";
import { DailySubscriptionUtil } from "../DailySubscriptionUtil";
import { DiscountBanner } from "../DiscountBanner";
import { Frequencies, type Frequency, useSubscriptionForm } from "./useSubscriptionForm";

export interface DailySubscriptionProps {
  sku: string;
  /**
   * Not shown anywhere in the form; it just travels with the request.
   */
  offerCode?: string;
  /**
   * An empty object means there is nothing to show yet, and the form is not drawn.
   */
  subscriptionInfo: DailySubscriptionInfo;
  onSubscriptionSuccess: (data?: DailySubscriptionSkuData) => void;
  /**
   * Reports the form's measured size to the parent. It is not called while the form is left out
   * for want of data.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
}

/**
 * Functions and not strings, so that the translation is looked up on drawing and not when the
 * module loads. The `Record` type makes the compiler ask for a name when a frequency is added.
 */
const frequencyNames: Record<Frequency, () => string> = {
  EVERY_WEEK: () => I18n.t("daily_weekly"),
  EVERY_TWO_WEEKS: () => I18n.t("daily_bi-weekly"),
  EVERY_MONTH: () => I18n.t("daily_monthly"),
};

/** Subscribes a product, or changes how it comes. */
export function DailySubscription(props: DailySubscriptionProps) {
  const { sku, offerCode, subscriptionInfo, onSubscriptionSuccess, onLayout } = props;
  // The limits go to the quantity ticker; `subData` serves to tell whether a subscription exists.
  const { quantityMin, quantityMax, subData, subDiscount } = subscriptionInfo;
  const form = useSubscriptionForm(subscriptionInfo);
  const { isChanging, change } = useChange();
  // Has to stay below the hooks: React needs the same hooks in the same order on each render, also
  // on those that draw nothing.
  if (Object.keys(subscriptionInfo).length === 0) return null;

  // Missing and empty `subData` both mean not subscribed, which gives the button the title for
  // adding instead of updating.
  const isSubscribed = Object.keys(subData ?? {}).length > 0;
  // The request is built inside the function handed to `change`, so it is made on submitting and
  // not on each render.
  const submit = () =>
    change(
      () => DailySubscriptionService.createSubscription(sku, form.toRequest(offerCode)),
      onSubscriptionSuccess,
    );
  return (
    <View onLayout={onLayout} style={styles.form}>
      <DiscountBanner subDiscount={subDiscount} />
      <View accessibilityRole="radiogroup" style={styles.row}>
        {(Object.keys(Frequencies) as Frequency[]).map((frequency) => {
          const isChosen = frequency === form.frequency;
          return (
            <ChoiceCell
              key={frequency}
              title={frequencyNames[frequency]()}
              isChosen={isChosen}
              onPress={() => form.setFrequency(frequency)}
              style={styles.frequency}
              titleStyle={[styles.text, isChosen && styles.chosen]}
            />
          );
        })}
      </View>
      <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
        {I18n.t("daily_select_days")}
      </Text>
      <View style={styles.days}>
        {DailySubscriptionUtil.getDays(form.frequency !== Frequencies.EVERY_MONTH).map(
          ({ id, name, icons }) => {
            // The ids belong to the kind of list shown, days of the week or of the month. Both
            // weekly frequencies share one list, and `setFrequency` sees to it that ids of one
            // kind are not left selected in the other.
            const isChosen = form.days.includes(id);
            return (
              <ChoiceCell
                key={id}
                title={name}
                icon={icons ? <Image source={isChosen ? icons.active : icons.default} /> : null}
                isChosen={isChosen}
                isMulti
                onPress={() => form.toggleDay(id)}
                style={styles.day}
                titleStyle={[styles.text, isChosen && styles.chosen]}
              />
            );
          },
        )}
      </View>
      <View style={styles.quantity}>
        <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
          {I18n.t("daily_select_quantity")}
        </Text>
        <QuantitySelectorTicker
          quantity={form.quantity}
          quantityMin={quantityMin}
          quantityMax={quantityMax}
          size={40}
          disabled={isChanging}
          onSelectQuantity={form.setQuantity}
        />
      </View>
      <GroceryButton
        title={I18n.t(isSubscribed ? "daily_update_subscription" : "daily_add_subscription")}
        disabled={form.days.length === 0}
        isLoading={isChanging}
        onPress={submit}
      />
    </View>
  );
}

/**
 * A basis of 22% puts four day cells in a row: four take 88% and leave room for three gaps of 8,
 * while five would need 110%. Growing then fills the row, so seven days stand as four and three
 * wider ones.
 */
const styles = StyleSheet.create({
  form: { gap: 14, paddingTop: 14 },
  row: { flexDirection: "row", gap: 8 },
  frequency: { flex: 1 },
  text: { fontSize: 12, lineHeight: 16 },
  chosen: { color: "$accentColor" },
  heading: { fontSize: 15, fontWeight: "bold" },
  days: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  day: { flexGrow: 1, flexBasis: "22%", paddingHorizontal: 2, paddingVertical: 6 },
  quantity: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
