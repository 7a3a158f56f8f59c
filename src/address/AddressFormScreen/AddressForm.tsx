/*
 * Lets the customer enter or correct an address and hands it on as a request. The field values
 * live in react-final-form, while the gift switch is separate state; `DraftKeeper` reports both
 * upwards whenever either changes, so that a later form can go on from there. The map is opened
 * with the current values and writes its pick back into the same form. Saving runs the checks of
 * the fields on screen, then `toRequest` joins values and switch for `onSubmit`.
 */
import { useEffect, useMemo, useState } from "react";
import { Field, Form } from "react-final-form";
import { Alert, View } from "react-native";
import { Analytics } from "../../analytics/Analytics";
import { I18n } from "../../i18n/I18n";
import { FormFocusManager } from "../../kit/FormFocusManager";
import { FormUtils } from "../../kit/FormUtils";
import { KeyboardAwareView } from "../../kit/KeyboardAwareView";
import { PhoneField } from "../../kit/PhoneField";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { TextField } from "../../kit/TextField";
import { ToggleField } from "../../kit/ToggleField";
import { Validation } from "../../kit/Validation";
import { byMarketplace } from "../../marketplace/byMarketplace";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { AddressData } from "../AddressData";
import { AddressLabelField } from "../AddressLabelField";
import type { MapPick } from "../AddressMapScreen";
import type { AddressRequest } from "../AddressService";
import { MapThumbnailHeader } from "../MapThumbnailHeader";
import { styles } from "./styles";
import { toRequest } from "./toRequest";

/** What has been entered so far. */
export interface AddressDraft {
  values: AddressData;
  isGift: boolean;
}

interface Props {
  /** What the form starts with. */
  address: AddressData;
  isLoading: boolean;
  /**
   * Whether the gift switch is offered. An address that is a gift already shows it regardless, so
   * that it can be turned off.
   */
  giftEnabled: boolean;
  navigator: ScreenNavigator;
  isCollectionPointSelection?: boolean;
  /** From a form that was left for the map. */
  draft?: AddressDraft;
  /** Gets it at each change. */
  onDraft?: (draft: AddressDraft) => void;
  /**
   * Called only once the fields on screen have passed their checks.
   */
  onSubmit: (address: AddressRequest) => void;
}

/**
 * Looks at the `phone` part alone, so that the codes before it don't count as an entered number.
 */
const getPhoneError = (phone?: string) => Validation.getEmptyError(FormUtils.getPhoneParts(phone).phone);

/**
 * A function, so that language and marketplace are read when the form is drawn and not once when
 * the module loads.
 */
const getAddressPlaceholder = () =>
  I18n.t(
    byMarketplace({
      default: "address_placeholder",
      instant: "instant_address_placeholder",
      food: "food_address_placeholder",
    }),
  );

/**
 * A component of its own because the values are known only inside the form's render function, and
 * an effect needs a component. It reports after the first render too. `onDraft` should keep its
 * identity: one made anew at each render would be called after each render, and would loop if it
 * set state above.
 */
function DraftKeeper({ values, isGift, onDraft }: AddressDraft & Pick<Props, "onDraft">) {
  useEffect(() => onDraft?.({ values, isGift }), [values, isGift, onDraft]);
  return null;
}

export function AddressForm(props: Props) {
  const { address, isLoading, giftEnabled, navigator, isCollectionPointSelection, onSubmit } = props;
  const { draft, onDraft } = props;
  // One manager for the life of the form. Each field is added under its own name, followed by the
  // name of the next one if there is any, such as "streetAddress" and then "firstName".
  const focus = useMemo(() => new FormFocusManager(), []);
  // `??` lets a draft's false stand: a gift address whose switch was turned off before the visit
  // to the map stays off, where `||` would turn it on again.
  const [isGift, setGift] = useState(draft?.isGift ?? address.type === FormUtils.TYPE_GIFT);
  // Only a missing id means new; an id of 0 would still be a saved address.
  const isNew = address.id === undefined;
  useEffect(() => {
    if (Marketplace.isDaily() && isNew) Analytics.track("add_address", { eventAction: "detail" });
  }, [isNew]);

  const submit = (values: AddressData) => {
    Analytics.trackAddress("address_save");
    onSubmit(toRequest(values, isGift));
  };

  // react-final-form compares `initialValues` shallowly. The parent may pass a new object with
  // equal fields without harm, but a field that differs starts the form anew and drops what was
  // typed.
  return (
    <Form<AddressData> initialValues={address} onSubmit={submit}>
      {({ form, values }) => {
        // Goes by the code and not by the type, and follows the form's values, so a pick on the
        // map switches the fields below at once.
        const isCollected = !!values.collectionPointCode;
        const editLocation = () =>
          void navigator.push({
            screen: "zarn.AddressMapScreenWithouCancel",
            passProps: {
              location: { latitude: values.lat, longitude: values.lng },
              addressType: values.type,
              selectedCollectionPoint: values.collectionPointCode,
              // A saved place on the map can't turn into a collection point.
              disableCollectionPoints: !isNew && !isCollected && values.type !== FormUtils.TYPE_GIFT,
              isCollectionPointSelection,
              // The batch tells subscribers once, after the last change, so neither the fields nor
              // the draft see the new area beside the old coordinates.
              updateAddressForm: (pick: MapPick) =>
                form.batch(() => {
                  // Only what the map decides is copied; names, phones, street and label stay as
                  // typed.
                  const { city, area, lat, lng, thumbnail, collectionPointCode, type } = pick;
                  form.change("city", city);
                  form.change("area", area);
                  form.change("lat", lat);
                  form.change("lng", lng);
                  form.change("thumbnail", thumbnail);
                  // final-form removes a key that is set to undefined. Null stays among the
                  // values, so going from a collection point to a plain place leaves an explicit
                  // "none".
                  form.change("collectionPointCode", collectionPointCode || null);
                  form.change("type", type);
                }),
            },
          });
        const save = () => {
          // The alert doesn't replace the submit below: with errors present, final-form marks the
          // fields as touched, which lets them show their messages, and doesn't call `onSubmit`.
          if (form.getState().hasValidationErrors) Alert.alert("", I18n.t("form_submit_failed"));
          void form.submit();
        };
        // A field that isn't drawn isn't registered, so its check doesn't run: a collection point
        // can be saved without a street, and an address that is no gift without a recipient.
        // Values already typed stay in the form, so switching the gift off and on again brings the
        // recipient back.
        return (
          <KeyboardAwareView style={styles.screen}>
            <DraftKeeper values={values} isGift={isGift} onDraft={onDraft} />
            <ScrollView offsetHeader="none" keyboardShouldPersistTaps="handled">
              <View style={styles.content}>
                <MapThumbnailHeader {...values} isCollectionPoint={isCollected} onPress={editLocation} />
                {!isCollected && (
                  <Field
                    name="streetAddress"
                    component={TextField}
                    title={I18n.t("address_street")}
                    placeholder={getAddressPlaceholder()}
                    validate={Validation.getStreetAddressError}
                    style={styles.first}
                    {...focus.add("streetAddress", "firstName")}
                  />
                )}
                <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
                  {I18n.t("address_personal")}
                </Text>
                <View style={styles.names}>
                  <Field
                    name="firstName"
                    component={TextField}
                    title={I18n.t("address_first_name")}
                    validate={Validation.getNameError}
                    style={styles.name}
                    {...focus.add("firstName", "lastName")}
                  />
                  <Field
                    name="lastName"
                    component={TextField}
                    title={I18n.t("address_last_name")}
                    validate={Validation.getNameError}
                    style={styles.name}
                    {...focus.add("lastName")}
                  />
                </View>
                <Field
                  name="phone"
                  component={PhoneField}
                  title={I18n.t("phone_number")}
                  validate={getPhoneError}
                  navigator={navigator}
                />
                <Field name="label" component={AddressLabelField} title={I18n.t("address_label")} />
                {(giftEnabled || isGift) && !isCollected ? (
                  <ToggleField
                    input={{ value: isGift, onChange: setGift }}
                    title={I18n.t("address_gift")}
                    description={I18n.t("address_gift_description")}
                  />
                ) : null}
                {isGift && !isCollected ? (
                  <>
                    <Field
                      name="recipientName"
                      component={TextField}
                      title={I18n.t("address_recipient_name")}
                      validate={Validation.getNameError}
                      {...focus.add("recipientName")}
                    />
                    <Field
                      name="recipientPhone"
                      component={PhoneField}
                      title={I18n.t("address_recipient_phone")}
                      validate={getPhoneError}
                      navigator={navigator}
                    />
                  </>
                ) : null}
              </View>
            </ScrollView>
            <View style={styles.bottom}>
              <PrimaryButton title={I18n.t("address_save")} isLoading={isLoading} onPress={save} />
            </View>
          </KeyboardAwareView>
        );
      }}
    </Form>
  );
}
