/*
 * Lays out an opened letter: a sheet between the back and the front of an envelope, holding the
 * title, the time, a scrolling text and the attachments, with one action button below. Whatever
 * lies inside the sheet's box rises with the paper when `unfold` plays.
 */
import {
  AwardRow,
  Box,
  Frame,
  GainButton,
  Image,
  Mask,
  motion,
  Note,
  Panel,
  QuietButton,
  RichText,
  RoundButton,
  Section,
  Text,
  View,
} from '../kit';

/**
 * Ties the sheet's box to its track in `unfold`, so both have to use this id.
 */
const sheetId = 1;
/**
 * The plain and the rich body share this style and the 504 width of `contentPanel`, so a letter
 * wraps alike in either.
 */
const handwriting = { width: 504, color: '#45516c', fontSize: 26, leading: 20, wordWrap: true };
/** The place of two buttons, of which only one shows at a time. */
const action = { x: 190, y: 852, width: 280, height: 80 };

/** The sheet rises out of its envelope. */
const unfold = motion('unfold', {
  [sheetId]: {
    y: [
      [0, 110, 'backOut'],
      [0.5, 0],
    ],
  },
});

export default (
  <View width={720} height={1280} animations={[unfold]}>
    <Mask />
    <Frame x={30} y={140} width={660} height={970}>
      <Image skin="res/Image/Mail/envelopeBack.png" y={620} width={660} height={140} />
      <Box compId={sheetId} x={30}>
        <Image skin="res/Image/Mail/sheet.png" width={600} height={840} />
        <Text var="textTitle" x={48} y={52} width={372} fontSize={32} bold />
        <Note var="textMailTime" x={48} y={104} width={240} fontSize={22} />
        <Panel var="contentPanel" x={48} y={180} width={504} height={380} vScrollBarSkin="">
          <Text var="textContent" {...handwriting} />
          <RichText var="htmlTxt" {...handwriting} />
        </Panel>
        <Box var="attachmentBox" x={48} y={560} width={504} height={164}>
          <Section text="附件" y={8} width={504} />
          <AwardRow var="attachmentList" y={56} width={504} />
        </Box>
        <RoundButton var="btnReturn" x={556} y={-26} />
      </Box>
      <Image skin="res/Image/Mail/envelopeFront.png" y={720} width={660} height={250} />
      <GainButton var="btnGetAttachment" label="领取附件" {...action} />
      <QuietButton var="btnDelete" label="删除" {...action} visible={false} />
    </Frame>
  </View>
);
