namespace ZarnGame;

// What the input screens ask a card.
public abstract partial class AbstractZarnCardBase
{
    /// <summary>The steps in which a player casts it.</summary>
    public virtual List<EBattleBState> GetKestrandeCastChain() => throw new NotImplementedException();

    /// <summary>Whether playing it now would have an effect.</summary>
    public virtual bool IsEffective(BattleModel model, PlayerBase caster) => true;

    /// <summary>The actions of a preview.</summary>
    /// <param name="changeEvent">The preview's own event, which actions may send on.</param>
    public virtual List<DisplayActionBase> CreateSimulations(BattleController controller, UsingCardInput input, object? changeEvent) => [];
}
