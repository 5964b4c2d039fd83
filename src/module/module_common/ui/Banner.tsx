import Carousel from '@ant-design/react-native/lib/carousel';
import type { ComponentProps } from 'react';

/** Slides that turn by themselves. Their height comes with the `style`. */
export const Banner = (props: ComponentProps<typeof Carousel>) => <Carousel autoplay {...props} />;
