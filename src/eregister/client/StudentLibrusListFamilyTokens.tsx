import { SignedIn } from "@/account";
import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { Accounts } from "./account-list";
import type { Id } from "./dataset/records";
import { AccountsPage } from "./page";

/** The accounts of the schools' register that belong to one member of the household, or to nobody in it. */
class StudentLibrusListFamilyTokens extends ScreenBase {
  static componentName = "StudentLibrusListFamilyTokens";
  backPress = this.leave;

  render() {
    const { personId = false, debugAuthCode } = this.parameters<"StudentLibrusListFamilyTokens">();
    return (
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
    );
  }
}

export default withCommonContext(StudentLibrusListFamilyTokens);
