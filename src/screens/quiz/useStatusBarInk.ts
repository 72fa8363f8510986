import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StatusBar } from 'react-native';

/** The system's signs stand on the subject's ground too. Everywhere else in the app they are light. */
export function useStatusBarInk(isDarkMode: boolean) {
  useFocusEffect(
    useCallback(() => {
      if (isDarkMode) return;
      StatusBar.setBarStyle('dark-content', true);
      return () => StatusBar.setBarStyle('light-content', true);
    }, [isDarkMode]),
  );
}
