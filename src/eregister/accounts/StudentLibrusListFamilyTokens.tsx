import { SignedIn } from "@/account";
import type { Id } from "@/services/values";
import { screen } from "@/ui/screen";
import { Accounts } from "./account-list";
import { AccountsPage } from "./page";

/** The accounts of the schools' register that belong to one member of the household, or to nobody in it. */
export default screen("StudentLibrusListFamilyTokens", ({ personId = false, debugAuthCode }) => (
  <AccountsPage>
    <SignedIn>
      {(person) => (
        <Accounts
          key={String(personId)}
          owner={person.person_id as Id}
          member={personId}
          isDebug={Boolean(debugAuthCode)}
        />
      )}
    </SignedIn>
  </AccountsPage>
));
