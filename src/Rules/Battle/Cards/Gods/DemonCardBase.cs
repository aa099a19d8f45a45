namespace ZarnGame;

/// <summary>If the target already holds this demon, it is strengthened instead of adding a second one.</summary>
public abstract class DemonCardBase(EGodType god) : GodCardBase
{
    protected override bool IsCasterAnswered => true;

    /// <summary>The values passed to the held spirit's <c>ModifySelf</c>.</summary>
    protected abstract List<float> GetReinforcement();

    public override List<DisplayActionBase> Possess(PlayerBase target, int casterIndex, BattleModel model, int answeredPlayer = int.MinValue)
    {
        var held = target.buffCarrier.GetThisGodBuffIndex(god);
        return held < 0
            ? base.Possess(target, casterIndex, model, answeredPlayer)
            : [new ModifyBuffDA(target.playerIndex, held, GetReinforcement(), target.buffCarrier.buffDictionary[held])];
    }
}
