import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";

interface Props {
  /** Everything that the next step needs is there. */
  isReady: boolean;
  isSending?: boolean;
  onPress: () => unknown;
}

export function SendButton({ isReady, isSending, onPress }: Props) {
  const { t } = useLang("common");
  return (
    <AppButton
      text={t.text("next").toUpperCase()}
      mode={isReady ? "blue" : "gray"}
      disabled={!isReady}
      loading={isSending}
      onPress={onPress}
    />
  );
}
