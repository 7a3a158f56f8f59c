/*
 * Shows the return form and sends it. The sections draw from one `draft` and change it through
 * functions of returnDraft.ts or small updates, and `isComplete` decides whether the button is
 * enabled. A press first settles the address and its verified phone; then `submitReturn` uploads
 * the photos, files the return with their addresses and opens the success screen. A failure shows
 * an error and leaves the draft as it was, so that the customer can try again.
 */
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import type { AddressData } from "../../address/AddressData";
import { useAddressActions } from "../../address/useAddressActions";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { KeyboardAwareView } from "../../kit/KeyboardAwareView";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ScreenProps } from "../../navigation/screens";
import type { StoreInfo } from "../../navigation/storeInfo";
import { openWebPage } from "../../product/openWebPage";
import { useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { presentTexts } from "../../utils/presentTexts";
import { useNewest } from "../../utils/useNewest";
import { addPickupAddress } from "../addPickupAddress";
import { findReturn } from "../findReturns";
import type { ReturnableProductData } from "../ReturnData";
import { ReturnPickupAddress } from "../ReturnPickupAddress";
import { ReturnProductDetails } from "../ReturnProductDetails";
import { ReturnsService } from "../ReturnsService";
import { headed } from "../returnWays";
import { uploadPhotos } from "../uploadPhotos";
import { useFiling } from "../useFiling";
import { withAddressLine } from "../withAddressLine";
import { PhotoSection } from "./PhotoSection";
import { QuestionsSection } from "./QuestionsSection";
import { ReasonSections } from "./ReasonSections";
import { answerQuestion, emptyDraft, isComplete, requestOf } from "./returnDraft";
import { styles } from "./styles";
import { TermsRow } from "./TermsRow";

export interface ReturnsSubmitItemScreenProps extends ScreenProps, ReturnableProductData {
  returnsListScreenNavigator: ScreenNavigator;
  /**
   * Called once a return is filed, and also handed to the success screen as its `onReturnChange`.
   */
  onSubmitReturnSuccess?: () => void;
  isTrackingAvailable?: boolean;
  headerSettings?: StoreInfo;
}

/** Why a product goes back, with photos, and where a driver picks it up. */
export function ReturnsSubmitItemScreen(props: ReturnsSubmitItemScreenProps) {
  const { navigator, productDetails, isQcAnswersRequired, returnsListScreenNavigator } = props;
  // A policy counts only with a title or at least one text. `{ desc: [] }` is treated as none, and
  // the link then opens the web page.
  const hasPolicy = props.policy?.title || presentTexts(props.policy?.desc).length > 0;
  const policy = hasPolicy ? props.policy : undefined;
  const [draft, setDraft] = useState(emptyDraft);
  // The prop gives only the first value. Later the address screens and the phone verification
  // replace it.
  const [chosenAddress, setAddress] = useState(props.shippingAddress);
  const [screenState, setScreenState] = useState<ScreenState>(ScreenState.SUCCESS);
  // A ref changes at once, while state would show the change only after the next render and let a
  // quick second press through. It stays set after a success, so the same form can't file twice.
  const isSent = useRef(false);
  // Takes one function that sends and one that looks for the return. After a lost answer, the next
  // try can thus find what was already filed and need not send it again.
  const fileReturn = useFiling<string>();
  const begin = useNewest();
  // Addresses that belong to a collection point are left out. The filter stands outside the
  // selector because inside it would hand over a new array each time, which a comparison by
  // reference takes for a change.
  const addresses = useAppSelector((state) => state.address.addresses).filter(
    ({ collectionPointCode }) => !collectionPointCode,
  );
  // The order is the chosen address if it has a code, then the default one, then the first. It is
  // undefined when there is none at all.
  const address = chosenAddress?.addressCode
    ? chosenAddress
    : (addresses.find(({ defaultShipping }) => defaultShipping) ?? addresses[0]);
  const { getAddresses } = useAddressActions();
  useEffect(() => {
    getAddresses();
  }, [getAddresses]);

  // The parameter exists for `verifyPhone`: `setAddress` takes effect with the next render, so
  // this closure's `address` would still be the unverified one.
  const submitReturn = async (pickupAddress = address) => {
    if (isSent.current) return;
    // This has to come before the first await, or a second press could start another upload in the
    // meantime.
    isSent.current = true;
    const isStillHere = begin();
    const { mpItemNr } = productDetails ?? {};
    setScreenState(ScreenState.RELOADING);
    try {
      // The photos go first, as the request names their addresses. If one fails, the return is not
      // sent at all.
      const images = await uploadPhotos(draft.photos);
      const returnItemNumber = await fileReturn(
        async () => {
          const request = requestOf(draft, mpItemNr, pickupAddress, images);
          const { data } = await ReturnsService.createSingleReturn(request);
          // An answer without a number counts as a failure, since the success screen needs the
          // number to show the return.
          if (!data?.return_item_nr) throw new Error("The answer names no return");
          return data.return_item_nr;
        },
        () => findReturn(mpItemNr),
      );
      // The caller hears of the return even if the customer has left the form; only the navigation
      // below depends on the form still being there.
      props.onSubmitReturnSuccess?.();
      if (!isStillHere()) return;
      await navigator.push({
        screen: "zarn.ReturnsSubmitItemSuccessScreen",
        passProps: {
          returnItemNumber,
          productDetails,
          policy,
          selectedReason: draft.selectedReason,
          returnsListScreenNavigator,
          isTrackingAvailable: props.isTrackingAvailable,
          onReturnChange: props.onSubmitReturnSuccess,
        },
      });
    } catch (failure) {
      // Releases the button for another try.
      isSent.current = false;
      // Also for who has left the form and takes the return for sent.
      showGenericError(getDefaultApiError(failure));
    }
    if (isStillHere()) setScreenState(ScreenState.SUCCESS);
  };
  const verifyPhone = (unverified: AddressData) =>
    void navigator.showModal({
      screen: "zarn.PhoneVerificationScreen",
      passProps: {
        shippingAddress: unverified,
        dismissOnVerify: true,
        description: I18n.t("address_verify_number_description"),
        onVerify: () => {
          // A copy with the flag set goes both into the state, for the later renders, and straight
          // into the sending.
          const verified = { ...unverified, isPhoneVerified: true };
          setAddress(verified);
          void submitReturn(verified);
        },
      },
    });
  // Without an address the customer adds one and presses again. With an unverified phone the
  // sending goes on by itself after the verification.
  const onSubmitReturn = () => {
    if (!address) addPickupAddress(navigator, setAddress);
    else if (!address.isPhoneVerified) verifyPhone(address);
    else void submitReturn();
  };

  // If the store has no addresses but the form has one, the list holds that one, so the screen
  // doesn't open empty.
  const showReturnUpdateAddressScreen = () =>
    void navigator.showModal({
      screen: "zarn.ReturnsUpdateAddressScreen",
      passProps: {
        addresses: addresses.length > 0 || !address ? addresses : [address],
        preSelectedAddressCode: address?.addressCode,
        // Called without an address, it keeps the present choice.
        onSelectAddress: (chosen) => {
          if (chosen) setAddress(chosen);
        },
        ...headed(I18n.t("return_pickup_address")),
      },
    });
  const showReturnPolicy = () => {
    if (!policy) return openWebPage(navigator, "/return-policy");
    void navigator.showOverlay({ screen: "zarn.ReturnableItemPolicyScreen", passProps: { policy } });
  };

  // The address is not part of this check. The button is therefore enabled without one, and
  // `onSubmitReturn` asks for it.
  const isSubmitButtonDisabled = !isComplete(draft, props);
  return (
    <KeyboardAwareView style={styles.screen}>
      <FeedbackView state={screenState}>
        {() => (
          <ScrollView
            style={styles.screen}
            contentContainerStyle={styles.content}
            keyboardShouldPersistTaps="handled"
          >
            <ReturnProductDetails productDetails={productDetails} />
            <ReasonSections
              navigator={navigator}
              reasonList={props.reasonList}
              draft={draft}
              onChange={setDraft}
            />
            <QuestionsSection
              questions={draft.questions}
              isRequired={isQcAnswersRequired === true}
              onAnswer={(index, answer) => setDraft((now) => answerQuestion(now, index, answer))}
            />
            <PhotoSection
              photos={draft.photos}
              least={props.minimumNumberOfImagesRequired ?? 0}
              most={props.maximumNumberOfImages}
              onChange={(change) => setDraft((now) => ({ ...now, photos: change(now.photos) }))}
            />
            {address ? (
              <ReturnPickupAddress
                pickupAddress={withAddressLine(address)}
                isChangeAllowed
                onChangeAddress={showReturnUpdateAddressScreen}
              />
            ) : null}
            <TermsRow
              restockingFeesText={props.restockingFeesText}
              isAccepted={draft.isTermsAccepted}
              onToggle={() => setDraft((now) => ({ ...now, isTermsAccepted: !now.isTermsAccepted }))}
              showReturnPolicy={showReturnPolicy}
            />
          </ScrollView>
        )}
      </FeedbackView>
      <View style={styles.footer}>
        <PrimaryButton
          title={I18n.t("return_submit_button")}
          disabled={isSubmitButtonDisabled}
          onPress={onSubmitReturn}
        />
      </View>
    </KeyboardAwareView>
  );
}
