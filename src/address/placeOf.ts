import { joinWords } from "../i18n/joinWords";
import type { AddressData } from "./AddressData";

/** Where an address is, in one line. The street of a collection point is its area. */
export const placeOf = ({ streetAddress, area, city }: AddressData): string =>
  joinWords([streetAddress === area ? undefined : streetAddress, area, city?.name]);
