import { useState } from "react";

/** For a `PullToRefresh` whose sign would lie over a card or a ticket: only whoever pulls sees it. */
export function usePull(renew: () => unknown) {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = async () => {
    setRefreshing(true);
    await renew();
    setRefreshing(false);
  };
  return { refreshing, onRefresh };
}
