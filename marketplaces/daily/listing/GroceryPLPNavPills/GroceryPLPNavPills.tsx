/*
 * Shows rows of filter pills and turns a press into a request for a narrowed listing. A press
 * flips one pill in the local rows, and the payload is built from those rows together with the
 * selected shelf. `GroceryCatalogUtils` sends it and reports back through the callbacks passed in.
 */
import { ScrollView, View } from "react-native";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { GroceryNavPill } from "../CategoryNavigationStructure";
import { type FilterRequest, GroceryCatalogUtils } from "../GroceryCatalogUtils";
import { useAhead } from "../useAhead";
import { Pill } from "./Pill";

type Rows = readonly (readonly GroceryNavPill[])[];

/**
 * The payload is left out because it is built here at each press; the rest of the request comes
 * from the listing.
 */
interface Props extends Omit<FilterRequest, "payload"> {
  navPills: Rows;
  /** The shelf that is narrowed. */
  selectedMainFilterCode?: string;
  /** A filter request of the listing is under way. */
  isFiltering: boolean;
}

/**
 * Copies only the pressed row and pill and leaves the rows passed in untouched. Pressing index 1
 * of row 0 flips that pill, while row 1 stays the same object.
 */
const toggled = (rows: Rows, rowIndex: number, index: number): Rows =>
  rows.map((row, one) =>
    one !== rowIndex
      ? row
      : row.map((pill, place) => (place === index ? { ...pill, isSelected: !pill.isSelected } : pill)),
  );

/** Rows of pills, each of which narrows the listing by one press. */
export function GroceryPLPNavPills({ navPills, selectedMainFilterCode, isFiltering, ...request }: Props) {
  const [rows, choose] = useAhead(navPills, isFiltering);
  // Has to come after the hook, which must run on each render, also when there are no pills.
  if (rows.length === 0) return null;

  // `choose` hands back the rows with this press applied, so the payload does not wait for a
  // render. With shelf `fruit` and a pill of code `brand` and data `x` turned on, the filter is
  // `category: [fruit]`, `brand: [x]`.
  const onPillsChange = (rowIndex: number, index: number) =>
    GroceryCatalogUtils.handleFilteringCatalogItems({
      ...request,
      payload: GroceryCatalogUtils.getCatalogRequestPayload(
        selectedMainFilterCode,
        choose((rows) => toggled(rows, rowIndex, index)),
      ),
    });
  return (
    <View style={styles.block}>
      {rows.map((row, rowIndex) => (
        <ScrollView
          key={rowIndex}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        >
          {row.map((pill, index) => (
            <Pill
              key={`${pill.code}-${pill.data}`}
              pill={pill}
              rowIndex={rowIndex}
              index={index}
              numOfPillsInRow={row.length}
              onPillChange={onPillsChange}
            />
          ))}
        </ScrollView>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    paddingVertical: 4,
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  row: { paddingHorizontal: "$edgeSpacing", paddingVertical: 6 },
});
