import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const UNREAD_MS = 500;

/**
 * Lies over what has just opened. A tap this soon was meant for what lay beneath, and confirms nothing
 * that nobody has read.
 */
export function UnreadShield() {
  const [read, setRead] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setRead(true), UNREAD_MS);
    return () => clearTimeout(timer);
  }, []);

  return read ? null : <View style={StyleSheet.absoluteFill} />;
}
