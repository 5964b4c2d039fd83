/*
 * Draws a tree of nodes as indented rows. TreeCollapse and TreeNode call each other, passing the
 * same callbacks down and raising the level by one, until a node has no children or the deepest
 * level is reached. Each node remembers for itself whether it is open, and Unfolding animates the
 * room its children take. The name opens a row, and the count beside it starts practice.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { glide } from '@common/ui/motion';
import { outOfSight } from '@common/ui/outOfSight';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';

interface TreeCollapseProps<Node> {
  data: Node[];
  /**
   * Undefined is treated like an empty list, so a leaf needs no list of its own.
   */
  childrenOf(node: Node): Node[] | undefined;
  /** How many levels are shown. */
  deepest?: number;
  countText(node: Node): string;
  /** The student wants to practise this node. */
  onEnter(node: Node): void;
  /**
   * Left out by the outer caller, which starts at 1; the nested trees set it.
   */
  level?: number;
}

/** Groups of questions that open into smaller ones. */
export const TreeCollapse = <Node extends { id: number; name: string }>({ data, ...props }: TreeCollapseProps<Node>) =>
  data.map((node) => <TreeNode key={node.id} node={node} {...props} />);

type TreeNodeProps<Node> = Omit<TreeCollapseProps<Node>, 'data'> & { node: Node };

function TreeNode<Node extends { id: number; name: string }>({ node, ...props }: TreeNodeProps<Node>) {
  const { childrenOf, countText, onEnter, deepest = 5, level = 1 } = props;
  const [isOpen, setOpen] = useState(false);
  const children = childrenOf(node) ?? [];
  // With a deepest of 2, a node on level 1 opens when it has children, and one on level 2 does
  // not, so the recursion ends there.
  const canOpen = level < deepest && children.length > 0;
  const sign = () => {
    if (children.length > 0) {
      return isOpen ? globalImages.module_practise_ic_tree_open : globalImages.module_practise_ic_tree_close;
    }
    // Without children, the last level has a sign of its own.
    return level === deepest ? globalImages.module_practise_ic_tree_end : globalImages.module_practise_ic_tree_none;
  };
  // Each level moves the row 25 further in: level 1 starts at 15, level 2 at 40 and level 3 at 65,
  // before the size is adapted.
  return (
    <>
      <View style={[styles.row, { paddingLeft: adapterSize(15 + 25 * (level - 1)) }]}>
        <Touchable
          aria-expanded={canOpen ? isOpen : undefined}
          clickEnable={canOpen}
          style={styles.name}
          onPress={() => setOpen(!isOpen)}
        >
          <Picture source={sign()} style={styles.sign} />
          <Text numberOfLines={2} style={styles.nameText}>
            {node.name}
          </Text>
        </Touchable>
        <Touchable
          accessibilityLabel={`练习${node.name} ${countText(node)}`}
          style={styles.enter}
          onPress={() => onEnter(node)}
        >
          <Text style={styles.count}>{countText(node)}</Text>
          <Picture source={globalImages.module_practise_ic_tree_do} style={styles.do} />
        </Touchable>
      </View>
      {canOpen && (
        <Unfolding isOpen={isOpen}>
          <TreeCollapse data={children} {...props} level={level + 1} />
        </Unfolding>
      )}
    </>
  );
}

/** Takes its room bit by bit. What is in it is drawn when it opens for the first time. */
function Unfolding({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  // The natural height of the content, measured by onLayout. It is measured again when a nested
  // branch unfolds, so the outer branch grows along.
  const [height, setHeight] = useState(0);
  const wasOpened = useRef(false);
  // Once true it stays true, so a closed branch keeps its nodes and what was open in them. It is
  // set before the return reads it, which saves a second render.
  wasOpened.current ||= isOpen;
  const part = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // Height is a layout property, which the native driver cannot animate.
    const unfold = glide(part, { toValue: Number(isOpen), duration: 200, useNativeDriver: false });
    unfold.start();
    return () => unfold.stop();
  }, [part, isOpen]);
  // Half open, a content 200 high gets 100. The content is positioned absolutely, so the shrinking
  // frame cuts it off without changing the height that is measured.
  return (
    <Animated.View style={[styles.unfolding, { height: Animated.multiply(part, height) }]} {...outOfSight(!isOpen)}>
      <View style={styles.inside} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {wasOpened.current && children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 50, paddingRight: 15, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, paddingVertical: 12, flexDirection: 'row', alignItems: 'center' },
  sign: { width: 16, height: 16, marginRight: 10 },
  nameText: { flex: 1, fontSize: 14, color: globalColors.titleColor },
  enter: { paddingVertical: 12, paddingLeft: 10, flexDirection: 'row', alignItems: 'center' },
  count: { fontSize: 12, color: globalColors.supportColor },
  unfolding: { overflow: 'hidden' },
  inside: { position: 'absolute', width: '100%' },
  do: { width: 18, height: 18, marginLeft: 8 },
});
