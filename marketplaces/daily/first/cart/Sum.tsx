import type { StyleProp, TextStyle } from "react-native";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { isAmount } from "../../../../src/utils/isAmount";

/** What something comes to, as far as the server has said it. */
export const Sum = ({ price, style }: { price: number | undefined; style: StyleProp<TextStyle> }) =>
  isAmount(price) ? <Price allowFontScaling price={price} style={style} /> : <Text style={style}>–</Text>;
