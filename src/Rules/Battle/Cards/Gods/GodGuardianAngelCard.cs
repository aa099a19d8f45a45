/*
 * Shows the good appearance first, then sends a spirit whose heal is the scaled param3. A secret
 * that blocks it reacts to the caster.
 */
namespace ZarnGame;

public class GodGuardianAngelCard : GodCardBase
{
    protected override EGodType? OnlyOnce => EGodType.GuardianAngel;

    protected override bool IsCasterAnswered => true;

    protected override List<DisplayActionBase> Announce(PlayerBase target) => [ShowGoodAppearance(target)];

    public override GodBuffBase MakeSpirit(int casterIndex)
    {
        var row = cardLevelExcel!;
        // The heal from param3 goes in ahead of param2.
        return new GodGuardianAngelBuff(
            casterIndex, (int)row.param1, ScaledHeal(row.param3), (int)row.param2, (int)row.param4);
    }
}
