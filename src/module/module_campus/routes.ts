import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** "register": a new user says which school to register with. */
    campus: { source?: 'register' | 'select' };
  }
}

export const CampusRoutes: RouteTable = {};
