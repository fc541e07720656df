import { useT } from '@/core/language/use-t';
import { IconButton } from '@/design-system/controls/icon-button';
import { IconEye, IconEyeOff } from '@/design-system/icons';
import { TOKENS } from '@/design-system/theme/tokens';

interface RevealButtonProps {
  revealed: boolean;
  onChange: (revealed: boolean) => void;
}

/** Shows and hides the text of a password field. */
export function RevealButton({ revealed, onChange }: RevealButtonProps) {
  const t = useT();

  return (
    <IconButton
      icon={revealed ? IconEyeOff : IconEye}
      label={revealed ? t('Нуух') : t('Харуулах')}
      size={18}
      iconSize={18}
      color={TOKENS.inkSubtle}
      onPress={() => onChange(!revealed)}
    />
  );
}
