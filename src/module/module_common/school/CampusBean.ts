/** A row of the school list: a province, a city, or a school with its district. */
export class CampusBean {
  /** The name of the province, the city or the school's district. */
  value = '';
  school = '';
  type: '' | 'province' | 'city' | 'school' = '';
  id = 0;
}
