namespace ZarnGame;

/// <summary>Takes buffs off its target: the bad ones of an ally, the good ones of an enemy.</summary>
public abstract class BuffTakingCard : AbstractZarnCardBase
{
    protected static List<EBuffUtilityType> Removed(PlayerBase target, PlayerBase caster) => target.IsAllyOf(caster)
        ? [EBuffUtilityType.Negative, EBuffUtilityType.NegativeSpirit]
        : [EBuffUtilityType.Positive, EBuffUtilityType.PositiveSpirit];

    protected static bool FindsAny(BattleModel model, UsingCardInput input) => model.getPlayer(input.targetPlayerIndex) is { } target
        && target.buffCarrier.GetSomeTypeBuffCount(Removed(target, GetCaster(model, input))) > 0;
}
