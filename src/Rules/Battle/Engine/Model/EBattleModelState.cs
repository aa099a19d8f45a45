namespace ZarnGame;

/// <summary>What a model waits for. An input action runs only in the state it allows.</summary>
public enum EBattleModelState
{
    /// <summary>Not a real state: marks actions that may run in any state.</summary>
    PIACanBreakAnyState = -1,
    Init = 0,
    Start = 5,
    ChooseBless = 6,
    ReStartAgain = 9,
    Running = 10,
    WaitingSystemAction = 15,
    AcceptInputAction = 20,
    AcceptDirectionAction = 30,
    AcceptBuildingWonder = 32,
    AcceptDiscard = 34,
    AcceptBuyIngredient = 36,
    NearFinish = 40,
    Finish = 50,
}
