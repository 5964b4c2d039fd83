import { hostingApp } from '@common/host/hostingApp';
import type { ScreenProps } from '@common/navigation/routes';
import { useEffect } from 'react';
import { View } from 'react-native';

/** Leads from a live lesson to the class that it advertises, once the app around the page may have named itself. */
export function LiveToClassScreen(screen: ScreenProps<'LiveToClass'>) {
  const { id = 0 } = globalRouter.getParams(screen);
  useEffect(() => {
    const timer = setTimeout(() => hostingApp.open('classesDetail', { id, dis_type: 2 }), 500);
    return () => clearTimeout(timer);
  }, [id]);
  return wrapWithSafe(<View role="status" accessibilityLabel="跳转中" />);
}
