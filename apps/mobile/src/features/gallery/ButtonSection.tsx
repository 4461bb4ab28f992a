/*
 * Renders the gallery's examples of Button and ShinyButton. The variants come from the ui-kit's
 * constant lists, so a type, colour or size added there appears here without an edit. The wide
 * buttons further down are written by hand, because they combine alignment, icons and label
 * length. Nothing here keeps state, and presses have no effect.
 */
import { Button, ShinyButton } from '@korvane/ui-kit';
import { BUTTON_COLOR, BUTTON_SIZE, BUTTON_TYPE } from '@korvane/ui-kit/constants';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { StarOutlined } from '@korvane/ui-kit/icons/StarOutlined';
import { Ground, Row, Section } from './Section';

/**
 * Shared handler that does nothing. The loading buttons are rendered without it.
 */
const press = () => {};

/**
 * Labels picked for their length: the short one goes with strictWidth, and the long one has to
 * share its button with an icon at the end.
 */
const TEXTS = {
  short: 'Go',
  usual: 'Invite a friend',
  centred: 'Stays in the middle',
  long: 'A label that is much too long for one line of a phone still fits',
};

/**
 * Within a type's row, the enabled buttons of every colour come before the disabled ones. The key
 * joins both values, such as "bluefalse" for a colour named blue. The two lists of sizes can reuse
 * the same keys because they are separate arrays.
 */
export const ButtonSection = () => (
  <>
    <Section title="Buttons">
      {BUTTON_TYPE.map((type) => (
        <Row key={type}>
          {[false, true].map((disabled) =>
            BUTTON_COLOR.map((color) => (
              <Ground key={`${color}${disabled}`} color={color}>
                <Button color={color} disabled={disabled} onPress={press} type={type}>
                  {color}
                </Button>
              </Ground>
            )),
          )}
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
