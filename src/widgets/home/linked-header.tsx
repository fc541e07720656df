import { useNav } from '@/core/navigation/use-nav';
import { SectionHeader, SeeAllLink } from '@/design-system';
import { useRoleAccent } from '@/design-system/theme';

interface LinkedHeaderProps {
  title: string;
  label: string;
  href: string;
}

/** The title of a home's section, with a link to the screen that holds all of it. */
export function LinkedHeader({ title, label, href }: LinkedHeaderProps) {
  const { go } = useNav();
  const accent = useRoleAccent();

  return (
    <SectionHeader
      action={<SeeAllLink label={label} accent={accent.fg} onPress={() => go(href)} />}
    >
      {title}
    </SectionHeader>
  );
}
