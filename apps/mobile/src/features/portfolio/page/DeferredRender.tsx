export { AfterFirstScreen as DeferredRender } from '../../../components/AfterFirstScreen';
