import { Component } from "react";
import type { ScreenEntry, ScreenProps } from "../navigation/screens";
import { OfCustomer } from "./OfCustomer";

/** Of a table of screens: one that shows what only customers have. Whom the server has forgotten signs in again. */
export const forCustomers = <Params,>({ load, ...entry }: ScreenEntry<Params>): ScreenEntry<Params> => ({
  ...entry,
  load: async () => {
    const { default: Screen } = await load();
    return {
      default: class extends Component<ScreenProps & Params> {
        static displayName = Screen.displayName ?? Screen.name;
        static options = Screen.options;

        override render() {
          return (
            <OfCustomer navigator={this.props.navigator}>
              <Screen {...this.props} />
            </OfCustomer>
          );
        }
      },
    };
  },
});
