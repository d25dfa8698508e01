import { screen } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { LoginForm } from "./login-form";

export default screen("Login", ({ afterReset, afterRegistration }) => {
  const { navigation, leave } = useScreen();
  /** Back to the earlier screen. After a registration or a new password those are over, and the first page opens. */
  const leadOn = () => {
    if (!afterReset && !afterRegistration) leave();
    else if (navigation?.isFocused()) navigation.navigate("Main");
  };
  return <LoginForm afterReset={afterReset} onClose={leave} onSignedIn={leadOn} />;
});
