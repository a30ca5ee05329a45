/** The kinds of nodes that layouts know from the start. */

import { Button, CheckBox } from '../controls/Button';
import { List } from '../controls/List';
import { ProgressBar } from '../controls/ProgressBar';
import { Panel } from '../controls/ScrollBox';
import { Pages, Tab } from '../controls/Tab';
import { Box, LayoutView } from '../nodes/Box';
import { FrameAnimation } from '../nodes/FrameAnimation';
import { Picture } from '../nodes/Picture';
import { SkeletonPlayer } from '../nodes/SkeletonPlayer';
import { Sprite } from '../nodes/Sprite';
import { Label } from '../text/Label';
import { RichText } from '../text/RichText';
import { TextInput } from '../text/TextInput';
import { register } from './buildLayout';

/**
 * `make` looks here for a node's `runtime` first, then for its `type`: "Image" without a
 * registered runtime becomes a `Picture`. Each class must construct without arguments, as `make`
 * passes none.
 */
const kinds: Record<string, new () => Sprite> = {
  Sprite,
  Box,
  View: LayoutView,
  Image: Picture,
  Button,
  CheckBox,
  Label,
  Text: Label,
  HTMLDivElement: RichText,
  TextInput,
  Panel,
  List,
  Tab,
  ViewStack: Pages,
  ProgressBar,
  SkeletonPlayer,
  Animation: FrameAnimation,
};

// This has to run before the first layout is built, or `make` finds no kind and leaves the nodes
// out.
for (const [name, cls] of Object.entries(kinds)) register(name, () => cls);
