import { EmptyView } from "../../kit/EmptyView";
import { present } from "../../utils/present";
import type { BankTransfers } from "../BankTransferData";
import { BankTransferTransaction } from "../BankTransferTransaction";
import { WalletList } from "../WalletList";

/** What the customer has sent to the bank. */
export const Transfers = ({ transfers }: Pick<BankTransfers, "transfers">) =>
  present(transfers).length === 0 ? (
    <EmptyView type="BANK_TRANSFERS" />
  ) : (
    <WalletList
      entries={transfers}
      renderEntry={({ transferAmount, ...transfer }, ground) => (
        <BankTransferTransaction {...transfer} transferAmount={String(transferAmount ?? "")} style={ground} />
      )}
    />
  );
