import { Component, type ComponentType, type ReactNode } from "react";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import type { ScreenEntry, ScreenProps } from "../navigation/screens";
import { OfCustomer } from "./OfCustomer";
import { SheetOfCustomer } from "./SheetOfCustomer";

type Frame = ComponentType<{ navigator: ScreenNavigator; children: ReactNode }>;

const within =
  (Frame: Frame) =>
  <Params,>({ load, ...entry }: ScreenEntry<Params>): ScreenEntry<Params> => ({
    ...entry,
    load: async () => {
      const { default: Screen } = await load();
      return {
        default: class extends Component<ScreenProps & Params> {
          static displayName = Screen.displayName ?? Screen.name;
          static options = Screen.options;

          override render() {
            return (
              <Frame navigator={this.props.navigator}>
                <Screen {...this.props} />
              </Frame>
            );
          }
        },
      };
    },
  });

/** Of a table of screens: one that shows what only customers have. Whom the server has forgotten signs in again. */
export const forCustomers = within(OfCustomer);

/** The same for a sheet. */
export const sheetForCustomers = within(SheetOfCustomer);
