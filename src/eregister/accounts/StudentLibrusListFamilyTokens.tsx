import { SignedIn } from "@/account";
import type { Id } from "@/services/values";
import { screen } from "@/ui/screen";
import { Accounts } from "./account-list";
import { AccountsPage } from "./page";

/** The linked accounts of one member of the household, or those that match nobody in the list of pupils. */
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
