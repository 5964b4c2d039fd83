/*
 * Lays out a page with a counting ring, a row of buttons and a tree of question groups inside a
 * container that loads the data. It keeps no state: the container calls the owner's load and show,
 * and the owner hands the new count and groups back as props. Choosing a group goes straight to
 * the owner's onEnter.
 */
import { StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { type LoadDataContainerRef, LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import type { ComponentProps, ReactNode, RefObject } from 'react';
import { ScrollView, View } from 'react-native';
import type { QuestionGroup } from '../bean/practiseRecords';
import { CircleNumber } from './CircleNumber';
import { TreeCollapse } from './TreeCollapse';

interface QuestionBookProps {
  /**
   * The owner holds this handle of the load container; the page itself just passes it on.
   */
  ref: RefObject<LoadDataContainerRef | null>;
  title: string;
  ring: number;
  /**
   * CircleNumber runs up or down to this when it changes, with countName below it.
   */
  count: number;
  countName: string;
  buttons: ReactNode;
  /** Above the groups. */
  heading: ReactNode;
  /**
   * Two levels are shown, these groups and their children. A group without ques_num is shown with
   * a count of 0.
   */
  groups: QuestionGroup[];
  /**
   * Shown below the heading while groups is empty; the tree draws nothing then.
   */
  empty: ComponentProps<typeof EmptyStateView>;
  load(): Promise<unknown>;
  /**
   * Has to store what the page needs from the reply, as nothing of it is kept here.
   */
  show(reply: unknown): void;
  /**
   * Gets a group of either level, also one that has smaller groups in it.
   */
  onEnter(group: QuestionGroup): void;
}

/** A book of questions: how many there are, and in which groups. Whoever comes back to it sees the new numbers. */
export const QuestionBook = ({ ref, groups, ...book }: QuestionBookProps) =>
  wrapWithSafe(
    <>
      <HeaderView title={book.title} />
      <LoadDataContainerView ref={ref} onFetch={book.load} onLoadSuccess={book.show}>
        <ScrollView showsVerticalScrollIndicator={false}>
          <View style={styles.top}>
            <CircleNumber image={book.ring} number={book.count} text={book.countName} />
            <View style={styles.buttons}>{book.buttons}</View>
          </View>
          <View style={styles.groups}>
            {typeof book.heading === 'string' ? (
              <Text accessibilityRole="header" style={styles.heading}>
                {book.heading}
              </Text>
            ) : (
              book.heading
            )}
            {groups.length === 0 && <EmptyStateView {...book.empty} />}
            <TreeCollapse
              data={groups}
              deepest={2}
              childrenOf={({ child }) => child}
              countText={({ ques_num }) => `${ques_num ?? 0}道`}
              onEnter={book.onEnter}
            />
          </View>
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );

const styles = StyleSheet.create({
  top: { paddingVertical: 25, alignItems: 'center', backgroundColor: 'white' },
  buttons: { alignSelf: 'stretch', marginTop: 25, paddingHorizontal: 15, flexDirection: 'row', columnGap: 12 },
  groups: { marginTop: 10, paddingVertical: 15, backgroundColor: 'white' },
  heading: { marginLeft: 15, marginBottom: 5, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
});
