namespace ZarnGame;

/// <summary>The caster picks the target's next throw and pays a share of their life.</summary>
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
