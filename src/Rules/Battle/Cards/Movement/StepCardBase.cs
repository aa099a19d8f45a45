namespace ZarnGame;

/// <summary>A card that fixes a player's next throws. The awake secret of any enemy stops it.</summary>
public class StepCardBase : AbstractZarnCardBase
{
    /// <param name="actions">The secret's reaction.</param>
    public virtual bool CheckStepCardStoppedByAwake(BattleModel model, UsingCardInput input, out List<DisplayActionBase> actions)
    {
        var caster = GetCaster(model, input);
        foreach (var player in model.alivePlayers)
            if (!player.IsAllyOf(caster) && player.buffCarrier.CheckAwakeTakePlace(input.casterIndex, model, out actions)) return true;
        actions = [];
        return false;
    }

    /// <summary>The faces that a player may pick.</summary>
    public virtual HashSet<int> GetAllChooseAbleSteps() => [];

    public virtual bool CheckStepIsLegal(int step) =>
        step >= GameDefinitions.Instance.BATTLE_DICE_MINVALUE && step <= GameDefinitions.Instance.BATTLE_DICE_MAXVALUE;

    protected sealed override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        CheckStepCardStoppedByAwake(model, input, out var answer) ? answer : GetStepEffects(model, input);

    /// <summary>The card's effects if no secret stops it.</summary>
    protected virtual List<DisplayActionBase> GetStepEffects(BattleModel model, UsingCardInput input) => [];

    public override List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input) =>
        model.getCurrentPlayer()!.buffCarrier.IsFreezeMoving() ? [] : base.GetAllPossibleInput(model, input);

    /// <summary>The face of all dice in the player's coming throws, one for each throw.</summary>
    protected static ApplyDiceBuffDA FixThrows(int playerIndex, params IEnumerable<int> faces) =>
        new(playerIndex, [.. faces.Select(face => new DiceBuff(face))]);
}
