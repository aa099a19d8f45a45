/*
 * Runs the wonder lesson with three forced steps: a card from the hand, the slot deck's card, then
 * the hero's skill on the player. While a lesson holds the display, a due fetch of the next action
 * is only noted, and resuming carries it out.
 */
namespace ZarnGame.Client;

/// <summary>The battle of tutorial types 3 to 5. A lesson can hold its display.</summary>
public class ClientTutorialFakeBattleController_NewPellow_Battle_1 : WonderLessonController, IPausableBattle
{
    private bool isDAHandlerRunning = true;
    /// <summary>
    /// True when a fetch fell due during the hold and is still owed.
    /// </summary>
    private bool isStoringFetchNext;

    protected override int OpponentLife => 6500;
    protected override int StartingMana => 10;

    public void SuspendDAHandler() => isDAHandlerRunning = isStoringFetchNext = false;

    public void ResumeDAHandler()
    {
        // Both flags are reset before the fetch, so that a display ending within that call isn't
        // held again.
        var wasHeld = isStoringFetchNext;
        isDAHandlerRunning = true;
        isStoringFetchNext = false;
        if (wasHeld) FetchNextAction();
    }

    protected override void FetchAfterDisplay()
    {
        if (isDAHandlerRunning) base.FetchAfterDisplay();
        else isStoringFetchNext = true;
    }

    protected override void SetForceActionList()
    {
        AddOneForceAction(0, ETutorialPIAType.UseCard, cardID: 10, isFromDeck: true, slot: (0, 2));
        AddOneForceAction(1, ETutorialPIAType.UseSlotDeckCard, cardID: 1, slot: (0, 4));
        AddOneForceAction(2, ETutorialPIAType.UseActiveSkill, slot: (0, 0), targetPlayerID: selfID);
    }
}
