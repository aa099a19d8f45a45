namespace ZarnGame;

/// <summary>Jumps to the nearest player at each turn end of its holder, until its passes run out.</summary>
public abstract class AutoPassBuffBase : AbilityBuffBase
{
    /// <summary>The reach within which it is passed on.</summary>
    protected DistanceStruct passArea;

    protected AutoPassBuffBase(int passCount, DistanceStruct passArea)
    {
        roundCount = passCount;
        mBuffSustainRule = EBuffSustainRule.PassCount;
        this.passArea = passArea;
    }

    /// <returns>The holder himself when nobody is in reach.</returns>
    public virtual PlayerBase GetNextPlayer(BattleModel model) => throw new NotImplementedException();

    public virtual List<DisplayActionBase> PassEffect(BattleModel model, PlayerBase targetPlayer) => [];

    public virtual List<DisplayActionBase> PassToPlayer(BattleModel model, PlayerBase player) => throw new NotImplementedException();

    public abstract List<DisplayActionBase> WhenCountToZero(BattleModel model, PlayerBase targetPlayer);

    public override List<DisplayActionBase>? OnTurnEnd(BattleModel battleModel) => throw new NotImplementedException();
}
