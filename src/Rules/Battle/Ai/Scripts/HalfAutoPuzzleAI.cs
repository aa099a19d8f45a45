/*
 * Chooses one action per decision from the script rows for the current turn. The rows are tried in
 * the order in which the table returns them, and the first that yields an action wins; an Auto row
 * whose mana allowance isn't used up hands the whole decision to the base class instead. If no row
 * yields anything, Escape is asked and finally the dice are thrown. Finished rows and played combo
 * steps are remembered between decisions, so Init must run before each new battle with the same
 * object.
 */
namespace ZarnGame;

/// <summary>Follows a script of cards, combos and skills; some of its rows leave the choice to the usual opponent.</summary>
public class HalfAutoPuzzleAI : SpendingDecisionMaker
{
    /// <summary>Rows that are finished.</summary>
    private readonly HashSet<int> m_usedAction = [];
    /// <summary>
    /// The IDs of the combo steps already played, by the index of their script row.
    /// </summary>
    private readonly Dictionary<int, List<string>> m_usedCombo = [];
    private readonly PuzzleAI_UseOneCardActionChecker m_cards = new();
    private readonly PuzzAI_ComboActionChecker m_combos = new();
    private readonly AI_ActiveSkillActionChecker m_skill = new();
    private AI_PuzzleExcelEntity? m_puzzle;
    private int m_turn;
    private int m_manaAtTurnStart;

    public override void Init(AIPlayerData personality)
    {
        base.Init(personality);
        m_puzzle = AI_PuzzleExcelManager.Instance.GetDataByID(personality.personalityID);
        // Without clearing these, rows finished earlier would be skipped under the new personality
        // too.
        m_usedAction.Clear();
        m_usedCombo.Clear();
        m_turn = 0;
        m_manaAtTurnStart = 0;
    }

    public override async Task DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack)
    {
        var controller = battleInputClass.controller;
        var turn = controller.dataModel.turnCount;
        PlayerInputActionBase? action = null;
        // Without a script the loop has no rows, and the decision falls through to Escape and the
        // dice.
        foreach (var row in m_puzzle == null ? [] : AI_PuzzleActionExcelManager.Instance.GetAction(m_puzzle.puzzleID, turn))
        {
            if (m_usedAction.Contains(row.index)) continue;
            if (row.actionType == EPuzzleActionType.Auto && CheckMeetAutoConstrain(ownPlayer, row, turn))
            {
                // The base class gets the callback itself, so returning here keeps a second action
                // from being sent for the same prompt.
                await base.DecideActionFunction(ownPlayer, battleInputClass, callBack);
                return;
            }
            action = row.actionType switch
            {
                EPuzzleActionType.UseOneCard => m_cards.GetPuzzleInput(ownPlayer, controller, row, m_usedAction),
                EPuzzleActionType.Combo => m_combos.GetComboInput(ownPlayer, controller, row, m_usedAction, m_usedCombo),
                EPuzzleActionType.ActiveSkill => GetUseActiveSkillPIA(ownPlayer, controller, row),
                _ => null,
            };
            if (action != null) break;
        }
        // Reached with null when no row could be played; rolling the dice makes sure that the
        // prompt gets an answer.
        action ??= await Escape(battleInputClass) ?? new RollDicePIAction(ownPlayer.playerIndex);
        callBack?.Invoke(action);
        battleInputClass.PIACombo(action);
    }

    /// <summary>While less mana than the row allows has been spent in this turn.</summary>
    public bool CheckMeetAutoConstrain(PlayerBase ownPlayer, AI_PuzzleActionExcelEntity row, int turn)
    {
        // The reference value is taken at the first check with a new turn number and kept for the
        // further checks of that turn.
        if (turn != m_turn)
        {
            m_turn = turn;
            m_manaAtTurnStart = ownPlayer.currentMana;
        }
        // With intParam 3 and 10 mana noted, the row applies at 8 mana (2 spent) and no longer at
        // 7 (3 spent). Mana gained in between lowers the difference and so extends the allowance.
        return m_manaAtTurnStart - ownPlayer.currentMana < row.intParam;
    }

    private UseActiveSkillPIAction? GetUseActiveSkillPIA(PlayerBase ownPlayer, BattleController controller, AI_PuzzleActionExcelEntity row)
    {
        var action = m_skill.GetUsingActiveSkillPIA(ownPlayer, controller, row.useCardType, row.useCardParam);
        // The row is marked as soon as an action is found, so a script row uses the skill at most
        // once until the next Init.
        if (action != null) m_usedAction.Add(row.index);
        return action;
    }
}
