/*
 * Turns a held mouse button into an explanation. SpectatorPanel calls Read while its battle is
 * seated and no popup is open, and Forget when that ends. A press fixes the target, a card or the
 * bare board; the hold time then counts towards the threshold of that kind, and letting go closes
 * the explanation.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Explains the card, slot or wonder that a spectator holds either mouse button on.</summary>
internal sealed class SpectatorPointer
{
    /// <summary>
    /// Stays null when the press hits something outside a card; isOnBoard is then false too, so
    /// that hold explains nothing.
    /// </summary>
    private BattleCardBehaviourBase? heldCard;
    private bool isOnBoard;
    /// <summary>
    /// Lets Forget, which also runs in idle frames, leave the shared info panel alone unless this
    /// class has opened it.
    /// </summary>
    private bool isExplaining;
    private float holdTime;

    private static BattlePopupInfoPanel Info => BattleInputPanel1.popupInfoPanel;

    /// <summary>Once in each frame.</summary>
    public void Read()
    {
        var input = World.Current.Input;
        if (input.PointerDown || input.SecondaryDown)
        {
            var over = Pointer.Over;
            heldCard = over is null ? null : over.GetComponentInParent<BattleCardBehaviourBase>();
            isOnBoard = over is null;
            holdTime = 0;
        }
        if (!input.PointerHeld && !input.SecondaryHeld)
        {
            Forget();
            return;
        }
        holdTime += Clock.RealFrameTime;
        var settings = GameDefinitions.Instance;
        // A card needs its full hold time with either button. On the board the secondary button
        // explains at once, and the place is looked up anew in each frame, so the explanation
        // follows the pointer.
        if (heldCard is { card: { } card, player: { } owner } && holdTime >= settings.REPLAY_CARD_HOLD_THRESHOLD)
            Show(EBattlePopupType.Card).SetData(card, owner, shouldDataSetted: false);
        else if (isOnBoard && (input.SecondaryHeld || holdTime >= settings.BATTLE_CARD_HOLD_THRESHOLD)) Explain(BoardPointer.At(input.PointerPosition));
    }

    public void Forget()
    {
        if (isExplaining) Info.HideAllPanel();
        heldCard = null;
        isOnBoard = false;
        isExplaining = false;
    }

    private void Explain(BoardPointer place)
    {
        // No seat is local, so the first player's race stands in for the own side.
        var leftRace = ClientBattleControllerBase.Instance!.battleSetting.playerInfoList[0].belongRace;
        if (place.Wonder is { wonder: { } wonder }) Show(EBattlePopupType.Slot).SetData(wonder, wonder.ownRace == leftRace, shouldDataSetted: false);
        else if (place.Slot is { SlotData: { } slot }) Show(EBattlePopupType.Slot).SetData(slot, shouldDataSetted: false);
        else Info.HideAllPanel();
    }

    private BattlePopupInfoPanel Show(EBattlePopupType page)
    {
        isExplaining = true;
        Info.ShowPanel(page);
        Info.SetPosition();
        return Info;
    }
}
