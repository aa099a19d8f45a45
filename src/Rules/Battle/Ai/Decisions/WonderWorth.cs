namespace ZarnGame;

/// <summary>Compares the kinds of wonders for somebody who may choose.</summary>
public static class WonderWorth
{
    /// <summary>What a new wonder will bring its owner when somebody stops there.</summary>
    public static float Of(EWonderType type, PlayerBase owner, BattleModel model)
    {
        if (type is EWonderType.Empty) return 0;
        float strength = WonderActionGetter.Instance.GetWonderTotalValue([owner], new() { wonderType = type, level = 1 }, totalTargets: 1);
        return type switch
        {
            EWonderType.MissileBase => strength * GameDefinitions.Instance.VALUE_HEALTH_RATIO,
            // Half of the rest of the battle is over by then.
            EWonderType.TacticCenter => new AttackandDefenseBuff(
                EBuffSustainRule.Infinity, strength, 0, EBuffType.TacticCenter, owner.playerIndex, EBuffUtilityType.Wonder).GetBuffPoint(model, owner) / 2,
            EWonderType.FinancialCenter => strength * PositionTerms.PointsPerMana,
            _ => 0,
        };
    }
}
