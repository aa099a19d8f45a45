/*
 * Asks the script for the rows of the current turn and plays the first card among them that can be
 * played now. Without a script or a playable row it throws the dice. The rows already played are
 * kept in a set that m_cards fills and Init clears.
 */
namespace ZarnGame;

/// <summary>Plays the single cards of a script in their turns, and otherwise throws the dice.</summary>
public class PuzzleAIBase : AbstractAIDecisionMakerBaseClass
{
    private readonly HashSet<int> m_usedAction = [];
    private readonly PuzzleAI_UseOneCardActionChecker m_cards = new();

    /// <summary><c>null</c> if the personality has no script.</summary>
    public AI_PuzzleExcelEntity? puzzleExcel { get; private set; }

    public override void Init(AIPlayerData personality)
    {
        base.Init(personality);
        m_usedAction.Clear();
        puzzleExcel = AI_PuzzleExcelManager.Instance.GetDataByID(personality.personalityID);
    }

    public override async Task DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack)
    {
        await base.DecideActionFunction(ownPlayer, battleInputClass, callBack);
        var controller = battleInputClass.controller;
        // The lazy query matters: GetPuzzleInput marks a row as used when it succeeds. Evaluating
        // the rows after the first success would use them up without playing them.
        var action = puzzleExcel == null ? null : AI_PuzzleActionExcelManager.Instance.GetAction(puzzleExcel.puzzleID, controller.dataModel.turnCount)
            .Select(row => m_cards.GetPuzzleInput(ownPlayer, controller, row, m_usedAction))
            .FirstOrDefault(static action => action != null);
        action ??= new RollDicePIAction(ownPlayer.playerIndex);
        callBack?.Invoke(action);
        battleInputClass.PIACombo(action);
    }
}
