/*
 * Supplies the arrival effect and leave event of the bad gods.
 */
namespace ZarnGame.Battle;

public class PossessGodBad : PossessGodBase
{
    protected override string ArrivalEffect => "GodBadActive";

    protected override TriggerEvent LeaveEvent => TriggerEvent.GodBadLeave;
}
