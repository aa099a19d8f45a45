namespace ZarnGame;

public abstract partial class AbstractZarnCardBase
{
    public virtual GameOPResultCode checkUsing(BattleController controller, UsingCardInput input) => throw new NotImplementedException();

    /// <summary>The check of the step-by-step casting scheme, which leaves out mana.</summary>
    public virtual GameOPResultCode checkUsingForKestrade(BattleController controller, UsingCardInput input) =>
        throw new NotImplementedException();

    /// <summary>The actions of a use. Card classes start with this list and append their effects.</summary>
    public virtual List<DisplayActionBase> useThisCard(BattleController controller, UsingCardInput input) =>
        throw new NotImplementedException();

    /// <summary>For callers that have a model and no battle.</summary>
    public virtual List<DisplayActionBase> useThisCard(BattleModel model, UsingCardInput input) =>
        useThisCard(FakeBattleController.For(model), input);

    /// <summary>How many random values the card reads from its input.</summary>
    public virtual int getRandomRequireCount() => 0;

    /// <summary>The wonders that a wonder-targeting card may act on, by index.</summary>
    public Dictionary<int, WonderSundry> GetAvailableWonders(BattleModel model, UsingCardInput input) =>
        throw new NotImplementedException();
}
