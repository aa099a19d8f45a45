/*
 * Shows the slot row in a popup that redraws when it opens and, while open, whenever the player
 * data reports a chest change. Its static checks also serve code outside the popup, such as the
 * slot's idle text.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The chest slots as a popup. The lobby doesn't use it; it has its own row.</summary>
public class MainChestPanel : UIPopupBase
{
    [Part] public FourChestsInMain slots = null!;
    [NotCopied] private ClientDataController? data;

    /// <summary>A queued chest counts too.</summary>
    public static bool CheckSomeChestIsCounting() =>
        Player.playerChest?.Values.Any(static chest => chest.IsCountingDown) ?? false;

    public static int CheckQueueChestNumber() => Player.GetSlotChests().Count(static chest => chest.IsQueued);

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        UpdateChestList();
    }

    public void UpdateChestList() => slots.Refresh(isUseMasterKey: false);

    public void Onclick_HidePanel() => Screens.ClosePopupDirectly<MainChestPanel>();

    /// <summary>
    /// The instance is kept so that OnDestroyed unsubscribes from the same object.
    /// </summary>
    protected override void OnCreated() => (data = ClientDataController.Instance).Changed += OnPlayerChanged;

    protected override void OnDestroyed()
    {
        if (data is not null) data.Changed -= OnPlayerChanged;
    }

    private void OnPlayerChanged(PlayerChange change)
    {
        // A closed popup can skip changes, because OnShowAnimationStart refreshes it anyway.
        if (IsOpen && change.HasFlag(PlayerChange.Chests)) UpdateChestList();
    }
}
