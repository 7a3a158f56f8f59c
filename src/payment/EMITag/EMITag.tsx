import type { ScreenNavigator } from "../../navigation/ScreenNavigator";

export interface EMITagProps {
  emi?: Readonly<Record<string, unknown>>;
  navigator: ScreenNavigator;
  price: number;
  type: string;
  emiValue?: number | string;
  interestPercentage?: number | string;
  filterKeys?: readonly string[];
  showLink?: boolean;
}

/** What the price comes to in instalments. */
export function EMITag(_props: EMITagProps): null {
  return null;
}
