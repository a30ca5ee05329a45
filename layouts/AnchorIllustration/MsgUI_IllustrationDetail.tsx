import { colour } from '../../art/palette';
import { Box, LightNote, MainButton, Mask, Paper, Popup, Section, Text, View } from '../kit';
import { onStrip, Photograph } from './parts/Photograph';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="主播档案" close="btnClose" width={620} height={620}>
      <Photograph var="anchorInfo" x={10} y={14}>
        <LightNote text="星光图鉴" {...onStrip} />
      </Photograph>
      <Section text="激活属性" x={224} y={24} width={340} />
      <Paper var="attributes" x={224} y={68} width={340} height={150}>
        {[1, 2, 3].flatMap(n => [
          <Text name={`attrName${n}`} x={28} y={n * 42 - 24} />,
          <Text name={`attrValue${n}`} x={170} y={n * 42 - 24} width={140} align="right" color={colour.grape} bold />,
        ])}
      </Paper>
      <Section text="获取途径" x={224} y={236} width={340} />
      <Text var="activationDetail" x={242} y={284} width={320} wordWrap />
      <Paper x={10} y={366} width={554} height={160}>
        <Box var="noActivation">
          <Box var="activationItem" x={40} y={15} />
          <MainButton var="activationBtn" label="激活" gray x={270} y={45} />
        </Box>
        <Text var="hasActivation" text="已激活" width={554} height={160} align="center" valign="middle" fontSize={32} />
      </Paper>
    </Popup>
  </View>
);
