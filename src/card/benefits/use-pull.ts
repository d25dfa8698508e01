import { useState } from "react";

/**
 * For a `PullToRefresh` whose spinner would cover a card or a ticket: it shows only after a pull, not while loading
 * by itself.
 */
export function usePull(renew: () => unknown) {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = async () => {
    setRefreshing(true);
    await renew();
    setRefreshing(false);
  };
  return { refreshing, onRefresh };
}
