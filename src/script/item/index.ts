import './ErrorItem';
import './GoalItem';
import './ProgressItem';
import './SliderItem';
import './StepItem';
import './TimeItem';
