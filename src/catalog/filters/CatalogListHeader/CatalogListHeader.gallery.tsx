import { useState } from "react";
import type { Story } from "../../../kit/gallery";
import { galleryNavigator } from "../../../kit/galleryNavigator";
import type { CatalogNavPill, CatalogSearchQuery } from "../../CatalogPageData";
import { CatalogListHeader } from "./CatalogListHeader";

const express = { code: "express", name: "Express" };
const sameDay = { code: "dartex", name: "Today or tomorrow" };

/**
 * A filter may hold one value, a list or nothing; wrapping and flattening makes a list of each.
 * With `["Blue"]` the pill "Blue" is on and "Pink" is off.
 */
const pill = (name: string, search: CatalogSearchQuery): CatalogNavPill => ({
  code: name,
  name,
  filter: "colour",
  isSelected: [search.f?.colour].flat().includes(name),
});

/** The server would say which pills are on. */
function Example({ deliveries }: { deliveries: object[] }) {
  // Starts with "Blue" chosen, so a selected pill is there from the beginning.
  const [search, setSearch] = useState<CatalogSearchQuery>({ f: { colour: ["Blue"] } });
  return (
    <CatalogListHeader
      title="Mobiles"
      nbHits={1234}
      search={search}
      facets={[
        { code: "fulfillment", data: deliveries },
        { code: "brand", data: [{ code: "velqor", name: "Velqor", count: 12 }] },
      ]}
      navPills={[
        { code: "brand", name: "Brand" },
        ...["Blue", "Pink", "Green"].map((name) => pill(name, search)),
      ]}
      navigator={galleryNavigator()}
      onSearchChange={(changed, done) =>
        setTimeout(() => {
          // The new search is set before `done` ends the pill's loading, so the pill doesn't go
          // back to its old look in between.
          setSearch(changed);
          done?.();
        }, 800)
      }
      onFastDeliveryPress={() => undefined}
    />
  );
}

export default {
  title: "CatalogListHeader",
  isWide: true,
  states: [
    { name: "Several deliveries", render: () => <Example deliveries={[sameDay, express]} /> },
    { name: "Express alone", render: () => <Example deliveries={[express]} /> },
  ],
} satisfies Story;
