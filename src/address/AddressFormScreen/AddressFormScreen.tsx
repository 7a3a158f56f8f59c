/*
 * Creates or changes an address and then leads the customer on. The form starts from the signed-in
 * customer, an earlier draft and the given address, and its request goes to `submit`, which
 * updates where there is an id and otherwise goes through `create`. Creation has to cope with a
 * form that was left while its save was under way: the result is reported through
 * `onCreateUnseen`, and a later form asks for that id and corrects the same address rather than
 * adding a second one.
 */
import { useEffect } from "react";
import { GroceryModal } from "../../../marketplaces/daily/GroceryModalHeader";
import { OfGroceryCustomer } from "../../../marketplaces/daily/OfGroceryCustomer";
import { InitUtil } from "../../account/InitUtil";
import { OfCustomer } from "../../account/OfCustomer";
import { GroceryAnalytics } from "../../analytics/GroceryAnalytics";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { FormUtils } from "../../kit/FormUtils";
import { ScreenView } from "../../kit/ScreenView";
import { Marketplace } from "../../marketplace/Marketplace";
import { HeaderTypes } from "../../navigation/HeaderTypes";
import { ButtonsSet } from "../../navigation/NavigationKit";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { useIsHere } from "../../utils/useIsHere";
import type { AddressData } from "../AddressData";
import type { AddressMapScreenProps } from "../AddressMapScreen";
import type { AddressRequest } from "../AddressService";
import { getSelectedAddress } from "../getSelectedAddress";
import { useAddressActions } from "../useAddressActions";
import { type AddressDraft, AddressForm } from "./AddressForm";

export interface AddressFormScreenProps
  extends ScreenProps,
    Pick<AddressMapScreenProps, "onCreateAddress" | "onCreateUnseen" | "isCollectionPointSelection"> {
  /** The one to change, or what the map says of a new one. */
  address: AddressData;
  /** Of the address that an earlier form has saved after it was left for the map. This one corrects it. */
  getUnseenId?: () => AddressData["id"];
  /**
   * What an earlier form held when it was left for the map; the place in `address` still wins over
   * it.
   */
  draft?: AddressDraft;
  onDraft?: (draft: AddressDraft) => void;
}

/** Creates an address, or changes one. */
export const AddressFormScreen: ScreenComponent = (props: AddressFormScreenProps) => {
  const { navigator } = props;
  return Marketplace.isGrocery() ? (
    <OfGroceryCustomer navigator={navigator} {...headerOf(props)}>
      <AddressPage {...props} />
    </OfGroceryCustomer>
  ) : (
    <OfCustomer navigator={navigator}>
      <AddressPage {...props} />
    </OfCustomer>
  );
};
AddressFormScreen.options = (passProps) => {
  // The address may be missing from the props here, in which case the title is that of a new one.
  const { id } = (passProps as Partial<AddressFormScreenProps>).address ?? {};
  const isNew = id === undefined;
  return {
    topBar: {
      visible: !Marketplace.isGrocery(),
      title: { text: I18n.t(isNew ? "address_new" : "address_edit") },
      // A new one comes from the map, which is still there behind it.
      ...(isNew && ButtonsSet.buttons(HeaderTypes.BACK_NO_LOGO)),
    },
  };
};

/** Of groceries' modal. */
const headerOf = ({ address }: AddressFormScreenProps) => ({
  headerTitle: I18n.t("grocery_modal_header_address_edti"),
  shouldRenderBackButton: !address?.id,
});

function AddressPage(props: AddressFormScreenProps) {
  const { navigator, onCreateAddress, isCollectionPointSelection } = props;
  const { message, isLoading, giftEnabled } = useAppSelector(({ address }) => address);
  const firstName = useAppSelector(({ customer }) => customer.firstName);
  const lastName = useAppSelector(({ customer }) => customer.lastName);
  const phone = useAppSelector(({ customer }) => customer.primaryPhoneNumber);
  const { createAddress, updateAddress, clearMessage } = useAddressActions();
  const isHere = useIsHere();
  useEffect(() => {
    // Another screen's failure is none of this form.
    clearMessage();
    return () => void clearMessage();
  }, [clearMessage]);

  /** The map that leads here stands in a sheet of its own, or in a tab, whose first screen is left then. */
  const close = async () => {
    // A rejected `dismissModal` counts as "no sheet was closed", so it too leads to the first
    // screen of the tab.
    if (!(await navigator.dismissModal().catch(() => undefined))) await navigator.popToRoot();
  };

  // Runs after a creation and after the correction of an unseen address. A creation passes two
  // arguments, so a book of one address means selected and a book of three means not; a correction
  // says so itself. Reload and tracking come before the check for the screen because they are due
  // even if it has been closed.
  const onCreated = (
    addresses: readonly AddressData[],
    id: AddressData["id"],
    // The first address is the selected one from now on.
    isSelected = addresses.length === 1,
  ) => {
    if (isSelected) InitUtil.triggerCartAndCatalogReload();
    const created = addresses.find((address) => address.id === id);
    if (Marketplace.isGrocery() && created) {
      GroceryAnalytics.trackAddressCreated(created.lat, created.lng);
    }
    // Nothing is dismissed here, since the customer may be on another screen by now that would be
    // closed instead.
    if (!isHere()) return props.onCreateUnseen?.(addresses, id);
    // Not awaited, so `onCreateAddress` runs at once, and a failure to close doesn't hold it up.
    void close().catch(() => undefined);
    onCreateAddress?.(addresses, id);
  };

  // Say an earlier form saved address 7 after it was left for the map. This one then finds 7 in
  // the book and updates it. If 7 has been deleted meanwhile, it isn't found and a new address is
  // created.
  const create = (address: AddressRequest) => {
    const unseenId = props.getUnseenId?.();
    // Without the check for undefined, an address lacking an id would match when there is no
    // unseen one.
    const unseen = InitUtil.getAddresses().find(({ id }) => id !== undefined && id === unseenId);
    // A saved place on the map can't turn into a collection point.
    const isOther = address.type === FormUtils.TYPE_COLLECTION && unseen?.type === FormUtils.TYPE_LATLNG;
    if (!unseen || isOther) {
      createAddress(address, onCreated);
      return;
    }
    updateAddress(unseenId, { ...address, id: unseenId }, () => {
      // The update's callback gets no arguments, so the book is read again here.
      const addresses = InitUtil.getAddresses();
      // The book's length says nothing after an update: the corrected address may be the selected
      // one among several.
      onCreated(addresses, unseenId, getSelectedAddress(addresses).id === unseenId);
    });
  };

  const submit = (address: AddressRequest) => {
    if (address.id === undefined) {
      create(address);
      return;
    }
    updateAddress(address.id, address, () => {
      // Cart and catalog depend on the place of delivery, so changing an address that isn't
      // selected needs no reload.
      if (address.defaultShipping) InitUtil.triggerCartAndCatalogReload();
      void navigator.dismissModal();
    });
  };

  // In the initial values the later spread wins: the customer's data fills gaps, the draft
  // replaces it with what was typed, and `address` brings the latest place from the map.
  const form = (
    <FeedbackView message={message} offsetHeader="none">
      {() => (
        <AddressForm
          address={{ firstName, lastName, phone, ...props.draft?.values, ...props.address }}
          draft={props.draft}
          onDraft={props.onDraft}
          isLoading={isLoading}
          giftEnabled={giftEnabled}
          navigator={navigator}
          isCollectionPointSelection={isCollectionPointSelection}
          onSubmit={submit}
        />
      )}
    </FeedbackView>
  );
  if (!Marketplace.isGrocery()) return <ScreenView>{form}</ScreenView>;
  return (
    <GroceryModal navigator={navigator} {...headerOf(props)}>
      {form}
    </GroceryModal>
  );
}
