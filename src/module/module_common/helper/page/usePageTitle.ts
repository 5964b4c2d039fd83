import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Names the page in the browser, where the route table cannot: its name depends on what it shows. */
export function usePageTitle(title = '') {
  const navigation = useNavigation();
  useEffect(() => {
    if (title) globalRouter.setTitle({ navigation }, title);
  }, [navigation, title]);
}
