/*
 * Flattens the nested table of provinces, cities and districts into one list of numbered areas
 * when the module loads, which both the name lookup and the route then search. The route answers
 * the direct children of one area, with 0 as the parent of the provinces.
 */
import { Hono } from 'hono';
import { ok } from '../kit';

/** Provinces with their cities, and the districts of each; one city has none, as in life. */
const CHINA: Record<string, Record<string, string>> = {
  北京市: { 北京市: '东城区 西城区 朝阳区 海淀区 丰台区 通州区' },
  上海市: { 上海市: '黄浦区 徐汇区 静安区 浦东新区 闵行区' },
  浙江省: { 杭州市: '上城区 拱墅区 西湖区 滨江区 余杭区', 宁波市: '海曙区 江北区 鄞州区' },
  广东省: { 广州市: '越秀区 海珠区 天河区 白云区 番禺区', 深圳市: '福田区 罗湖区 南山区 宝安区', 东莞市: '' },
  四川省: { 成都市: '锦江区 青羊区 武侯区 成华区', 绵阳市: '涪城区 游仙区' },
};

interface Area {
  id: number;
  parent: number;
  area_name: string;
}

/** Provinces are 1, 2 …, their cities 101, 102 …, the districts of these 10101, 10102 … */
const below = (parent: number, names: string[]): Area[] =>
  names.map((area_name, index) => ({ id: parent * 100 + index + 1, parent, area_name }));

const provinces = below(0, Object.keys(CHINA));
const cities = provinces.flatMap(({ id, area_name }) => below(id, Object.keys(CHINA[area_name])));
/**
 * Province ids count from 1 in key order, so parent - 1 is the province's index: city 302 has
 * parent 3 and index 2, 浙江省. Splitting an empty text gives one empty name, which the filter drops.
 */
const districts = cities.flatMap(({ id, parent, area_name }) =>
  below(id, CHINA[provinces[parent - 1].area_name][area_name].split(' ').filter(Boolean)),
);
const known = [...provinces, ...cities, ...districts];

export const areaName = (id: number | string) => known.find((area) => area.id === Number(id))?.area_name ?? '';

export const areas = new Hono().get('/api/app/sonArea/:id', (c) =>
  ok(
    known.filter(({ parent }) => parent === Number(c.req.param('id'))).map(({ id, area_name }) => ({ id, area_name })),
  ),
);
