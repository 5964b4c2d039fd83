/*
 * Registers the campaign and book pages: which parameters each takes, at which path it is found,
 * and which screen it shows. The type declaration at the top and the table below use the same
 * keys, and a new page needs an entry in both. The declaration serves the compiler alone; the
 * table is what exists at run time, with parsers for the parameters that come in an address.
 * Screens are named by their export and reached through a dynamic import.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, text } from '@common/navigation/params';
import { publicPages } from '@common/navigation/routes';

/**
 * Merges into the RouteParams interface of the shared routes module, so these names and parameters
 * become known wherever that interface is used. It adds nothing at run time.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    /** The course that comes with a book, by the number that its code carries. */
    bookPage: { clouseType?: number };
    /**
     * Only course_id is required. Each of the three has a parser of its own in the table, numbers
     * for isApp and course_id and text for title; a parameter added here needs one there too.
     */
    bookPageSuccess: { isApp?: number; course_id: number; title?: string };
    gotoNav: {};
    projectBeginStudy: {};
    StudyBegin2023: {};
    /**
     * This page, luckyHome, luckyTest and lucky202309 all carry the title 幸运抽奖, so only the key
     * and the path tell them apart.
     */
    lucky: {};
    luckyHome: {};
    luckyTest: {};
    DoubleTwelve: {};
    ChristmasAdv: {};
    NewYearAdv: {};
    /** Leads on to this class. */
    LiveToClass: { id: number };
    /** `cid`: the page that the school has set up. */
    BookPageNew: { cid: number };
    /**
     * From here on many paths are short forms of the key: Project_pageScreen202305 is found at
     * pgs2305, without the century. The path is written by hand for each page, so look it up in
     * the table instead of deriving it.
     */
    Project_pageScreen202305: {};
    Project_pageScreen202306: {};
    Project_pageScreen202307: {};
    Project_pageScreen2023618: {};
    Project_pageScreen20230802: {};
    Project_pageScreen20230803: {};
    Project_pageScreen202308: {};
    /** `index`: the tutor's id. */
    Project_pageScreen202308Detail: { index?: number };
    Project_pageScreen202309: {};
    Project_pageScreen20230925: {};
    lucky202309: {};
    /**
     * The detail page that belongs to this one has the path pgs2310Detail with a capital D, while
     * that of 202308 is written pgs2308detail.
     */
    Project_pageScreen202310: {};
    /** `index`: the year of the exam. */
    Project_pageScreen202310Detail: { index?: number };
    /**
     * An exception among the paths: this page is found at pgs23BE, which can't be told from the
     * key.
     */
    Project_pageScreen20231001: {};
    /**
     * The three DoubleT pages share the title 双十一. For the Qc and Tv pages the export's name puts
     * the suffix behind the year and in capitals, as in Project_pageScreenDoubleT2023QCScreen.
     */
    Project_pageScreenDoubleT2023: {};
    Project_pageScreenDoubleTQc2023: {};
    Project_pageScreenDoubleTTv2023: {};
  }
}

/**
 * The import stands inside a function, so loading the routes doesn't by itself load the screens.
 * The string given to screen must match an export of that module.
 */
const screen = lazyScreens(() => import('./screens'));

/**
 * The key is the name used inside the app, the path the one used in an address. They may differ
 * even in case alone: StudyBegin2023 is found at studyBegin2023, but BookPageNew keeps its
 * capital.
 */
export const ProjectPageRoutes = publicPages({
  bookPage: {
    screen: screen('BookPageScreen'),
    path: 'bookPage',
    title: '书课包',
    params: { clouseType: number },
  },
  bookPageSuccess: {
    screen: screen('BookPageSuccessScreen'),
    path: 'bookPageSuccess',
    title: '领取成功',
    params: { isApp: number, course_id: number, title: text },
  },
  projectBeginStudy: { screen: screen('ProjectBeginStudyScreen'), path: 'projectBeginStudy', title: '开学季' },
  StudyBegin2023: { screen: screen('StudyBegin2023Screen'), path: 'studyBegin2023', title: '开学季' },
  gotoNav: { screen: screen('GotoNavScreen'), path: 'gotoNav', title: '测试交互' },
  lucky: { screen: screen('LuckScreen'), path: 'lucky', title: '幸运抽奖' },
  luckyHome: { screen: screen('LuckHomScreen'), path: 'luckyHome', title: '幸运抽奖' },
  luckyTest: { screen: screen('LuckTestScreen'), path: 'luckyTest', title: '幸运抽奖' },
  DoubleTwelve: { screen: screen('DoubleTwelveScreen'), path: 'doubleTwelve', title: '双12活动' },
  ChristmasAdv: { screen: screen('ChristmasAdvScreen'), path: 'christmasAdv', title: '双旦活动' },
  NewYearAdv: { screen: screen('NewYearAdvScreen'), path: 'newYearAdv', title: '新年活动' },
  LiveToClass: { screen: screen('LiveToClassScreen'), path: 'liveToClass', title: '跳转中', params: { id: number } },
  BookPageNew: { screen: screen('BookPageNewScreen'), path: 'BookPageNew', title: '书课包', params: { cid: number } },
  Project_pageScreen202305: { screen: screen('Project_pageScreen202305Screen'), path: 'pgs2305', title: '五月活动' },
  Project_pageScreen202306: { screen: screen('Project_pageScreen202306Screen'), path: 'pgs2306', title: '六月活动' },
  Project_pageScreen202307: { screen: screen('Project_pageScreen202307Screen'), path: 'pgs2307', title: '7月活动' },
  Project_pageScreen2023618: { screen: screen('Project_pageScreen2023618Screen'), path: 'pgs23618', title: '618活动' },
  Project_pageScreen20230802: {
    screen: screen('Project_pageScreen20230802Screen'),
    path: 'pgs230802',
    title: '8月活动',
  },
  Project_pageScreen20230803: {
    screen: screen('Project_pageScreen20230803Screen'),
    path: 'pgs230803',
    title: '七夕活动',
  },
  Project_pageScreen202308: { screen: screen('Project_pageScreen202308Screen'), path: 'pgs2308', title: '学长学姐' },
  Project_pageScreen202308Detail: {
    screen: screen('Project_pageScreen202308DetailScreen'),
    path: 'pgs2308detail',
    title: '学长学姐',
    params: { index: number },
  },
  Project_pageScreen202309: { screen: screen('Project_pageScreen202309Screen'), path: 'pgs2309', title: '开学季' },
  Project_pageScreen20230925: {
    screen: screen('Project_pageScreen20230925Screen'),
    path: 'pgs230925',
    title: '开学季',
  },
  lucky202309: { screen: screen('Luck202309Screen'), path: 'lucky202309', title: '幸运抽奖' },
  Project_pageScreen202310: { screen: screen('Project_pageScreen202310Screen'), path: 'pgs2310', title: '国庆活动' },
  Project_pageScreen202310Detail: {
    screen: screen('Project_pageScreen202310DetailScreen'),
    path: 'pgs2310Detail',
    title: '国庆活动',
    params: { index: number },
  },
  Project_pageScreen20231001: {
    screen: screen('Project_pageScreen20231001Screen'),
    path: 'pgs23BE',
    title: '考前活动',
  },
  Project_pageScreenDoubleT2023: {
    screen: screen('Project_pageScreenDoubleT2023Screen'),
    path: 'pgsdoubleT23',
    title: '双十一',
  },
  Project_pageScreenDoubleTQc2023: {
    screen: screen('Project_pageScreenDoubleT2023QCScreen'),
    path: 'pgsdoubleTQc23',
    title: '双十一',
  },
  Project_pageScreenDoubleTTv2023: {
    screen: screen('Project_pageScreenDoubleT2023TVScreen'),
    path: 'pgsdoubleTTv23',
    title: '双十一',
  },
});
