/*
 * Lets the customer find one person by phone number or e-mail address and go on to the amount.
 * What is typed is checked here first, and only a plausible entry reaches `useLookup`, which holds
 * the state that `Result` draws. Entries that fall short clear that state, as does a change
 * between the two modes. Pressing the match passes it to `openAmount` along with the intent that
 * the screen was opened with.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Loader } from "../../../src/kit/Loader";
import { PhoneInput } from "../../../src/kit/PhoneInput";
import { ScrollView } from "../../../src/kit/ScrollView";
import { Text } from "../../../src/kit/Text";
import { TextInput } from "../../../src/kit/TextInput";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { getNameInitials } from "../../../src/utils/getNameInitials";
import { isEmail } from "../../../src/utils/isEmail";
import { type MoneyIntent, MoneyIntents } from "../MoneyConstants";
import { MoneyContact } from "../MoneyContact";
import { MoneyGradient } from "../MoneyGradient";
import { MoneyScreenWrapper } from "../MoneyScreenWrapper";
import { MoneyUtil } from "../MoneyUtil";
import { OfMoneyCustomer } from "../OfMoneyCustomer";
import { openAmount } from "../openAmount";
import MoneyThemeManager from "../theme/MoneyTheme";
import { titleOf } from "../titleOf";
import { wire } from "../wire";
import { styles } from "./styles";
import { useLookup } from "./useLookup";

export interface MoneyPhoneNumberOrEmailScreenProps extends ScreenProps {
  intent: MoneyIntent;
}

/** Shorter numbers are nobody's. */
const SHORTEST = 6;

/** Finds anybody by a phone number or an e-mail address. */
export const MoneyPhoneNumberOrEmailScreen: ScreenComponent = (props: MoneyPhoneNumberOrEmailScreenProps) => (
  <OfMoneyCustomer navigator={props.navigator} title={titleOf(props.intent)}>
    <Lookup {...props} />
  </OfMoneyCustomer>
);

MoneyPhoneNumberOrEmailScreen.options = () => MoneyUtil.getDefaultScreenOptions(false);

function Lookup({ navigator, intent }: MoneyPhoneNumberOrEmailScreenProps) {
  const [isByPhone, setByPhone] = useState(true);
  // The flag tells the lookup whether credits are to be requested rather than sent.
  const { found, lookUp, clear } = useLookup(intent === MoneyIntents.REQUEST);

  // The field reports the dial code and the number with a hyphen between them: +971-55555 splits
  // into +971 and 55555. Without a hyphen the number is empty and counts as too short.
  const phoneNumberOnChangeHandler = (typed: string) => {
    const [dialCode = "", number = ""] = typed.split("-");
    // Clearing matters when digits are deleted: otherwise the person found for the full number
    // would stay below a shorter one and could still be pressed.
    if (number.length < SHORTEST) return void clear();
    const phoneNumber = wire.phoneNumber(dialCode, number);
    // `asked` goes to the server and `kept` is what the match carries on to the next screen. For a
    // phone number the two are the same.
    void lookUp({ asked: { phoneNumber, email: null }, kept: { phoneNumber, email: null } });
  };
  const emailChangeHandler = (typed: string) => {
    if (!isEmail(typed)) return void clear();
    void lookUp({
      asked: { phoneNumber: null, email: typed },
      kept: { phoneNumber: null, email: typed.toLowerCase() },
    });
  };
  // Clears first, so that somebody found by number isn't left standing below the field for
  // addresses. The other field is mounted anew and doesn't take over what was typed.
  const choose = (byPhone: boolean) => {
    clear();
    setByPhone(byPhone);
  };

  return (
    <MoneyScreenWrapper navigator={navigator} title={titleOf(intent)}>
      <ScrollView
        withContentTopOffset={false}
        isKeyboardAware
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <View accessibilityRole="radiogroup" style={styles.modes}>
          <Mode title={I18n.t("money_phone_number")} isActive={isByPhone} onPress={() => choose(true)} />
          <Mode title={I18n.t("money_email")} isActive={!isByPhone} onPress={() => choose(false)} />
        </View>
        {isByPhone ? (
          <Frame>
            <PhoneInput
              navigator={navigator}
              withAreaCode={false}
              onChange={phoneNumberOnChangeHandler}
              textStyle={styles.phone}
            />
          </Frame>
        ) : (
          <Frame>
            <TextInput
              accessibilityLabel={I18n.t("money_email")}
              placeholder={I18n.t("money_email_placeholder")}
              placeholderTextColor={MoneyThemeManager.colors.moneyPlaceholder()}
              onChangeText={emailChangeHandler}
              keyboardType="email-address"
              autoCapitalize="none"
              autoCorrect={false}
              autoFocus
              style={styles.email}
            />
          </Frame>
        )}
        <Result {...found} onPress={(match) => openAmount(navigator, intent, match)} />
      </ScrollView>
    </MoneyScreenWrapper>
  );
}

/**
 * The two modes are one choice for a screen reader, so each says whether it is the one checked
 * instead of relying on its colours.
 */
const Mode = ({ title, isActive, onPress }: { title: string; isActive: boolean; onPress: () => void }) => (
  <Touchable
    accessibilityLabel={title}
    accessibilityRole="radio"
    aria-checked={isActive}
    onPress={onPress}
    style={[styles.mode, isActive && styles.activeMode]}
  >
    <Text style={[styles.modeText, isActive && styles.activeModeText]}>{title}</Text>
  </Touchable>
);

function Frame({ children }: { children: React.ReactNode }) {
  return (
    <MoneyGradient style={styles.frame}>
      <View style={styles.field}>{children}</View>
    </MoneyGradient>
  );
}

/**
 * Taken from the hook's own return type, so a change there reaches this component. `onPress`
 * excludes a missing match, because only a drawn match can be pressed.
 */
type ResultProps = ReturnType<typeof useLookup>["found"] & {
  onPress: (match: NonNullable<ReturnType<typeof useLookup>["found"]["match"]>) => void;
};

/**
 * The order decides what wins: a failure, then a running lookup, then the match. An older match
 * can't show while one of the first two holds.
 */
function Result({ failure, isLoading, match, onPress }: ResultProps) {
  if (failure !== undefined) {
    return (
      <Text allowFontScaling role="alert" style={styles.failure}>
        {failure}
      </Text>
    );
  }
  if (isLoading) return <Loader size={24} color={MoneyThemeManager.colors.moneyPurple()} />;
  if (match) {
    // The handlers above fill in either the number or the address and leave the other null, so
    // this is whichever one was typed, the address in small letters.
    const contact = match.phoneNumber || match.email || "";
    // The avatar is asked for when there is no customer code, and an empty one counts as none.
    return (
      <MoneyContact
        id={contact}
        avatar={!match.customerCode}
        initials={getNameInitials(match.name)}
        title={match.name}
        subTitle={contact}
        onPress={(onDone) => {
          // The row is told that the press is done right after the amount has been opened, without
          // waiting for anything.
          onPress(match);
          onDone();
        }}
        containerStyle={styles.match}
      />
    );
  }
  // Reached when there is neither failure, lookup nor match: before anything is typed, and again
  // whenever an entry is cleared.
  return (
    <View style={styles.info}>
      <Image
        source={MoneyThemeManager.images.moneyPhoneNumberAndEmail()}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text allowFontScaling style={styles.infoText}>
        {I18n.t("money_lookup_info")}
      </Text>
    </View>
  );
}
