import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { OPACITY_CHANGED } from '@common/event/eventNames';
import { getCoverWidth, isWeb } from '@common/style/device';
import { isStill } from '@common/ui/motion';
import { HEAD_VIEW_HEIGHT } from '@common/view/header/HeaderView';
import { action, observable } from 'mobx';
import type { RefObject } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { type ViewPosition, ViewScrollHelper } from './ViewScrollHelper';

export const TAB_HEIGHT = 43;
/** The cover picture at the top of a detail page. */
export const COVER_HEIGHT = (250 * getCoverWidth()) / 375;

type ScrollEvent = NativeSyntheticEvent<Pick<NativeScrollEvent, 'contentOffset'>>;
/** Views may come and go while the page scrolls. */
type Views = RefObject<View | null>[];

/** Set without a new drawing, for every step of a scroll. */
export function setOpacity(view: View, opacity: number) {
  if (view.setNativeProps) view.setNativeProps({ style: { opacity } });
  else (view as unknown as HTMLElement).style.opacity = String(opacity);
}

/** Ties a long page to its header, which fades in over the cover, and to the tabs of its sections. */
export class PositionStore {
  @observable accessor tabVisible = false;
  /** The section in view. */
  @observable accessor tabIndex = 0;
  /** Off while the page travels to a section by itself. */
  @observable accessor scrollEnable = true;
  /** 0 while the cover is in view, 1 past it. */
  @observable accessor opacity = 0;
  /** In a community: whether the last section has reached the top. */
  @observable accessor showPlate = false;

  scrollViewHeight = 0;
  /** The section views by the numbers of their tabs, in whatever order they stand on the page. */
  refArr: (View | null | undefined)[] = [];
  offsetArr: (ViewPosition | null | undefined)[] = [];
  viewScrollRefLayout: PositionStore['offsetArr'] = [];
  scrollRef: ScrollView | null = null;
  timer?: ReturnType<typeof setTimeout>;
  /** Where the page travels to by itself: a section, and the place that it had at the last start. */
  private travel?: { index: number; y: number };
  lastNativeEventY = 0;

  private readonly pageHeadHeight: number;
  /** What a press on a tab leaves above its section. */
  headHeight: number;
  /** How far the page has scrolled when its header is fully there. */
  opacityMaxHeight: number;

  constructor(
    statusBarHeight: number,
    readonly useScreen: 'courseDetail' | 'community' = 'courseDetail',
  ) {
    this.pageHeadHeight = statusBarHeight + HEAD_VIEW_HEIGHT;
    this.headHeight = TAB_HEIGHT + statusBarHeight + (isWeb() ? 0 : HEAD_VIEW_HEIGHT);
    this.opacityMaxHeight = COVER_HEIGHT - this.pageHeadHeight;
  }

  /** For the page's root view. */
  wrapperRootProps() {
    return {
      style: { flex: 1 },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => this.setScrollViewHeight(nativeEvent.layout.height),
    };
  }

  /** For the page's scroll view, with the views that fade in while the cover leaves. */
  scrollViewProps(views: Views = []) {
    return {
      style: { flex: 1 },
      ref: this.setScrollRef,
      scrollEnabled: this.scrollEnable,
      scrollEventThrottle: 16,
      showsVerticalScrollIndicator: false,
      onScroll: (event: ScrollEvent) => this.measure(event, views),
    };
  }

  /** For a section's view, which stands right in the scroll view. */
  sectionProps(index: number) {
    return {
      ref: (view: View | null) => {
        this.refArr[index] = view;
      },
      onLayout: (event: LayoutChangeEvent) => this.onLayout(event, index),
    };
  }

  private setScrollRef = (view: ScrollView | null) => {
    this.scrollRef = view;
  };

  /** A section was laid out. Browsers tell its place when it is measured. */
  onLayout({ nativeEvent }: LayoutChangeEvent, index: number) {
    if (!isWeb()) this.offsetArr[index] = { pageY: 0, ...this.offsetArr[index], y: nativeEvent.layout.y };
  }

  tabPress = (index: number) => {
    const section = this.offsetArr[index];
    if (!section) return;
    this.setScrollEnable(false);
    this.setTabIndex(index);
    this.travelTo(index, section.y);
  };

  private travelTo(index: number, y: number) {
    this.travel = { index, y };
    this.delayResumeScrollEnable();
    this.scrollRef?.scrollTo({ y: y - this.restingPlace(), animated: !isStill() });
  }

  /** Rows have their true height only once they were in sight, so the section may lie further away by now. */
  private async arrive() {
    const { travel } = this;
    if (travel) {
      this.viewScrollRefLayout = await ViewScrollHelper.getY(this.refArr);
      if (travel !== this.travel) return;
      this.handleMeasureLayout();
      const y = this.offsetArr[travel.index]?.y ?? travel.y;
      if (Math.abs(y - travel.y) > 1) return this.travelTo(travel.index, y);
      this.travel = undefined;
    }
    this.setScrollEnable(true);
  }

  /** How far below the page's top a press on a tab brings its section. */
  private restingPlace() {
    return this.headHeight - (isWeb() ? 0 : 8);
  }

  async measure({ nativeEvent }: ScrollEvent, views: Views) {
    this.lastNativeEventY = nativeEvent.contentOffset.y;
    this.handlerHeaderOpacity(this.lastNativeEventY, views);
    this.delayResumeScrollEnable();
    this.viewScrollRefLayout = await ViewScrollHelper.getY(this.refArr);
    this.handleMeasureLayout();
  }

  @action handlerHeaderOpacity(offset: number, views: Views) {
    this.opacity = offset < this.opacityMaxHeight ? 0 : 1;
    EventListenerHelper.sendEvent(OPACITY_CHANGED, this.opacity);
    const shown = this.opacity || Math.max(0, offset / this.opacityMaxHeight);
    for (const { current } of views) if (current) setOpacity(current, shown);
  }

  @action handleMeasureLayout() {
    const known = this.offsetArr;
    const isKnown = !isWeb() && known.length === this.viewScrollRefLayout.length;
    this.offsetArr = this.viewScrollRefLayout.map(
      (section, index) => section && { ...section, y: (isKnown && known[index]?.y) || section.y },
    );
    if (this.useScreen === 'community') this.followPlate();
    else this.followSections();
  }

  @action private followSections() {
    const sections = this.offsetArr.flatMap((section, index) => (section ? [{ ...section, index }] : []));
    sections.sort((a, b) => a.y - b.y);
    const edge = Math.min(this.scrollViewHeight, (sections[0]?.y ?? 0) - this.pageHeadHeight);
    const begun = sections.filter(({ pageY }) => pageY < edge);
    // Of several short ones the uppermost counts whose head is in sight: a press on its tab leads there.
    const current = begun.find(({ pageY }) => pageY > this.restingPlace() - 1) ?? begun.at(-1);
    this.tabVisible = current !== undefined && this.lastNativeEventY > this.pageHeadHeight;
    if (current && this.tabVisible && this.scrollEnable) this.tabIndex = current.index;
  }

  @action private followPlate() {
    const last = this.offsetArr.findLast(Boolean);
    if (last) this.showPlate = last.pageY <= 0;
    else this.tabVisible = false;
  }

  @action setTabVisible(visible: boolean) {
    this.tabVisible = visible;
  }

  @action setTabIndex(index: number) {
    this.tabIndex = index;
  }

  @action setScrollEnable(enable: boolean) {
    this.scrollEnable = enable;
  }

  @action setShowPlate(show: boolean) {
    this.showPlate = show;
  }

  setScrollViewHeight(height: number) {
    this.scrollViewHeight = height;
  }

  /** A page tells of its scrolling only while it moves, so silence means that it has arrived. */
  delayResumeScrollEnable() {
    this.clearLastDelay();
    this.timer = setTimeout(() => void this.arrive(), 100);
  }

  clearLastDelay() {
    clearTimeout(this.timer);
  }

  dispose() {
    this.travel = undefined;
    this.clearLastDelay();
  }
}
