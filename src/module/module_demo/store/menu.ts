/*
 * Serves a fixed menu, in sections of a title and its dishes, through afterDelay instead of at
 * once.
 */
import { afterDelay } from './afterDelay';

const menu = [
  { title: 'Main dishes', data: ['Pizza', 'Burger', 'Risotto'] },
  { title: 'Sides', data: ['French Fries', 'Onion Rings', 'Fried Shrimps'] },
  { title: 'Drinks', data: ['Water', 'Coke', 'Beer'] },
  { title: 'Desserts', data: ['Cheese Cake', 'Ice Cream'] },
];

export const fetchMenu = () => afterDelay(1000, menu);
