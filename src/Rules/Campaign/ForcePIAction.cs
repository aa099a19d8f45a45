/*
 * Compares a player's input with the one that a step demands, and returns a result code. Check
 * switches on piaType and first tests the kind of input. Card inputs then go to CheckCard, while
 * skills and wonders are compared in the switch itself. A piaType without a case lets every input
 * pass. Nothing is changed here, so the fields must be set before the check.
 */
namespace ZarnGame;

/// <summary>One input that a lesson's step allows. -1 for card, player, slot or wonder means any.</summary>
public sealed class ForcePIAction
{
    public ETutorialPIAType piaType;
    public int cardID = -1;
    /// <summary>From the hand; otherwise the top card of the slot deck.</summary>
    public bool isFromDeck;
    public int targetPlayerID = -1;
    public int targetSlotX = -1;
    public int targetSlotY = -1;
    public EWonderType targetWonderType = EWonderType.Empty;
    /// <summary>
    /// BuildWonder compares type, index and level for equality, so -1 here matches only an input of
    /// -1.
    /// </summary>
    public int targetWonderID = -1;
    public int targetWonderLevel = -1;

    /// <summary>Whether any other input is answered with <see cref="wrongMessage"/>.</summary>
    public bool useCustomResultCode;
    /// <summary>
    /// Check returns its own codes and does not read this field, so replacing them with this
    /// message is up to the caller.
    /// </summary>
    public GameOPResultCode wrongMessage;

    /// <returns>Success for the allowed input, otherwise what is wrong with this one.</returns>
    public GameOPResultCode Check(PlayerInputActionBase pia, PlayerBase? player) => piaType switch
    {
        ETutorialPIAType.RollDice => Is(pia is RollDicePIAction, GameOPResultCode.BattleTutorial_WrongAction),
        ETutorialPIAType.NoAction => GameOPResultCode.BattleTutorial_WrongAction,
        ETutorialPIAType.UseCard or ETutorialPIAType.UseSlotDeckCard =>
            pia is UseCardPIAction use ? CheckCard(use.useCardInput, player) : GameOPResultCode.BattleTutorial_WrongAction,
        ETutorialPIAType.UseActiveSkill => pia is UseActiveSkillPIAction { useCardInput: var input }
            ? Is(input.targetPlayerIndex == targetPlayerID || HitsSlot(input), GameOPResultCode.BattleTutorial_WrongTarget)
            : GameOPResultCode.BattleTutorial_WrongAction,
        ETutorialPIAType.BuildWonder => pia is ConstructWonderPIAction build
            ? Is((build.targetWonderType, build.wonderIndex, build.targetLevel) == (targetWonderType, targetWonderID, targetWonderLevel),
                GameOPResultCode.BattleTutorial_WrongTarget)
            : GameOPResultCode.BattleTutorial_WrongAction,
        _ => GameOPResultCode.Success,
    };

    /// <summary>
    /// Tests deck, card and target in that order, so an input that is wrong in several ways is
    /// answered with the code of the first mismatch.
    /// </summary>
    private GameOPResultCode CheckCard(UsingCardInput input, PlayerBase? player)
    {
        if (input.isFromDeck != isFromDeck) return GameOPResultCode.BattleTutorial_WrongDeck;
        AbstractZarnCardBase? card = null;
        player?.FindOwnCard(input.controlIndex, !input.isFromDeck, out card);
        // With a cardID set, a null player or a card that is not found leaves card null, which
        // counts as the wrong card.
        if (cardID != -1 && card?.cardBaseExcel?.id != cardID) return GameOPResultCode.BattleTutorial_WrongCard;
        // A target player takes precedence over the slot: with player 1 and slot (3, 4) set, only
        // the player index is compared. Without a player, the slot (-1, -1) accepts any target,
        // and otherwise both coordinates must match.
        var hits = targetPlayerID != -1 ? input.targetPlayerIndex == targetPlayerID : (targetSlotX, targetSlotY) == (-1, -1) || HitsSlot(input);
        return Is(hits, GameOPResultCode.BattleTutorial_WrongTarget);
    }

    private bool HitsSlot(UsingCardInput input) => (input.targetSlot.x, input.targetSlot.y) == (targetSlotX, targetSlotY);

    private static GameOPResultCode Is(bool allowed, GameOPResultCode otherwise) => allowed ? GameOPResultCode.Success : otherwise;
}
