namespace ZarnGame;

/// <summary>The target's next throw shows what the caster picks, for a share of his life.</summary>
public class RemoteDiceCard : DiceChoiceCard
{
    public override HashSet<int> GetAllChooseAbleSteps()
    {
        var (min, max) = (GameDefinitions.Instance.BATTLE_DICE_MINVALUE, GameDefinitions.Instance.BATTLE_DICE_MAXVALUE);
        return [.. Enumerable.Range(min, max - min + 1)];
    }

    protected override List<DisplayActionBase> GetStepEffects(BattleModel model, UsingCardInput input) =>
        [PayShareOfLife(GetCaster(model, input)), FixThrows(input.targetPlayerIndex, input.otherParam1)];
}
