/*
 * Lets a customer enter a phone as dial code, area code and number, and reports it as one
 * hyphenated text. The parts live in one `phone` state, which the functions of `./phone` split,
 * check and join, and `update` stores and reports a change. The countries are fetched once on
 * mounting and decide whether the dial code can be changed. Values from outside pass through an
 * effect that takes up real news and ignores the echo of what was just reported. Neither that
 * effect nor the arrival of the countries calls `onChange`.
 */
import { type Ref, useContext, useEffect, useImperativeHandle, useRef, useState } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { CustomerService } from "../../account/CustomerService";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { Button } from "../Button";
import type { FocusableField } from "../FormFocusManager";
import { Image } from "../Image";
import { Picker } from "../Picker";
import { Text } from "../Text";
import { TextInput } from "../TextInput";
import {
  type CountryEntry,
  chooseCountry,
  describeCountry,
  joinPhone,
  type Phone,
  startPhone,
  typePhone,
} from "./phone";
import { styles as defaultStyles, moneyStyles } from "./styles";

/**
 * The left-to-right override keeps the plus sign in front of the digits where the text runs right
 * to left.
 */
const LEFT_TO_RIGHT = "\u202D";

export interface PhoneInputProps {
  /** A full number: dial code, area code and number, joined by hyphens. */
  initialValue?: string;
  /**
   * When false, the area code is part of the number: +971-501234567 in place of +971-50-1234567.
   */
  withAreaCode?: boolean;
  onChange: (fullPhone: string) => void;
  /** What a screen reader says; "Phone number" without one. */
  accessibilityLabel?: string;
  placeholder?: string;
  placeholderTextColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  pickerStyle?: StyleProp<ViewStyle>;
  onFocus?: () => void;
  onBlur?: () => void;
  navigator: ScreenNavigator;
  /**
   * Both fetch callbacks are taken from the first render; others passed later are not called.
   */
  onFetchCountryPhoneCodesSuccess?: () => void;
  onFetchCountryPhoneCodesFail?: () => void;
  ref?: Ref<FocusableField>;
}

/** Dial code, area code and number in one row, which reports them as one text. */
export function PhoneInput(props: PhoneInputProps) {
  const { initialValue, withAreaCode = true, navigator, textStyle, pickerStyle } = props;
  const home = useAppSelector((state) => state.settings.country);
  const context = useContext(Marketplace.context);
  const styles = Marketplace.getStylesFromContext(context, { default: defaultStyles, moneyStyles });
  // Reads the initial value for the first render alone; the effect below takes up later ones.
  const [phone, setPhone] = useState(() => startPhone(initialValue, withAreaCode, home));
  const { countryPhoneCodes, isInternationalPhoneEnabled, isLoadingCountryCodes } = useCountryCodes(
    props,
    (countries) => {
      // Without an initial value the phone is the home country's or what was typed meanwhile, so
      // it is left as it is. The updater form is needed because this callback dates from the first
      // render and would otherwise work on the phone of that time.
      if (initialValue) setPhone((current) => describeCountry(current, countries, withAreaCode));
    },
  );
  // A form that is loaded or reset hands in another value than the one it was told last.
  const given = useRef(initialValue);
  // `given` is the value last handed in, `latest` the one last reported or taken up.
  const latest = useRef(initialValue);
  useEffect(() => {
    // After typing, `latest` may be +971-50-1 and the form hands that back: no news. A reset to
    // another value differs from both and starts the phone anew. The test against `given` matters
    // when the effect runs because the countries or settings changed: an unchanged value must not
    // wipe out what was typed.
    const isNews = initialValue !== given.current && initialValue !== latest.current;
    given.current = initialValue;
    if (!isNews) return;
    latest.current = initialValue;
    const started = startPhone(initialValue, withAreaCode, home);
    // The same condition as when the countries arrive: the list is consulted for a given number,
    // and just where other countries are allowed.
    const isKnown = initialValue && isInternationalPhoneEnabled;
    setPhone(isKnown ? describeCountry(started, countryPhoneCodes, withAreaCode) : started);
  }, [initialValue, withAreaCode, home, isInternationalPhoneEnabled, countryPhoneCodes]);

  const [isActive, setIsActive] = useState(false);
  const input = useRef<TextInput>(null);
  // Made once: the ref of the text input inside is set before this runs, so the handle holds it
  // from mounting on.
  useImperativeHandle(props.ref, () => ({ ref: input.current }), []);

  // A number with +973 can't be edited in a +971 shop that takes no other countries. The flag is
  // false until the countries arrive, so such a number is locked while they load too.
  const isLocked = !isInternationalPhoneEnabled && phone.selectedDialCode !== home.dialCode;
  // An empty list also disables the dial-code button and leaves `typePhone` with no country but
  // the home one.
  const countries = isInternationalPhoneEnabled ? countryPhoneCodes : [];

  // What the customer changes comes through here. `latest` is set before `onChange`, so that the
  // value coming back from the form is known as an echo.
  const update = (next: Phone) => {
    setPhone(next);
    latest.current = joinPhone(next);
    props.onChange(latest.current);
  };
  const onChangePhone = (typed: string) => {
    // `typePhone` returns the same object when it refuses the text, such as a digit too many.
    // Nothing is then stored or reported, and the box keeps the old number because its value is
    // controlled.
    const next = typePhone(phone, typed, { home, countries, withAreaCode });
    if (next !== phone) update(next);
  };
  const onChangeAreaCode = (phoneAreaCode: string) => {
    update({ ...phone, phoneAreaCode });
    // The number comes next after the area code, so the focus moves on to it.
    input.current?.ref?.focus();
  };
  const openCountryCodeSelect = () => {
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.ListingOverlayScreen",
      passProps: {
        list: countries,
        itemIdKey: "dial_code",
        itemTextKey: "name",
        endAdornment: "dial_code",
        isOverlay: true,
        addSearch: true,
        onSelect: (entry: CountryEntry) => update(chooseCountry(phone, entry, withAreaCode)),
      },
    });
  };

  return (
    <View style={[styles.container, props.style, isActive && styles.activeContainer]}>
      <View style={styles.row}>
        <View style={[styles.codeArea, isLocked && styles.locked]}>
          <Button
            accessibilityLabel={I18n.t("phone_dial_code", { code: phone.selectedDialCode })}
            onPress={openCountryCodeSelect}
            isLoading={isLoadingCountryCodes}
            disabled={countries.length === 0}
            style={[styles.button, pickerStyle]}
          >
            <View style={styles.code}>
              <Text allowFontScaling style={[styles.codeText, textStyle]}>
                {LEFT_TO_RIGHT + phone.selectedDialCode}
              </Text>
              {isInternationalPhoneEnabled ? (
                <Image source={ThemeManager.icons.arrowDown()} style={styles.arrow} />
              ) : null}
            </View>
          </Button>
        </View>
        {withAreaCode ? <View style={styles.separator} /> : null}
        {phone.availableAreaCodes.length > 0 ? (
          <>
            <View style={styles.codeArea}>
              <Picker
                accessibilityLabel={I18n.t("phone_area_code")}
                data={phone.availableAreaCodes}
                selectedValue={phone.phoneAreaCode}
                onChange={onChangeAreaCode}
                navigator={navigator}
                disabled={isLocked}
                style={[styles.button, pickerStyle]}
                textStyle={[styles.codeText, textStyle]}
              />
            </View>
            <View style={styles.separator} />
          </>
        ) : null}
        <TextInput
          ref={input}
          accessibilityLabel={props.accessibilityLabel || I18n.t("phone_number")}
          autoComplete="tel"
          keyboardType="phone-pad"
          editable={!isLocked}
          aria-disabled={isLocked || undefined}
          value={phone.phoneWithoutCodes}
          onChangeText={onChangePhone}
          onFocus={() => {
            setIsActive(true);
            props.onFocus?.();
          }}
          onBlur={() => {
            setIsActive(false);
            props.onBlur?.();
          }}
          placeholder={props.placeholder}
          placeholderTextColor={props.placeholderTextColor ?? ThemeManager.colors.steelColor()}
          style={[
            styles.input,
            isActive && styles.activeInput,
            !phone.phoneWithoutCodes && { fontWeight: "normal" },
            textStyle,
            isLocked && styles.locked,
          ]}
        />
      </View>
    </View>
  );
}

/** The countries whose numbers the server takes. */
function useCountryCodes(
  { onFetchCountryPhoneCodesSuccess, onFetchCountryPhoneCodesFail }: PhoneInputProps,
  onLoad: (countries: readonly CountryEntry[]) => void,
) {
  // Loading starts as true, so the dial-code button shows it from the first render until the
  // request is settled.
  const [state, setState] = useState({
    countryPhoneCodes: [] as readonly CountryEntry[],
    isInternationalPhoneEnabled: false,
    isLoadingCountryCodes: true,
  });
  // The request is made once, so the callbacks of the first render are kept. As dependencies of
  // the effect, callbacks written inline would start it again on each render.
  const first = useRef({ onLoad, onFetchCountryPhoneCodesSuccess, onFetchCountryPhoneCodesFail });
  useEffect(() => {
    const { current: tell } = first;
    // Turned off on unmounting, so a late answer neither sets state nor calls the owner back.
    let isShown = true;
    CustomerService.getCountryPhoneCodes().then(
      ({ data }) => {
        if (!isShown) return;
        const countryPhoneCodes = present(data?.country_phone_codes);
        const isInternationalPhoneEnabled = Boolean(data?.is_country_intl_phones_enabled);
        setState({ countryPhoneCodes, isInternationalPhoneEnabled, isLoadingCountryCodes: false });
        // With other countries off, the list is stored but not used to describe the phone.
        if (isInternationalPhoneEnabled) tell.onLoad(countryPhoneCodes);
        tell.onFetchCountryPhoneCodesSuccess?.();
      },
      () => {
        if (!isShown) return;
        // The list stays empty, so the dial code is fixed while a home number can still be typed.
        setState((current) => ({ ...current, isLoadingCountryCodes: false }));
        tell.onFetchCountryPhoneCodesFail?.();
      },
    );
    return () => {
      isShown = false;
    };
  }, []);
  return state;
}
