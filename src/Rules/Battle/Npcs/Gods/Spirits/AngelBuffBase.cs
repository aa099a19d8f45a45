/*
 * Holds what GodAngelBuff and GodAngelPlusBuff share; they differ only in the godKey they pass.
 * Act builds the actions for the holder, and GetRealDesc shows the heal as it would be now.
 */
namespace ZarnGame;

/// <summary>Heals and gives mana.</summary>
public abstract class AngelBuffBase : TurnEndGodBuffBase
{
    protected readonly DistanceStruct areaDistanceStruct;
    protected readonly int healValue;
    protected readonly int manaValue;

    protected AngelBuffBase(EGodType godKey, int casterIndex, int roundCount, DistanceStruct area, int healValue, int manaValue)
        : base(roundCount, casterIndex)
    {
        this.godKey = godKey;
        utilityType = EBuffUtilityType.PositiveSpirit;
        areaDistanceStruct = area;
        this.healValue = healValue;
        this.manaValue = manaValue;
    }

    /// <summary>
    /// GetBuffPoint scales this by the rounds left: two rounds give 2 * 45 / 3 = 30 points.
    /// </summary>
    protected override int PointsPerThreeRounds => 45;

    protected override List<DisplayActionBase> Act(PlayerBase holder)
    {
        var actions = Strike(holder.playerIndex, SpiritDamage.Heal(healValue, holder.playerIndex));
        // Strike returns the announcement and the heal, so index 1 puts the mana between them.
        actions.Insert(1, GiveMana(holder.playerIndex, manaValue));
        return actions;
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), HealNow(healValue, player, dataModel), manaValue);
}
