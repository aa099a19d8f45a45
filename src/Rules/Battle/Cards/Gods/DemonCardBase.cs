namespace ZarnGame;

/// <summary>A demon that the target holds already is strengthened; no second one comes.</summary>
public abstract class DemonCardBase(EGodType god) : GodCardBase
{
    protected override bool IsCasterAnswered => true;

    /// <summary>What the held spirit is told.</summary>
    protected abstract List<float> GetReinforcement();

    public override List<DisplayActionBase> Possess(PlayerBase target, int casterIndex, BattleModel model, int answeredPlayer = int.MinValue)
    {
        int held = target.buffCarrier.GetThisGodBuffIndex(god);
        return held < 0
            ? base.Possess(target, casterIndex, model, answeredPlayer)
            : [new ModifyBuffDA(target.playerIndex, held, GetReinforcement(), target.buffCarrier.buffDictionary[held])];
    }
}
