import {
  Align,
  BoxSizing,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
  type Node as YogaNode,
} from 'yoga-layout/load';

import type { Props } from './nodes';

const ALIGN: Record<string, Align> = {
  auto: Align.Auto,
  'flex-start': Align.FlexStart,
  center: Align.Center,
  'flex-end': Align.FlexEnd,
  stretch: Align.Stretch,
  baseline: Align.Baseline,
  'space-between': Align.SpaceBetween,
  'space-around': Align.SpaceAround,
  'space-evenly': Align.SpaceEvenly,
  start: Align.FlexStart,
  end: Align.FlexEnd,
};

const EDGES: Record<string, Edge> = {
  '': Edge.All,
  Horizontal: Edge.Horizontal,
  Inline: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Block: Edge.Vertical,
  Left: Edge.Left,
  Right: Edge.Right,
  Top: Edge.Top,
  Bottom: Edge.Bottom,
  Start: Edge.Start,
  End: Edge.End,
  InlineStart: Edge.Start,
  InlineEnd: Edge.End,
  BlockStart: Edge.Top,
  BlockEnd: Edge.Bottom,
};

const POSITIONS: Record<string, Edge> = {
  inset: Edge.All,
  insetInline: Edge.Horizontal,
  insetBlock: Edge.Vertical,
  left: Edge.Left,
  right: Edge.Right,
  top: Edge.Top,
  bottom: Edge.Bottom,
  start: Edge.Start,
  end: Edge.End,
};

/** Properties whose value goes to Yoga as it is. */
const PLAIN = {
  flex: 'setFlex',
  flexGrow: 'setFlexGrow',
  flexShrink: 'setFlexShrink',
  flexBasis: 'setFlexBasis',
  width: 'setWidth',
  height: 'setHeight',
  minWidth: 'setMinWidth',
  minHeight: 'setMinHeight',
  maxWidth: 'setMaxWidth',
  maxHeight: 'setMaxHeight',
} as const;

const GAPS = { gap: Gutter.All, rowGap: Gutter.Row, columnGap: Gutter.Column } as const;

/** Properties with a word for each choice. */
const CHOICES: Record<string, { set: (yoga: YogaNode, value: any) => void; values: Record<string, number> }> =
  {
    flexDirection: {
      set: (yoga, value) => yoga.setFlexDirection(value),
      values: {
        row: FlexDirection.Row,
        column: FlexDirection.Column,
        'row-reverse': FlexDirection.RowReverse,
        'column-reverse': FlexDirection.ColumnReverse,
      },
    },
    flexWrap: {
      set: (yoga, value) => yoga.setFlexWrap(value),
      values: { nowrap: Wrap.NoWrap, wrap: Wrap.Wrap, 'wrap-reverse': Wrap.WrapReverse },
    },
    justifyContent: {
      set: (yoga, value) => yoga.setJustifyContent(value),
      values: {
        'flex-start': Justify.FlexStart,
        center: Justify.Center,
        'flex-end': Justify.FlexEnd,
        'space-between': Justify.SpaceBetween,
        'space-around': Justify.SpaceAround,
        'space-evenly': Justify.SpaceEvenly,
      },
    },
    alignItems: { set: (yoga, value) => yoga.setAlignItems(value), values: ALIGN },
    alignSelf: { set: (yoga, value) => yoga.setAlignSelf(value), values: ALIGN },
    alignContent: { set: (yoga, value) => yoga.setAlignContent(value), values: ALIGN },
    position: {
      set: (yoga, value) => yoga.setPositionType(value),
      values: { absolute: PositionType.Absolute, static: PositionType.Static },
    },
    display: {
      set: (yoga, value) => yoga.setDisplay(value),
      values: { none: Display.None, contents: Display.Contents },
    },
    boxSizing: {
      set: (yoga, value) => yoga.setBoxSizing(value),
      values: { 'content-box': BoxSizing.ContentBox },
    },
    overflow: { set: (yoga, value) => yoga.setOverflow(value), values: { scroll: Overflow.Scroll } },
  };

function setEdge(yoga: YogaNode, key: string, value: any) {
  const [, kind, side = ''] = /^(margin|padding)(.*)$/.exec(key) ?? /^(border)(.*)Width$/.exec(key) ?? [];
  const edge = EDGES[side];
  if (!kind || edge === undefined) return;
  if (kind === 'margin') yoga.setMargin(edge, value);
  else if (kind === 'padding') yoga.setPadding(edge, value);
  else yoga.setBorder(edge, value);
}

export function styleYoga(yoga: YogaNode, props: Props) {
  for (const [key, value] of Object.entries(props)) {
    if (value === null || value === undefined) continue;
    const choice = CHOICES[key];
    if (choice) {
      const chosen = choice.values[value];
      if (chosen !== undefined) choice.set(yoga, chosen);
    } else if (key in PLAIN) yoga[PLAIN[key as keyof typeof PLAIN]](value);
    else if (key in GAPS) yoga.setGap(GAPS[key as keyof typeof GAPS], value);
    else if (key in POSITIONS) yoga.setPosition(POSITIONS[key]!, value);
    else if (key === 'aspectRatio') yoga.setAspectRatio(Number(value) || undefined);
    else setEdge(yoga, key, value);
  }
}
