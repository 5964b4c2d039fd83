import type { ComponentType } from 'react';
import { ErrorRegister } from './ErrorRegister';

/** Views that one feature draws and others show, by key: the home page lists courses without knowing their feature. */
export class ComponentManager {
  private readonly map = new Map<string, ComponentType<any> | null>();

  register(key: string, view: ComponentType<any> | null) {
    this.map.set(key, view);
  }

  get(key: string): ComponentType<any> {
    const view = this.map.get(key);
    if (view) return view;
    console.warn(`${key} not register View Or Component,Please check your code`);
    return ErrorRegister;
  }
}

export const globalComponentManager = new ComponentManager();
