import { expect, test, vi } from "vitest";
import { Common } from "@/common";
import { pressBack } from "@/platform/back";
import type { Navigation } from "@/services/context";
import { onBackIn } from "./back";
import { coverStack } from "./in-front";

test("without a network, the back button folds the ticket's code, whatever opens beneath it", () => {
  Common.closeAlertOrExecute = async (act) => act();
  const fold = vi.fn();
  const leaveApp = vi.fn();
  coverStack("no network", true);
  onBackIn({}, fold);
  onBackIn({ navigation: { isFocused: () => true } as Navigation }, leaveApp);
  pressBack();
  expect(leaveApp).not.toHaveBeenCalled();
  expect(fold).toHaveBeenCalledOnce();
});
