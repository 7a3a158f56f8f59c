/*
 * Leads from the brand to the model and through one attribute after the other until a device is
 * found, then on to the confirmation screen. The brands and the cities served come from one call;
 * useDevice holds the answers and loads what the next question needs, and usePickupAddress holds
 * the address. Each question is drawn from that state as part of one list, so an answer brings up
 * the next question and taking one back removes those that follow from it.
 */
import { useEffect, useRef } from "react";
import { Alert, View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { CompoundFlatList, type CompoundFlatListHandle, section } from "../../kit/CompoundFlatList";
import { FeedbackView } from "../../kit/FeedbackView";
import { Loader } from "../../kit/Loader";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScreenView } from "../../kit/ScreenView";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenProps } from "../../navigation/screens";
import { present } from "../../utils/present";
import type { Purchase, TradeInChoice } from "../TradeInData";
import { TradeInPurchaseOverview } from "../TradeInPurchaseOverview";
import { TradeInService } from "../TradeInService";
import { AddressRow } from "./AddressRow";
import { ChoiceSection } from "./ChoiceSection";
import { offeredValues } from "./deviceChoice";
import { styles } from "./styles";
import { useDevice } from "./useDevice";
import { usePickupAddress } from "./usePickupAddress";

/**
 * The purchase plays no part in the choice of a device: it is shown in the footer and passed on to
 * the confirmation screen.
 */
export interface TradeInScreenProps extends ScreenProps, Purchase {}

/** Which old device the customer hands in, and where it is fetched. */
export function TradeInScreen({ navigator, product, offer }: TradeInScreenProps) {
  // The fourth item of the result is skipped; the fifth runs the call again, for the button of the
  // error view.
  const [answer, screenState, message, , getBrands] = useAPI(TradeInService.getBrands, undefined);
  const brands = present(answer?.brands);
  const allowedCities = present(answer?.city_ids);
  const device = useDevice();
  const { choice, isLoading } = device;
  const { selectedBrand, selectedModel, selectedAttributes, currentAttributeIndex, selectedAssetId } = choice;
  // The address is judged against the cities in the brands' answer, so isSupported can change when
  // that answer arrives.
  const pickup = usePickupAddress(navigator, allowedCities);
  // Lets the list scroll to its end whenever its content changes in size, so that a new question
  // comes into view.
  const list = useRef<CompoundFlatListHandle>(null);
  const oc = offer?.offer_code;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page is seen once
  useEffect(() => void AnalyticsZAT.trackPage("tradein_device_selection", { oc }), []);

  // The button is disabled without an address or a device, so both are there by now. Whether the
  // address is served does not disable it: that is tested here, where the customer can be told and
  // offered another address.
  const openConfirmationScreen = () => {
    const { address, cityId: cid, isSupported, openAddressesScreen } = pickup;
    if (!isSupported) {
      AnalyticsZAT.track("tradein_address_unavailable", { cid });
      Alert.alert(I18n.t("trade_in_unavailable_title"), I18n.t("trade_in_unavailable_description"), [
        { text: I18n.t("trade_in_change_address_button"), onPress: openAddressesScreen },
        { text: I18n.t("alert_cancel"), style: "cancel" },
      ]);
      // Without this the confirmation screen would be pushed while the alert is up.
      return;
    }
    AnalyticsZAT.track("touch_tradein_review", { asid: selectedAssetId, cid, oc });
    void oneAtATime(navigator).push({
      screen: "zarn.TradeInConfirmationScreen",
      passProps: { selectedAddressId: address.id, selectedAssetId, product, offer },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  };

  // A question without choices is left out altogether. This is what hides the model until a brand
  // is chosen, since the list of models is empty up to then.
  const renderFilter = (
    title: string,
    choices: readonly TradeInChoice[],
    chosen: string | undefined,
    onChoose: (one: TradeInChoice) => void,
    onEdit: () => void,
  ) =>
    choices.length > 0 ? (
      <ChoiceSection
        title={title}
        choices={choices}
        chosen={chosen}
        isDisabled={isLoading}
        navigator={navigator}
        onChoose={onChoose}
        onEdit={onEdit}
      />
    ) : null;
  // The position among the attributes is the third argument; the second is not used.
  const renderAttribute = (attribute: TradeInChoice, _row: number, index: number) => {
    // Later questions wait for their turn: at a current index of 1 the attributes 0 and 1 are
    // drawn and 2 is not. After the last answer the index equals the number of attributes, so all
    // of them stay in view.
    if (index > currentAttributeIndex) return null;
    // offeredValues gives no value twice and no empty one, so each can serve as the id, and thus
    // as the chip's key, as well as the label. It looks only at the answers before this index, so
    // the answer given here does not narrow its own question.
    const values = offeredValues(choice, index).map((value) => ({ id: value, label: value }));
    return renderFilter(
      attribute.label,
      values,
      selectedAttributes[index]?.value,
      ({ id }) => device.selectValue(index, id),
      () => device.clearSelectedAttributes(index),
    );
  };

  // The order here is the order of the questions. The loader comes last, where the scroll to the
  // end brings it into view.
  const sections = [
    {
      // The brands belong to the screen's own call and not to the choice, so they are still there
      // after clearBrand has emptied everything else.
      renderItem: () =>
        renderFilter(
          I18n.t("trade_in_brand"),
          brands,
          selectedBrand?.label,
          (brand) => void device.getModels(brand),
          device.clearBrand,
        ),
    },
    {
      // clearModel keeps the brand and its models, so another model can be picked without loading
      // the list again.
      renderItem: () =>
        renderFilter(
          I18n.t("trade_in_model"),
          choice.models,
          selectedModel?.label,
          (model) => void device.getAttributes(model),
          device.clearModel,
        ),
    },
    section({ data: choice.attributes, renderItem: renderAttribute }),
    { renderItem: () => (isLoading ? <Loader size={40} style={styles.loader} /> : null) },
  ];

  // The address and the footer stand outside the list and stay in place while the questions
  // scroll. The button waits for selectedAssetId, which is empty until the last attribute has been
  // answered.
  return (
    <ScreenView>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void getBrands() }}
      >
        {() => (
          <>
            <AddressRow {...pickup} onPress={pickup.openAddressesScreen} />
            <CompoundFlatList
              ref={list}
              compoundData={sections}
              bounces={false}
              offsetHeader="none"
              onContentSizeChange={() => list.current?.scrollToEnd({ animated: true })}
              contentContainerStyle={styles.list}
            />
            <View style={styles.footer}>
              <TradeInPurchaseOverview product={product} offer={offer} />
              <PrimaryButton
                title={I18n.t("trade_in_review_button")}
                disabled={!pickup.address.id || !selectedAssetId}
                onPress={openConfirmationScreen}
                style={styles.button}
                textStyle={styles.review}
              />
            </View>
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
}

TradeInScreen.options = () => ({
  topBar: { visible: true, title: { text: I18n.t("trade_in_screen_title"), alignment: "center" as const } },
});
