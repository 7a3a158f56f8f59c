/*
 * Lets the customer pick an instalment plan for the chosen card, or none. The choice is an id in
 * the store's paymentCard state, not local state; presses dispatch setEmiPlan or clearEmiPlan, and
 * the new id flows back through the selector. The header checkbox and the plan tiles share one
 * toggle function. A stored id that no longer matches a selectable plan is cleared by an effect.
 */
import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { PaymentCardActions } from "../PaymentCardActions";

/** A plan of the chosen card's bank. */
export interface EMIPlanData {
  /**
   * Compared strictly with the stored id, so 3 and "3" are different plans. It is also the React
   * key and must be unique in the list.
   */
  id: string | number;
  tenure?: string;
  installment?: string;
  fee?: string;
  /**
   * Stays visible but faded. Such a plan cannot be pressed, and it does not count as chosen even
   * when its id is stored.
   */
  isDisabled?: boolean;
  /**
   * Shown for the chosen plan only. Each text is its own React key, so a plan should not repeat
   * one.
   */
  terms?: readonly string[] | null;
}

export interface EMIPlansProps {
  plans?: readonly (EMIPlanData | null)[] | null;
}

/** Divides what a card pays, if the customer likes. */
export function EMIPlans({ plans }: EMIPlansProps) {
  const dispatch = useAppDispatch();
  // Null means that no plan is chosen.
  const chosenId = useAppSelector(({ paymentCard }) => paymentCard.emiPlanId);
  const offered = present(plans);
  // Found by id among the plans offered now, so a choice made for another list does not carry over
  // unless the id exists here too.
  const chosen = offered.find(({ id, isDisabled }) => id === chosenId && !isDisabled);
  // What the header checkbox selects when nothing is chosen; disabled plans are passed over.
  const first = offered.find(({ isDisabled }) => !isDisabled);
  // With "6" stored and only "3" and "12" offered, chosen is undefined and this is true. With null
  // stored there is nothing to clear and it is false.
  const isGone = chosenId !== null && !chosen;
  // An order takes the plan that is stored, whether the customer sees it or not.
  useEffect(() => {
    // Clearing sets off no loop: once the stored id is null, isGone is false and the effect does
    // nothing.
    if (isGone) dispatch(PaymentCardActions.clearEmiPlan());
  }, [dispatch, isGone]);
  // Has to follow the effect: with no selectable plan the box vanishes, yet the stale id must
  // still be cleared.
  if (!first) return null;

  // Pressing the chosen plan again clears it, unlike a usual radio button. The header passes the
  // chosen plan to clear it, or else the first selectable one to set it.
  const toggle = ({ id }: EMIPlanData) =>
    dispatch(id === chosenId ? PaymentCardActions.clearEmiPlan() : PaymentCardActions.setEmiPlan(id));
  const { icons } = ThemeManager;
  // Tiles compare plan with chosen by identity, which works because both come from the same
  // offered list.
  return (
    <View style={styles.box}>
      <Touchable
        accessibilityLabel={undefined}
        accessibilityRole="checkbox"
        aria-checked={Boolean(chosen)}
        onPress={() => toggle(chosen ?? first)}
        style={styles.header}
      >
        <Image source={(chosen ? icons.checkbox2Checked : icons.checkbox2Unchecked)()} style={styles.icon} />
        <Image source={icons.emi()} style={styles.icon} />
        <Text allowFontScaling style={styles.heading}>
          {I18n.t("emi_plans_title")}
        </Text>
      </Touchable>
      <ScrollView
        horizontal
        accessibilityRole="radiogroup"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.plans}
      >
        {offered.map((plan) => (
          <Touchable
            key={plan.id}
            accessibilityLabel={undefined}
            accessibilityRole="radio"
            aria-checked={plan === chosen}
            disabled={plan.isDisabled}
            onPress={() => toggle(plan)}
            style={[
              styles.plan,
              plan === chosen && styles.chosenPlan,
              plan.isDisabled && styles.disabledPlan,
            ]}
          >
            <Text allowFontScaling style={styles.heading}>
              {plan.installment}
            </Text>
            <Text allowFontScaling style={styles.note}>
              {plan.tenure}
            </Text>
            {plan.fee ? (
              <Text allowFontScaling style={styles.note}>
                {plan.fee}
              </Text>
            ) : null}
          </Touchable>
        ))}
      </ScrollView>
      {present(chosen?.terms).map((term) => (
        <View key={term} style={styles.term}>
          <Image source={icons.emiLegalInfo()} style={styles.termIcon} />
          <Text allowFontScaling style={[styles.note, styles.termText]}>
            {term}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * In a tile's style list the chosen border follows the plain one and so overrides its colour.
 */
const styles = StyleSheet.create({
  box: { gap: 8, paddingHorizontal: 12, paddingBottom: 12, borderTopWidth: 1, borderColor: "$borderColor" },
  header: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44 },
  icon: { width: 20, height: 20 },
  heading: { fontSize: 12, fontWeight: "bold" },
  plans: { gap: 8 },
  plan: {
    width: "$emiPlanWidth",
    gap: 2,
    padding: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$zarnGrey3",
  },
  chosenPlan: { borderColor: "$accentColor" },
  disabledPlan: { opacity: 0.4 },
  note: { fontSize: 12, lineHeight: 16, color: "$steelColor" },
  term: { flexDirection: "row", gap: 6 },
  termIcon: { width: 14, height: 14 },
  termText: { flex: 1 },
});
