/*
 * Registers the demo pages in two steps that belong together: the interface tells the type checker
 * which parameters each page takes, and DemoRoutes ties the same names to a screen, a path and
 * often a title. All screens come from one module that is imported lazily. A new page needs an
 * entry in both places and an export in ./screens.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number } from '@common/navigation/params';
import { publicPages } from '@common/navigation/routes';

/**
 * Merges these names into the RouteParams of the navigation module, so the pages are typed along
 * with those declared elsewhere. An empty object marks a page without parameters.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    useHookDemo: {};
    MobxTest: {};
    demoList: {};
    /**
     * Optional, so the page can also be opened without an id; its screen then passes 0 as the
     * fallback.
     */
    demoDetail: { id?: number };
    /**
     * Opens DemoScreen, whereas the similar name demo opens ListDemoScreen.
     */
    demos: {};
    tabs: {};
    datePicker: {};
    /**
     * Opens the wrapper DropdownMenuWrapperScreen, while dropdown_demo opens DropdownMenuScreen.
     */
    dropdown: {};
    dropdown_demo: {};
    demo: {};
    simple: {};
    section: {};
    load: {};
    list: {};
    filteredList: {};
    banner: {};
    refreshFrequently: {};
    stickScreen: {};
    PopoverTest: {};
    sliderDemo: {};
    comments: {};
    uploads: {};
    shareAndPay: {};
    demoPlayer: {};
    richText: {};
  }
}

/**
 * The import sits inside a function, so loading the routes does not load the screens. The names
 * passed to screen below are those of exports in ./screens.
 */
const screen = lazyScreens(() => import('./screens'));

/**
 * The keys are the names given to the router's push, and the paths are separate from them:
 * demoDetail has the path demo_detail. Its id is declared with number, because a value in an
 * address is text.
 */
export const DemoRoutes = publicPages({
  useHookDemo: { screen: screen('UseHookScreen'), path: 'use_hook_demo', title: 'hook' },
  MobxTest: { screen: screen('MobxTestScreen'), path: 'demo_mobx_test', title: 'mobx' },
  demoList: { screen: screen('DemoMobxStoreScreen'), path: 'demo_list', title: '' },
  demoDetail: { screen: screen('DemoMobxDetailScreen'), path: 'demo_detail', title: '', params: { id: number } },
  demos: { screen: screen('DemoScreen'), path: 'demos', title: '' },
  tabs: { screen: screen('TabsDemoScreen'), path: 'tabs_demo', title: '' },
  datePicker: { screen: screen('DatePickerScreen'), path: 'datePicker' },
  dropdown: { screen: screen('DropdownMenuWrapperScreen'), path: 'dropdown' },
  dropdown_demo: { screen: screen('DropdownMenuScreen'), path: 'dropdown_demo' },
  demo: { screen: screen('ListDemoScreen'), path: 'demo', title: 'Demo' },
  simple: { screen: screen('SimpleListDemoScreen'), path: 'simple', title: '简单列表' },
  section: { screen: screen('SectionListDemoScreen'), path: 'section', title: '多样式' },
  load: { screen: screen('LoadStateDemoScreen'), path: 'load', title: '加载' },
  list: { screen: screen('ListScreen'), path: 'list', title: '列表' },
  filteredList: { screen: screen('FilteredListScreen'), path: 'filtered_list', title: '筛选' },
  banner: { screen: screen('DemoBannerScreen'), path: 'banner', title: '轮播' },
  refreshFrequently: { screen: screen('RefreshFrequentlyDemoScreen'), path: 'refresh_frequently' },
  stickScreen: { screen: screen('StickHeaderScreen'), path: 'stick_screen' },
  PopoverTest: { screen: screen('PopoverTestScreen'), path: 'popover_test' },
  sliderDemo: { screen: screen('SliderDemoScreen'), path: 'slider_demo' },
  comments: { screen: screen('CommentDemoScreen'), path: 'comment_demo', title: '评论' },
  uploads: { screen: screen('UploadDemoScreen'), path: 'upload_demo', title: '上传' },
  shareAndPay: { screen: screen('ShareAndPayDemoScreen'), path: 'share_pay_test', title: '' },
  demoPlayer: { screen: screen('DemoPlayerScreen'), path: 'demo_player', title: '' },
  richText: { screen: screen('RichTextDemoScreen'), path: 'rich_text', title: '图文' },
});
