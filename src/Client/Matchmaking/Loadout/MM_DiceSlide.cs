/*
 * Lists the dice skins that can be shown, marks the one in use and shows its icon on the button. A
 * click sends a change request, and the list is redrawn from the player's data when the answer
 * arrives. It is also redrawn when the player's cards change.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Lets the player choose the look of their dice. The choice goes to the server at once.</summary>
public class MM_DiceSlide : MM_SingleSlideBase
{
    [Part] private Image nowUsingDiceIcon = null!;
    [Part] private DiceSkinSelector dicePrefab = null!;
    [NotCopied] private readonly List<DiceSkinSelector> instantiatedDice = [];
    [NotCopied] private ClientDataController? data;

    public override void Refresh()
    {
        var (table, inUse) = (CustomDiceExcelManager.Instance, Player.GetNowActiveDiceModelID());
        nowUsingDiceIcon.Sprite = StaticDataGetter.LoadDiceSkinIcon(table.GetDataWithoutException(inUse).DiceIconImage);
        instantiatedDice.Fill(dicePrefab, [.. table.GetShowableDices(Player).OrderBy(static dice => dice.ShowSequence)], (entry, dice) =>
            entry.Init(dice, dice.DiceID == inUse, dice.IsDefaultDice || Player.ownedDice?.ContainsKey(dice.DiceID) == true, Callback_ChooseOneDice));
    }

    /// <summary>
    /// The instance is kept so that OnDestroyed unsubscribes from the very object that was
    /// subscribed to.
    /// </summary>
    protected override void OnCreated() => (data = ClientDataController.Instance).Changed += OnPlayerChanged;

    protected override void OnDestroyed() => data?.Changed -= OnPlayerChanged;

    /// <summary>The mailbox, to which a locked skin leads, opens above this drawer.</summary>
    private void OnPlayerChanged(PlayerChange changes)
    {
        if (IsActiveAndEnabled && changes.HasFlag(PlayerChange.Cards)) Refresh();
    }

    private void Callback_ChooseOneDice(string diceID)
    {
        // Choosing the skin already in use sends nothing.
        if (diceID == Player.GetNowActiveDiceModelID()) return;
        new ChangePlayerDiceSkinRequestAndResponseHandler(diceID, _ =>
        {
            // The slide may have been destroyed before the answer came, and then has nothing left
            // to redraw.
            if (this != null) Refresh();
        }, ChangeDiceSkinRequestType.Dice).Send();
    }
}
