/*
 * Turns an address into at most three lines of text: the street with area and city, the country,
 * and the phone number.
 */
import type { AddressData } from "../../../../src/address/AddressData";
import { joinWords } from "../../../../src/i18n/joinWords";
import { Text } from "../../../../src/kit/Text";
import { contactText } from "../../../../src/utils/contactText";
import { stepStyles } from "./stepStyles";

/** Where a driver picks something up, and whom to call. */
export const AddressLines = ({ address }: { address: AddressData }) => {
  const { streetAddress, area, city, country, phone } = address;
  // Without a phone this entry is empty, and the filter below drops it with other empty lines.
  const lines = [joinWords([streetAddress, area, city?.name]), country?.name, phone && contactText(phone)];
  return lines.filter(Boolean).map((line) => (
    <Text key={line} allowFontScaling style={stepStyles.text}>
      {line}
    </Text>
  ));
};
