/*
 * Gallery entries for the plan picker and for the masked card line, drawn with fixed sample data.
 */
import type { Story } from "../../kit/gallery";
import { MaskedCardComponent } from "../MaskedCardComponent";
import { EMIPlans } from "./EMIPlans";

const terms = ["Your bank divides the amount within three days."];

export default {
  title: "EMIPlans",
  isWide: true,
  states: [
    {
      name: "Of the chosen card's bank",
      // The last plan is disabled, so it appears faded and cannot be pressed; it also has no fee
      // and so lacks that line. Terms appear once a plan that has them is chosen.
      render: () => (
        <EMIPlans
          plans={[
            { id: "3", installment: "AED 200 a month", tenure: "3 months", fee: "No fee", terms },
            { id: "6", installment: "AED 102 a month", tenure: "6 months", fee: "2% fee", terms },
            { id: "12", installment: "AED 52 a month", tenure: "12 months", isDisabled: true },
          ]}
        />
      ),
    },
    {
      name: "MaskedCardComponent",
      render: () => <MaskedCardComponent maskedCardText="Paid with" maskedCard="**** 4242" />,
    },
  ],
} satisfies Story;
