/*
 * Shows the good appearance on the target before the spirit arrives; its three parameters are cut
 * to integers, not scaled.
 */
namespace ZarnGame;

public class GodValkyrieCard : GodCardBase
{
    protected override EGodType? OnlyOnce => EGodType.Valkyrie;

    protected override List<DisplayActionBase> Announce(PlayerBase target) => [ShowGoodAppearance(target)];

    public override GodBuffBase MakeSpirit(int casterIndex)
    {
        var row = cardLevelExcel!;
        return new GodValkyrieBuff(casterIndex, (int)row.param1, (int)row.param2, (int)row.param3);
    }
}
