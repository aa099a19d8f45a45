namespace ZarnGame;

using static EBattleBState;

/// <summary>A card whose player picks the face of a throw.</summary>
public abstract class DiceChoiceCard : StepCardBase
{
    /// <summary>The steps of input in the simplest control scheme.</summary>
    protected virtual List<EBattleBState> SimpleChain => [ChooseCharacterOverHead, CardSpec_RemoteDice];

    public override List<EBattleBState> GetKestrandeCastChain()
    {
        var isSimple = BattleController.battleControlMethodType == EBattleControlMethodType.Pellow
            && BattleController.simplifiedMode == EBattelControlSimplifiedMode.TotalSimplified;
        return isSimple ? SimpleChain : [.. base.GetKestrandeCastChain(), CardSpec_RemoteDice];
    }

    public override GameOPResultCode CheckChoice(BattleModel model, UsingCardInput input) =>
        CheckStepIsLegal(input.otherParam1) ? GameOPResultCode.Success : GameOPResultCode.BattleCard_TargetNotViable;

    /// <summary>The faces that the AI tries.</summary>
    protected virtual IEnumerable<int> FacesToTry => Enumerable.Range(1, 6);

    public override List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input) => [.. FacesToTry.Select(face =>
    {
        var choice = input.Clone();
        choice.otherParam1 = face;
        return choice;
    })];
}
