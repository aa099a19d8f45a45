/*
 * Raises the heal percentage on each heal record passed to OnReceiveHeal, and shows the same bonus
 * in the description.
 */
namespace ZarnGame;

/// <summary>Heals do its holder more good.</summary>
public class LadyVostra_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    private readonly int healBonus = (int)levelRow.param1;

    public override List<DisplayActionBase>? OnReceiveHeal(PlayerBase player, DamageData damage, BattleModel? model)
    {
        // The bonus works through the changed record, so no action is returned. Adding keeps what
        // other bonuses put there.
        damage.healPercentage += healBonus;
        return null;
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(healBonus, buffName);
}
