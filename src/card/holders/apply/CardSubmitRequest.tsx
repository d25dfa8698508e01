import { StackActions } from "@react-navigation/native";
import { SignedIn } from "@/account";
import { useLang, useNavigation } from "@/services/context";
import type { RouteParameters } from "@/services/routes";
import { ScreenLayout, screen, useOpeningNumber } from "@/ui/screen";
import { Back } from "@/ui/screen/use-screen";
import { LoginFirst } from "./login-first";
import { Applicant } from "./request/wizard";

/** Applies for the resident card: the resident's own, or that of a member of the household. */
function CardSubmitRequest(asked: RouteParameters<"CardSubmitRequest">) {
  const { third_person, person_id, renew = 0, from_main = 0 } = asked;
  const { t } = useLang("cards");
  const navigation = useNavigation();
  const opening = useOpeningNumber();
  /** Opens the resident's cards, which may not have been open before. */
  const leave = () => {
    if (navigation?.isFocused()) navigation.dispatch(StackActions.popTo(from_main > 0 ? "Main" : "Cards"));
  };
  return (
    <ScreenLayout title={t.text("title")}>
      <Back onBack={leave} />
      <SignedIn guest={<LoginFirst />}>
        {(person) => (
          <Applicant
            key={opening}
            person={person}
            member={third_person === 1 ? person_id : undefined}
            isRenewal={renew > 0}
            onLeave={leave}
          />
        )}
      </SignedIn>
    </ScreenLayout>
  );
}

export default screen("CardSubmitRequest", CardSubmitRequest);
