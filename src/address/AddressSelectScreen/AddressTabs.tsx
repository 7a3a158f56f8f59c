/*
 * Divides the address book into a slide of delivery addresses and one of collection points, and
 * puts an EmptySlide where a group has no entries. The active tab is kept in `choice`: Tabs
 * reports a change through `changeTab`, and a new value in `choice` is sent back to Tabs through
 * its ref.
 */
import { useEffect, useRef } from "react";
import { I18n } from "../../i18n/I18n";
import { ScreenView } from "../../kit/ScreenView";
import { Tabs, type TabsHandle } from "../../kit/Tabs";
import { AddressTabType } from "../../store/statuses";
import { AddressesSlide } from "./AddressesSlide";
import type { ChoiceProps } from "./ChoiceCards";
import { EmptySlide } from "./EmptySlide";
import { styles } from "./styles";
import { groupOf } from "./useAddressChoice";

/** The main shop delivers, and keeps parcels in lockers and shops. */
export function AddressTabs({ choice, navigator }: ChoiceProps) {
  // The order here has to match the two titles given to Tabs below, or a slide would appear under
  // the wrong one.
  const slides = [AddressTabType.ADDRESSES, AddressTabType.COLLECTION].map((tab) => {
    const addresses = groupOf(choice.addresses, tab);
    const isCollection = tab === AddressTabType.COLLECTION;
    const add = () => choice.addAddress(isCollection);
    return addresses.length === 0 ? (
      <EmptySlide key={tab} isCollection={isCollection} onAdd={add} />
    ) : (
      <AddressesSlide
        key={tab}
        choice={choice}
        navigator={navigator}
        addresses={addresses}
        isCollection={isCollection}
        onAdd={add}
      />
    );
  });
  const { activeTab } = choice;
  const tabs = useRef<TabsHandle>(null);
  // Needed for a tab change that doesn't start in Tabs itself. It also runs after the first
  // render, where it repeats the initial index.
  useEffect(() => tabs.current?.setActiveIndex(activeTab), [activeTab]);
  return (
    <ScreenView>
      <Tabs
        ref={tabs}
        tabs={[I18n.t("address_tab"), I18n.t("locker_pickup_point_tab")]}
        views={slides}
        initialActiveTabIndex={activeTab}
        onTabChange={choice.changeTab}
        slideStyle={styles.slide}
      />
    </ScreenView>
  );
}
