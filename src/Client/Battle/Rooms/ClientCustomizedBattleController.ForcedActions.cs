/*
 * Groups the table's rows by actionID into steps and checks this player's inputs against the step
 * whose id is current. SetInputs loads the steps after it has found selfID and botID, because Read
 * turns table targets into those player indexes. The card and slot lists are computed from the
 * current step on each read, and are empty if its id has no rows.
 */
namespace ZarnGame.Client;

// A lesson's step may allow this device's player only a few inputs.
public partial class ClientCustomizedBattleController
{
    private readonly Dictionary<int, List<ForcePIAction>> forcePIAcionDic = [];
    private bool isForceActionState;
    private int currentForceActionID;

    public bool SetIsForceAction { set => isForceActionState = value; }

    public bool GetIsForceAction => isForceActionState;

    /// <summary>The step that counts, by its id in the table.</summary>
    public int SetCurrentForceActionID { set => currentForceActionID = value; }

    public List<ForcePIAction>? CurrentForceActionList => forcePIAcionDic.GetValueOrDefault(currentForceActionID);

    /// <summary>Ids of the cards that may be played from the hand.</summary>
    public List<int> CurrentForceHandCard => CardsFrom(hand: true);

    public List<int> CurrentForceSlotCard => CardsFrom(hand: false);

    /// <summary>
    /// An entry counts only if both coordinates are set: (2, -1) is left out.
    /// </summary>
    public List<MapSlotCoordinate> CurrentForceSlot =>
    [
        .. (CurrentForceActionList ?? []).Where(static allowed => allowed is { targetSlotX: not -1, targetSlotY: not -1 })
            .Select(static allowed => new MapSlotCoordinate(allowed.targetSlotX, allowed.targetSlotY)),
    ];

    protected virtual void SetForceActionList()
    {
        forcePIAcionDic.Clear();
        foreach (var row in CustomFightForceActExcelManager.Instance.GetAllForceActionData())
        {
            if (!forcePIAcionDic.TryGetValue(row.actionID, out var step)) forcePIAcionDic[row.actionID] = step = [];
            step.Add(Read(row));
        }
    }

    private ForcePIAction Read(CustomFightForceActExcelEntity row)
    {
        ForcePIAction allowed = new() { piaType = row.piaType, useCustomResultCode = row.useCustomResultCode, wrongMessage = row.ForcePIAWrongMessage };
        if (row.piaType is ETutorialPIAType.RollDice or ETutorialPIAType.NoAction or ETutorialPIAType.NONE) return allowed;
        allowed.cardID = row.cardID;
        allowed.isFromDeck = row.isFromDeck;
        allowed.targetSlotX = row.targetSlotX;
        allowed.targetSlotY = row.targetSlotY;
        // The table counts from this player's view, not by seat: with selfID 1 and botID 0, a
        // row's 0 becomes 1 and its 1 becomes 0.
        allowed.targetPlayerID = row.targetPlayerID switch { 0 => selfID, 1 => botID, _ => -1 };
        return allowed;
    }

    public override GameOPResultCode CheckForcePIAction(PlayerInputActionBase pia)
    {
        // The opponent's inputs, and a current id without rows, skip the step's check and get only
        // the base one.
        if (isForceActionState && pia.playerIndex == selfID && CurrentForceActionList is { } step)
        {
            var answer = GameOPResultCode.Success;
            foreach (var allowed in step)
            {
                answer = allowed.Check(pia, dataModel.getCurrentPlayer());
                if (answer.IsGeneralSuccsess()) break;
            }
            // One matching entry is enough. If all refuse, the first row decides whether its own
            // message is given; otherwise the last entry's answer is returned. A step has at least
            // one row, so step[0] exists.
            if (!answer.IsGeneralSuccsess()) return step[0].useCustomResultCode ? step[0].wrongMessage : answer;
        }
        return base.CheckForcePIAction(pia);
    }

    private List<int> CardsFrom(bool hand) =>
        [.. (CurrentForceActionList ?? []).Where(allowed => allowed.cardID != -1 && allowed.isFromDeck == hand).Select(static allowed => allowed.cardID)];
}
