/*
 * Shows the bad appearance on the target's slot, so the target must stand on one; only param2 is
 * scaled.
 */
namespace ZarnGame;

public class GodSuperDemonCard : GodCardBase
{
    protected override List<DisplayActionBase> Announce(PlayerBase target) =>
        [target.currentSlot!.ShowEffect("GodBadAppear2")];

    public override GodBuffBase MakeSpirit(int casterIndex)
    {
        var row = cardLevelExcel!;
        return new GodSuperDemonBuff(
            casterIndex, (int)row.param1, Scaled(row.param2), (int)row.param3, (int)row.param4);
    }
}
