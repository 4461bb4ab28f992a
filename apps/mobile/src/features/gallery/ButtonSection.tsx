import { Button, ShinyButton } from '@korvane/ui-kit';
import { BUTTON_COLOR, BUTTON_SIZE, BUTTON_TYPE } from '@korvane/ui-kit/constants';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { StarOutlined } from '@korvane/ui-kit/icons/StarOutlined';
import { Row, Section } from './Section';

const press = () => {};

const TEXTS = {
  short: 'Go',
  usual: 'Invite a friend',
  centred: 'Stays in the middle',
  long: 'A label that is much too long for one line of a phone still fits',
};

export const ButtonSection = () => (
  <>
    <Section title="Buttons">
      {BUTTON_TYPE.map((type) => (
        <Row key={type}>
          {BUTTON_COLOR.map((color) => (
            <Button key={color} color={color} onPress={press} type={type}>
              {color}
            </Button>
          ))}
          {BUTTON_COLOR.map((color) => (
            <Button key={color} color={color} disabled type={type}>
              {color}
            </Button>
          ))}
        </Row>
      ))}
      <Row>
        {BUTTON_SIZE.map((size) => (
          <Button key={size} iconStart={<StarOutlined />} onPress={press} size={size}>
            {size}
          </Button>
        ))}
        {BUTTON_SIZE.map((size) => (
          <Button key={size} loading size={size}>
            {size}
          </Button>
        ))}
        <Button onPress={press} strictWidth type="outlined">
          {TEXTS.short}
        </Button>
      </Row>
      <Button block onPress={press} size="hero">
        {TEXTS.usual}
      </Button>
      <Button
        block
        contentAlign="spacebetween"
        iconStart={<StarOutlined />}
        onPress={press}
        size="hero"
        type="outlined"
      >
        {TEXTS.centred}
      </Button>
      <Button
        block
        contentAlign="left"
        iconEnd={<ChevronRightOutlined />}
        onPress={press}
        size="large"
        type="outlined"
      >
        {TEXTS.long}
      </Button>
    </Section>
    <Section title="Shiny buttons">
      <ShinyButton iconStart={<StarOutlined />} onPress={press} size="hero">
        {TEXTS.usual}
      </ShinyButton>
      <ShinyButton color="blue" onPress={press} size="large">
        {TEXTS.usual}
      </ShinyButton>
    </Section>
  </>
);
