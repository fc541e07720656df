import { useState } from 'react';

/**
 * Claims do not tell how far an applicant has come, so without a profile the gate guesses the first
 * step. True for as long as the account stays on the page that was guessed.
 */
export function useAddressGuessed(segments: readonly string[], withoutProfile: boolean): boolean {
  const [wasGuessed, setGuessed] = useState(false);
  const guessed = segments.join('/') === '(onboarding)/address' && (wasGuessed || withoutProfile);
  if (guessed !== wasGuessed) setGuessed(guessed);
  return guessed;
}
