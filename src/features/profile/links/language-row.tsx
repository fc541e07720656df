import { useLang, useT } from '@/core/language/use-t';
import {
  LANGUAGE_LETTERS,
  LanguageChips,
  type LanguageChipsProps,
} from '@/widgets/profile/language-chips';

import { Row } from '../rows';

export function LanguageRow(chips: LanguageChipsProps) {
  const t = useT();
  const { lang } = useLang();

  return (
    <Row icon={LANGUAGE_LETTERS[lang]} label={t('Хэл')}>
      <LanguageChips {...chips} />
    </Row>
  );
}
