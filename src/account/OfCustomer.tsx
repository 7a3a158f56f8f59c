import { type ReactNode, Suspense, use, useMemo, useState } from "react";
import { EmptyView } from "../kit/EmptyView";
import { BeginAnew } from "../kit/FeedbackView";
import { ScreenView } from "../kit/ScreenView";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { useAppSelector } from "../store/AppHooks";
import { CustomerState } from "../store/states";
import { customerStatusHandler } from "./customerStatusHandler";
import { useOwner } from "./useOwner";

interface Props {
  navigator: ScreenNavigator;
  /** What guests see instead of the usual view. */
  renderGuest?: (signIn: () => void) => ReactNode;
  /** Also hides it from customers for now. */
  isHidden?: boolean;
  children: ReactNode;
}

/**
 * A screen of what only customers have, which begins anew for each of them. Guests can sign in. Whom the server has
 * forgotten does so, too, and goes on with what they had begun.
 */
export function OfCustomer({ navigator, renderGuest, isHidden = false, children }: Props) {
  const isGuest = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_OUT);
  const owner = useOwner();
  return (
    <>
      {isGuest ? <Guest navigator={navigator} renderGuest={renderGuest} /> : null}
      {owner ? (
        <Begun key={owner.id} isHidden={isGuest || isHidden}>
          {children}
        </Begun>
      ) : null}
    </>
  );
}

function Guest({ navigator, renderGuest }: Pick<Props, "navigator" | "renderGuest">) {
  const signIn = () => customerStatusHandler(navigator, signIn, () => undefined);
  if (renderGuest) return renderGuest(signIn);
  return (
    <ScreenView>
      <EmptyView type="SIGN_IN_REQUIRED" buttonAction={signIn} />
    </ScreenView>
  );
}

/** Keeps what was typed and chosen while it is hidden. Nothing of it is drawn, seen or reached by then. */
function Begun({ isHidden, children }: { isHidden: boolean; children: ReactNode }) {
  const [turn, setTurn] = useState(0);
  const [forever] = useState(() => new Promise<never>(() => undefined));
  const beginAnew = useMemo(() => (isHidden ? undefined : () => setTurn((last) => last + 1)), [isHidden]);
  return (
    <BeginAnew value={beginAnew}>
      <Suspense key={turn}>
        <Held until={isHidden ? forever : undefined}>{children}</Held>
      </Suspense>
    </BeginAnew>
  );
}

/** What waits for something is hidden as it stands, until then. */
function Held({ until, children }: { until?: Promise<never>; children: ReactNode }) {
  if (until) use(until);
  return children;
}
