/*
 * Shows the tips on offer as chips, a field for the customer's own amount and a row to keep the
 * tip for later orders. `useTip` holds the state and sends the amounts; the controls here only
 * call into it and draw what it returns. An amount that was typed but not submitted can be sent
 * from outside through the ref, so a parent calls `settle` before it relies on the cart's total.
 */
import { type Ref, useImperativeHandle } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { ChoiceChips } from "../../../../src/kit/ChoiceChips";
import { Image } from "../../../../src/kit/Image";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { Text } from "../../../../src/kit/Text";
import { TextInput } from "../../../../src/kit/TextInput";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { hasMembers } from "../../../../src/utils/hasMembers";
import { present } from "../../../../src/utils/present";
import { Section } from "./Section";
import { useTip } from "./useTip";

/**
 * `settle` doesn't wait for the server: when it returns true, a request has at most been started.
 */
export interface TipHandle {
  /** Sends an amount that was typed and not handed in. Says whether there was any: then the total isn't known yet. */
  settle: () => boolean;
}

interface Props {
  ref?: Ref<TipHandle>;
  navigator: ScreenNavigator;
  /** Counts the loads of the cart. */
  loads: number;
}

/** Thanks the rider. */
export function TipSection({ ref, navigator, loads }: Props) {
  const { driverTipTitle, driverTipOptions, currencyText } = useAppSelector(
    ({ instantCart }) => instantCart.cartData,
  );
  // A new value of `loads` makes the hook take the tip from the cart again, in place of what was
  // typed.
  const tip = useTip(loads);
  const { details, isBlocked, isOutside, isSending } = tip;
  // The picture alone isn't enough for a link: with an empty `tipModal` the overlay would have
  // nothing to tell.
  const picture = hasMembers(details.tipModal) ? details.showModalIcon : undefined;
  // There is no dependency list, so the handle is renewed with each render and `settle` works with
  // the latest amount. An empty list would tie it to the first render.
  useImperativeHandle(ref, () => ({
    settle() {
      // `submit` sends nothing for an amount out of bounds. `isOpen` is this render's value, so it
      // is still true afterwards and the caller learns that the tip isn't settled.
      if (tip.isOpen) void tip.submit();
      return tip.isOpen;
    },
  }));
  // This has to stay below the hooks: React needs the same ones in each render, and the title can
  // come or go with another cart.
  if (!driverTipTitle) return null;
  const options = present(driverTipOptions);
  // Undefined while nothing is chosen, which also hides the row for keeping the tip. The custom
  // option counts as chosen from its press, before there is an amount.
  const chosen = options.find(tip.isChosen);
  const explain = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.InstantDriverTipDetailsScreen",
      passProps: { driverTipDetails: details },
    });
  // Type and amount together make a chip's key, so a custom option of 0 and a fixed one of 0 stay
  // apart. The field takes four characters, so 1000 can be typed and is answered by the message
  // about the bounds instead of being cut to 100. The keyboard's own key submits even while the
  // button is disabled, which is why `submit` checks the bounds itself. The row for keeping is
  // disabled over an empty field, as the empty text would be sent as 0.
  return (
    <Section
      isWide
      title={driverTipTitle}
      link={picture ? { text: I18n.t("instant_more_about_it"), picture, onPress: explain } : undefined}
    >
      <ChoiceChips
        accessibilityLabel={driverTipTitle}
        choices={options}
        keyOf={({ type, amount }) => `${type} ${amount}`}
        chosen={chosen}
        onChoose={tip.choose}
        isDisabled={isBlocked || isSending}
        renderChoice={({ text }, isChosen) => (
          <Text style={[styles.amount, isChosen && styles.chosen]}>{text}</Text>
        )}
      />
      {tip.customPressed && !isBlocked ? (
        <View style={[styles.row, styles.entry]}>
          <TextInput
            value={tip.driverTip}
            onChangeText={tip.type}
            onSubmitEditing={() => void tip.submit()}
            accessibilityLabel={I18n.t("instant_own_tip")}
            placeholder={currencyText}
            keyboardType="number-pad"
            returnKeyType="done"
            autoFocus={!tip.driverTip}
            maxLength={4}
            style={styles.input}
          />
          <Button
            title={I18n.t("common_done")}
            isLoading={isSending}
            disabled={isOutside || isSending}
            onPress={() => void tip.submit()}
            style={styles.done}
            textStyle={styles.doneText}
          />
        </View>
      ) : null}
      <View aria-live="polite" style={isBlocked && styles.dimmed}>
        {isBlocked ? <Text style={styles.note}>{I18n.t("instant_tip_at_the_door")}</Text> : null}
        {isOutside ? (
          <View style={[styles.row, styles.note]}>
            <Image source={ThemeManager.icons.instantTipError()} style={styles.icon} />
            <Text style={styles.error}>
              {I18n.t("instant_tip_amount_validation_message", { min: tip.least, max: tip.most })}
            </Text>
          </View>
        ) : null}
      </View>
      {details.saveDriverTipEnabled && chosen ? (
        <RadioRow
          isMulti
          title={details.saveOptionText}
          isSelected={details.saveDriverTip === true}
          disabled={isBlocked || isOutside || isSending || (tip.customPressed && !tip.driverTip)}
          onPress={() => void tip.keep()}
          style={[styles.save, (isBlocked || isOutside) && styles.dimmed]}
        />
      ) : null}
    </Section>
  );
}

/**
 * `minWidth: 0` lets the field shrink beside the button; on the web an input would otherwise hold
 * on to its natural width.
 */
const styles = StyleSheet.create({
  amount: { minWidth: 44, textAlign: "center", fontSize: 14, fontWeight: "600", color: "$instantGrayColor" },
  chosen: { color: "$instantPrimaryColor" },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  entry: { marginTop: 12, paddingHorizontal: "$edgeSpacing" },
  input: {
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingHorizontal: 12,
    fontSize: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$instantPrimaryColor",
    // The border shows the focus.
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  done: { minHeight: 44, minWidth: 72, justifyContent: "center" },
  doneText: { textAlign: "center", fontSize: 15, fontWeight: "bold", color: "$instantPrimaryColor" },
  note: { marginTop: 8, marginHorizontal: "$edgeSpacing", fontSize: 13, color: "$instantGrayColor" },
  icon: { width: 16, height: 16 },
  error: { flex: 1, fontSize: 13, color: "$instantRedColor" },
  save: { marginTop: 4, paddingHorizontal: "$edgeSpacing" },
  dimmed: { opacity: 0.4 },
});
