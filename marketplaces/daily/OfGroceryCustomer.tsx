import type { ReactNode } from "react";
import { OfCustomer } from "../../src/account/OfCustomer";
import { EmptyView } from "../../src/kit/EmptyView";
import { GroceryModal, type GroceryModalHeaderProps } from "./GroceryModalHeader";

interface Props extends GroceryModalHeaderProps {
  children: ReactNode;
}

/** Of a modal of what only customers have: guests sign in beneath the same header. */
export const OfGroceryCustomer = ({ children, ...header }: Props) => (
  <OfCustomer
    navigator={header.navigator}
    renderGuest={(signIn) => (
      <GroceryModal {...header}>
        <EmptyView type="SIGN_IN_REQUIRED" buttonAction={signIn} />
      </GroceryModal>
    )}
  >
    {children}
  </OfCustomer>
);
