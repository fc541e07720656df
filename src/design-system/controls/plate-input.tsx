import { useState } from 'react';
import { StyleSheet } from 'react-native';

import {
  cleanPlateDigits,
  cleanPlateLetters,
  PLATE_DIGITS,
  PLATE_LETTERS,
  typedPlateLetters,
} from '@/core/format/plate';
import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system/display/layout';

import { TextField } from './text-field';

interface PlateInputProps {
  value?: string;
  onChange: (plate: string) => void;
}

/** The digits and the letters of a vehicle plate, reported together as "1234 УБА". */
export function PlateInput({ value = '', onChange }: PlateInputProps) {
  const t = useT();
  const digits = cleanPlateDigits(value);
  const letters = cleanPlateLetters(value);

  // Echoing capitals into a word the keyboard is still composing makes Android repeat letters,
  // so the field keeps what was typed until the plate is changed from outside.
  const [typed, setTyped] = useState(letters);
  const [seen, setSeen] = useState(letters);
  if (letters !== seen) {
    setSeen(letters);
    if (cleanPlateLetters(typed) !== letters) setTyped(letters);
  }

  const changeLetters = (text: string) => {
    const next = typedPlateLetters(text);
    setTyped(next);
    onChange(`${digits} ${cleanPlateLetters(next)}`);
  };

  return (
    <HStack gap={8}>
      <TextField
        label={`${t('Улсын дугаар')} (1234)`}
        placeholder="1234"
        keyboardType="number-pad"
        maxLength={PLATE_DIGITS}
        value={digits}
        onChangeText={(text) => onChange(`${cleanPlateDigits(text)} ${letters}`)}
        style={styles.digits}
      />
      <TextField
        label={`${t('Улсын дугаар')} (УБА)`}
        placeholder="УБА"
        autoCapitalize="characters"
        autoComplete="off"
        maxLength={PLATE_LETTERS}
        value={typed}
        onChangeText={changeLetters}
        style={styles.letters}
      />
    </HStack>
  );
}

const styles = StyleSheet.create({
  digits: { width: 96, flexShrink: 0, letterSpacing: 1, textAlign: 'center' },
  letters: { flex: 1, minWidth: 0, letterSpacing: 2, textAlign: 'center' },
});
