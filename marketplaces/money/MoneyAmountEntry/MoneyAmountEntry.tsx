/*
 * Lets the customer set an amount by keypad or by one tap, while the text itself stays with the
 * caller. Both ways end in `onChange`: a choice sends its number as text, and a key press goes
 * through `typeAmount` first. The currency, the choices and the limit on digits come from the
 * store. Until the choices have loaded, three placeholders hold their place.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { ContainerLoadingPlaceholder } from "../../../src/kit/ContainerLoadingPlaceholder";
import { CustomKeyboard } from "../../../src/kit/CustomKeyboard";
import { Price } from "../../../src/kit/Price";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { useAppSelector } from "../../../src/store/AppHooks";
import { amountOf } from "../../../src/utils/amountOf";
import { MoneyGradient } from "../MoneyGradient";
import MoneyThemeManager from "../theme/MoneyTheme";
import { styles } from "./styles";
import { readAmount, typeAmount } from "./typeAmount";

export interface MoneyAmountEntryProps {
  /** As it was typed; `readAmount` makes the number of it. */
  value: string;
  /**
   * Gets the whole new text, not the key pressed. Typing that doesn't fit hands back the old text:
   * with "50.12" in place, "50.123" has a third decimal, so "50.12" comes again.
   */
  onChange: (value: string) => void;
  /** The amount is on its way to the server. */
  disabled?: boolean;
}

/** An amount in large type, those that the server suggests, and the keys for any other. */
export function MoneyAmountEntry({ value, onChange, disabled }: MoneyAmountEntryProps) {
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  const { isLoading, prefilledAmounts, limits } = useAppSelector(({ moneyInfo }) => moneyInfo);
  // The amounts may arrive as numbers or texts, so they are converted before the comparison. Zero
  // and negative amounts fall away, and so would NaN, since `NaN > 0` is false.
  const choices = prefilledAmounts.map(amountOf).filter((amount) => amount > 0);
  return (
    <View style={styles.entry}>
      <View accessible aria-live="polite" style={styles.amount}>
        <Text style={styles.currency}>{currency}</Text>
        <Text adjustsFontSizeToFit numberOfLines={1} style={[styles.number, !value && styles.empty]}>
          {value || "0"}
        </Text>
      </View>
      <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("money_amount")} style={styles.choices}>
        {isLoading
          ? ["first", "second", "third"].map((key) => (
              <ContainerLoadingPlaceholder key={key} width={60} height={20} styles={styles.placeholder} />
            ))
          : choices.map((amount) => (
              <Choice
                key={amount}
                amount={amount}
                isChosen={readAmount(value) === amount}
                disabled={disabled}
                onPress={() => onChange(String(amount))}
              />
            ))}
      </View>
      <CustomKeyboard
        hasDecimal
        value={value}
        disabled={disabled}
        onChangeHandler={(typed) => !disabled && onChange(typeAmount(value, typed, limits.maxPadDigits))}
      />
    </View>
  );
}

interface ChoiceProps {
  amount: number;
  /**
   * Compared as numbers, not as texts: "50", "50." and "50.00" all mark the choice of 50. An empty
   * text reads as 0, which matches no choice because those are all above 0.
   */
  isChosen: boolean;
  disabled: boolean | undefined;
  onPress: () => void;
}

function Choice({ amount, isChosen, disabled, onPress }: ChoiceProps) {
  // Passed as the one colour of a choice that isn't chosen. A chosen one passes none, which makes
  // `MoneyGradient` fall back to its two colours, and its text turns white to stand out on them.
  const { whiteColor } = MoneyThemeManager.colors;
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="radio"
      aria-checked={isChosen}
      disabled={disabled}
      onPress={onPress}
    >
      <MoneyGradient color={isChosen ? undefined : whiteColor()} style={styles.choice}>
        <Price price={amount} precision={0} style={[styles.choiceText, isChosen && styles.chosenText]} />
      </MoneyGradient>
    </Touchable>
  );
}
