/*
 * Gallery entries that show the instalment tag in its three places: product page, checkout and
 * order.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { EMITagTypes } from "../../store/statuses";
import { EMITag } from "./EMITag";

/**
 * The sample price of 2400 lies above this minimum of 500; a price below it would draw no tag.
 */
const emi = { is_enabled: true, min_amount: 500 };

export default {
  title: "EMITag",
  isWide: true,
  states: [
    {
      name: "On a product's page",
      // Interest of 0 picks the wording for free instalments, with 200 as the monthly amount. The
      // link needs both showLink and a navigator.
      render: () => (
        <EMITag
          emi={emi}
          price={2400}
          emiValue={200}
          interestPercentage={0}
          type={EMITagTypes.PDP}
          showLink
          navigator={galleryNavigator()}
        />
      ),
    },
    {
      name: "In the checkout",
      // Without a monthly amount the general wording appears, in the muted colour.
      render: () => <EMITag emi={emi} price={2400} type={EMITagTypes.CHECKOUT} showIcon={false} />,
    },
    {
      name: "Of an order",
      // An instalment is enough by itself; price and minimum are not looked at.
      render: () => <EMITag emi={{ installment: 200 }} type={EMITagTypes.ORDER_SUMMARY} />,
    },
  ],
} satisfies Story;
