import { screen } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { LoginForm } from "./login-form";

export default screen("Login", ({ afterReset, afterRegistration }) => {
  const { navigation, leave } = useScreen();
  /** Back to where the person was; those screens are over for whoever has just registered or has a new password. */
  const leadOn = () => {
    if (!afterReset && !afterRegistration) leave();
    else if (navigation?.isFocused()) navigation.navigate("Main");
  };
  return <LoginForm afterReset={afterReset} onClose={leave} onSignedIn={leadOn} />;
});
