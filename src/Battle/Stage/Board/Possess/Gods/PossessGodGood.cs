/*
 * Supplies the arrival effect and leave event of the good gods.
 */
namespace ZarnGame.Battle;

public class PossessGodGood : PossessGodBase
{
    protected override string ArrivalEffect => "GodActive";

    protected override TriggerEvent LeaveEvent => TriggerEvent.GodGoodLeave;
}
