/*
 * Supplies the gallery with sample states for the donation picker, the thanks for a donation and
 * the gift messages. The samples share one charity, and the navigators come from galleryNavigator.
 */
import { useState } from "react";
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { DonationThank } from "../DonationThank";
import { GiftMessages } from "../GiftMessages";
import { Donation } from "./Donation";

const charity = {
  name: "Green Palms",
  message: "Every <b>AED 10</b> plants a mangrove on our coast.",
  logo: "https://cdn.zarn.example/emoji/1f334.png",
};

/**
 * Donation keeps no choice of its own, so this wrapper holds the amount and feeds it back. It
 * starts with 10 chosen; tapping 10 again sets 0, and then no amount is chosen.
 */
function Picker() {
  const [amount, setAmount] = useState(10);
  return (
    <Donation
      charity={charity}
      currentDonation={amount}
      navigator={galleryNavigator()}
      onChange={setAmount}
    />
  );
}

export default {
  title: "Donation",
  isWide: true,
  states: [
    { name: "In the checkout", render: () => <Picker />, shops: ["zarn"] },
    {
      name: "DonationThank",
      render: () => <DonationThank charity={charity} amount={10} navigator={galleryNavigator()} />,
    },
    {
      name: "GiftMessages",
      // The mark-up in the message is deliberate sample content, as is the single note.
      render: () => (
        <GiftMessages
          giftMessages={{
            message: "The parcel comes <b>without prices</b>.",
            notes: ["Omar gets a message when it is on its way."],
          }}
          navigator={galleryNavigator()}
        />
      ),
    },
  ],
} satisfies Story;
